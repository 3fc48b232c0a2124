/*
 * Turns a table of short descriptions into flag pictures on a grid of 60 by 40. The table is split
 * once into a dictionary from name to text; Of looks a name up and lets Paint clip to a rounded
 * cloth, cut the text at each ";" and hand the pieces to Piece in order, so that later pieces
 * cover earlier ones. Piece reads the first word as a command and the rest as its arguments, with
 * Stripes, Star and Jack as helpers for the larger shapes. A description is parsed only when its
 * flag is painted, so a mistake in one shows up then and not at start.
 */
using System.Globalization;
using SkiaSharp;

namespace Benchside.Shell;

/// <summary>
/// Flags, described in a few words each, on a grid of 60 by 40. "h" and "v" are stripes (red:2 counts double), "cross" a
/// northern cross; what follows after ";" lies on top: tri, disc, ring, star, moon, sun, box, sign, path, line, jack.
/// Small arms are only hinted at: nobody sees more of them at the size of a table.
/// </summary>
internal static class Flags
{
    /// <summary>
    /// One flag to a line: the name, a colon with a space, then the parts. The ground comes first
    /// because stripes and crosses cover the whole cloth. Colours are hex without "#". Most parts
    /// end with their colour, but "path" and "line" start with it, as the path data takes up the
    /// rest. Path data must not contain ";", which would cut it in two. The last two entries, "all"
    /// and "empty", are no countries but are looked up in the same way.
    /// </summary>
    private const string All = """
        albania: h e41e20; sign eagle 30 20 33 000
        algeria: v 006233 fff; moon 30 20 10 d21034 split; star 34 20 5 d21034
        andorra: v 10069f fedf00 d50032; box 26 14 8 6 d50032; box 26 20 8 6 fedf00
        angola: h cc092f 000; sign wheel 29 20 15 f9d616; star 30 19 4 f9d616
        argentina: h 74acdf fff 74acdf; sun 30 20 6 f6b40e
        armenia: h d90012 0033a0 f2a800
        australia: h 00008b; jack 0 0 30 20; star7 15 30 5 fff; star7 45 34 3 fff; star7 38 18 3 fff; star7 45 7 3 fff; star7 52 15 3 fff; star 48 22 1.6 fff
        austria: h ed2939 fff ed2939
        azerbaijan: h 00b5e2 ef3340 509e2f; moon 28 20 5.4 fff ef3340; star8 34 20 3.2 fff
        bahamas: h 00778b ffc72c 00778b; tri 24 000
        bahrain: h ce1126; path fff M0 0H18L27 4L18 8L27 12L18 16L27 20L18 24L27 28L18 32L27 36L18 40H0Z
        barbados: v 00267f ffc726 00267f; sign trident 30 20 20 000
        belarus: h c8313e:2 4aa657:1; box 0 0 7 40 fff; path c8313e M3.5 0L6 4L3.5 8L1 4ZM3.5 8L6 12L3.5 16L1 12ZM3.5 16L6 20L3.5 24L1 20ZM3.5 24L6 28L3.5 32L1 28ZM3.5 32L6 36L3.5 40L1 36Z
        belgium: v 000 fae042 ed2939
        benin: h fcd116 e8112d; box 0 0 24 40 008751
        bolivia: h d52b1e f9e300 007934; disc 30 20 4 007934; disc 30 20 2.4 d52b1e
        bosnia_and_herzegovina: h 002395; path fecb00 M18 0H54V40Z; star 13 2 3 fff; star 20 9.5 3 fff; star 27 17 3 fff; star 34 24.5 3 fff; star 41 32 3 fff; star 48 39 3 fff
        brazil: h 009c3b; path ffdf00 M30 4L55 20L30 36L5 20Z; disc 30 20 8.6 002776; path fff M21.6 18.4C27 16.6 34 18.4 38.4 22.2L37.8 24C33 20.2 27 18.6 21.4 20.2Z
        bulgaria: h fff 00966e d62612
        burkina_faso: h ef2b2d 009e49; star 30 20 8 fcd116
        cameroon: v 007a5e ce1126 fcd116; star 30 20 7 fcd116
        canada: v d52b1e fff:2 d52b1e; sign leaf 30 20 24 d52b1e
        cape_verde: h 003893; box 0 20 60 10 fff; box 0 23.3 60 3.4 cf2027; ringstars 22.5 25 8 10 1.9 f7d116
        central_african_republic: h 003082 fff 289728 ffce00; box 25 0 10 40 d21034; star 7 5 4 ffce00
        chad: v 002664 fecb00 c60c30
        chile: h fff d52b1e; box 0 0 20 20 0039a6; star 10 10 6 fff
        china: h ee1c25; star 10 10 6 ffff00; star 20 4 2 ffff00; star 24 8 2 ffff00; star 24 14 2 ffff00; star 20 18 2 ffff00
        colombia: h fcd116:2 003893 ce1126
        congo: h 009543; path dc241f M60 0V40H20Z; path fbde4a M0 40L40 0H60L20 40Z
        costa_rica: h 002b7f fff ce1126:2 fff 002b7f
        croatia: h ff0000 fff 171796; path fff M23 9H37V24C37 29 33 31 30 32C27 31 23 29 23 24Z; path ff0000 M23 9H25.8V11.8H23ZM28.6 9H31.4V11.8H28.6ZM34.2 9H37V11.8H34.2ZM25.8 11.8H28.6V14.6H25.8ZM31.4 11.8H34.2V14.6H31.4ZM23 14.6H25.8V17.4H23ZM28.6 14.6H31.4V17.4H28.6ZM34.2 14.6H37V17.4H34.2ZM25.8 17.4H28.6V20.2H25.8ZM31.4 17.4H34.2V20.2H31.4ZM23 20.2H25.8V23H23ZM28.6 20.2H31.4V23H28.6ZM34.2 20.2H37V23H34.2ZM25.8 23H28.6V25.8H25.8ZM31.4 23H34.2V25.8H31.4ZM28.6 25.8H31.4V29H28.6Z
        cuba: h 002a8f fff 002a8f fff 002a8f; tri 30 cf142b; star 10 20 6 fff
        cyprus: h fff; path d57800 M16 20C20 15 26 16 30 14C36 12 40 11 46 7L42 13C40 17 38 20 32 21C26 23 18 24 16 20Z; line 4e5b31 1.6 M22 28Q29 33 30 33Q31 33 38 28
        czechia: h fff d7141a; tri 30 11457e
        denmark: cross c8102e fff
        dominican_republic: h 002d62 ce1126; path ce1126 M30 0H60V20H30Z; path 002d62 M30 20H60V40H30Z; box 25 0 10 40 fff; box 0 15 60 10 fff; disc 30 20 3.2 006b3f; disc 30 20 1.6 ce1126
        dr_congo: h 007fff; path f7d618 M0 30L45 0H60V10L15 40H0Z; path ce1021 M0 33L49.5 0H60V7L10.5 40H0Z; star 10 9 7 f7d618
        ecuador: h ffdd00:2 034ea2 ed1c24; disc 30 19 6 6b8f71; sign eagle 30 11 11 3a3024
        egypt: h ce1126 fff 000; sign eagle 30 20 12 c09300
        el_salvador: h 0f47af fff 0f47af; ring 30 20 4 1.2 3d8b45; path f1c232 M30 17L33 22H27Z
        estonia: h 0072ce 000 fff
        ethiopia: h 078930 fcdd09 da121a; disc 30 20 10 0f47af; star 30 20 8 fcdd09
        finland: cross fff 003580
        france: v 0055a4 fff ef4135
        gabon: h 009e60 fcd116 3a75c4
        georgia: h fff; box 26 0 8 40 ff0000; box 0 16 60 8 ff0000; path ff0000 M11 5H15V7H17V11H15V13H11V11H9V7H11ZM45 5H49V7H51V11H49V13H45V11H43V7H45ZM11 27H15V29H17V33H15V35H11V33H9V29H11ZM45 27H49V29H51V33H49V35H45V33H43V29H45Z
        germany: h 000 dd0000 ffce00
        ghana: h ce1126 fcd116 006b3f; star 30 20 7 000
        greece: h 0d5eaf fff 0d5eaf fff 0d5eaf fff 0d5eaf fff 0d5eaf; box 0 0 22.2 22.2 0d5eaf; box 8.9 0 4.4 22.2 fff; box 0 8.9 22.2 4.4 fff
        guatemala: v 4997d0 fff 4997d0; ring 30 20 4.5 1.4 6f8f4e; box 28 17 4 6 e8d9a8
        guinea: v ce1126 fcd116 009460
        haiti: h 00209f d21034; box 20 13 20 14 fff; sign pine 30 20 10 016a16
        honduras: h 0073cf fff 0073cf; star 30 20 2.4 0073cf; star 23 17 2.4 0073cf; star 37 17 2.4 0073cf; star 23 23 2.4 0073cf; star 37 23 2.4 0073cf
        hong_kong: h de2910; sign flower 30 20 24 fff
        hungary: h ce2939 fff 477050
        iceland: cross 02529c fff dc1e35
        india: h ff9933 fff 138808; ring 30 20 5 1 000080; disc 30 20 1 000080; line 000080 0.5 M25 20H35M30 15V25M26.5 16.5L33.5 23.5M33.5 16.5L26.5 23.5
        indonesia: h ff0000 fff
        iran: h 239f40 fff da0000; sign lily 30 20 10 da0000
        iraq: h ce1126 fff 000; line 007a3d 1.8 M18 22V18M21 22H26V18M29 18V22H32M35 22V18M38 22H42V18
        ireland: v 169b62 fff ff883e
        israel: h fff; box 0 5 60 5.4 0038b8; box 0 29.6 60 5.4 0038b8; line 0038b8 1.3 M30 13L36 23.4H24ZM30 27L24 16.6H36Z
        italy: v 009246 fff ce2b37
        ivory_coast: v f77f00 fff 009e60
        jamaica: h 009b3a; path 000 M0 0L30 20L0 40ZM60 0L30 20L60 40Z; line fed100 6.5 M0 0L60 40M60 0L0 40
        japan: h fff; disc 30 20 12 bc002d
        jordan: h 000 fff 007a3d; tri 30 ce1126; star7 10 20 3.4 fff
        kazakhstan: h 00afca; sun 32 16 8 fec50c; path fec50c M20 25C26 30 38 30 44 25C40 33 36 32 32 35C28 32 24 33 20 25Z; line fec50c 1.6 M4 3L7 7L4 11L7 15L4 19L7 23L4 27L7 31L4 35L6 38
        kenya: h 000:6 fff:1 bb0000:6 fff:1 006600:6; path bb0000 M30 6C36 14 36 26 30 34C24 26 24 14 30 6Z; line fff 1.4 M30 12V28M22 8L38 32M38 8L22 32
        kosovo: h 244aa5; path d0a650 M24 18L30 14L37 20L38 27L31 33L26 28Z; star 18 12 2.4 fff; star 23 9.5 2.4 fff; star 28 8.4 2.4 fff; star 33 8.4 2.4 fff; star 38 9.5 2.4 fff; star 43 12 2.4 fff
        kuwait: h 007a3d fff ce1126; path 000 M0 0L15 13.3V26.7L0 40Z
        latvia: h 9e3039:2 fff:1 9e3039:2
        lebanon: h ed1c24:1 fff:2 ed1c24:1; sign pine 30 20 18 00a651
        liberia: h bf0a30 fff bf0a30 fff bf0a30 fff bf0a30 fff bf0a30 fff bf0a30; box 0 0 18.2 18.2 002868; star 9.1 9.1 6.4 fff
        libya: h e70013:1 000:2 239e46:1; moon 29 20 6 fff 000; star 35 20 3.2 fff
        lithuania: h fdb913 006a44 c1272d
        luxembourg: h ed2939 fff 00a1de
        madagascar: h fc3d32 007e3a; box 0 0 20 40 fff
        malaysia: h cc0001 fff cc0001 fff cc0001 fff cc0001 fff cc0001 fff cc0001 fff cc0001 fff; box 0 0 30 22.8 010066; moon 12 11.4 7.5 ffcc00 010066; sun 20 11.4 4.6 ffcc00
        mali: v 14b53a fcd116 ce1126
        malta: v fff cf142b; path 8a8f98 M7 3H10V6H13V9H10V12H7V9H4V6H7Z
        mexico: v 006847 fff ce1126; sign eagle 30 19 12 7a5230; line 3d8b45 1.4 M25 24Q30 29 35 24
        moldova: v 0046ae ffd200 cc092f; sign eagle 30 20 14 7b4a21
        mongolia: v c4272f 015197 c4272f; path f9cf02 M8 17H10V34H8ZM15 17H17V34H15ZM11 19H14V21H11ZM11 31H14V33H11ZM12.5 5L14.6 9A2.6 2.6 0 1 1 10.4 9Z; disc 12.5 26 2.2 f9cf02
        montenegro: h d3ae3b; box 2.5 2.5 55 35 c40308; sign eagle 30 20 26 d3ae3b
        morocco: h c1272d; line 006233 1.7 M30 10.5L35.9 28.5L20.5 17.4H39.5L24.1 28.5Z
        mozambique: h 007168:6 fff:1 000:6 fff:1 fce100:6; tri 25 d21034; star 8.6 20 6 fce100; box 5 19 7 2 000
        netherlands: h ae1c28 fff 21468b
        new_zealand: h 00247d; jack 0 0 30 20; star 46 33 3.6 fff; star 46 33 2.6 cc142b; star 39 18 3.6 fff; star 39 18 2.6 cc142b; star 46 7 3.6 fff; star 46 7 2.6 cc142b; star 52 15 3.2 fff; star 52 15 2.2 cc142b
        nicaragua: h 0067c6 fff 0067c6; path d4af37 M30 15.5L34.5 23.5H25.5Z; path 9ad0e8 M30 18L32.5 22.4H27.5Z
        nigeria: v 008751 fff 008751
        north_macedonia: h ce2028; path f9d616 M0 0H9L30 17ZM60 0H51L30 17ZM0 40H9L30 23ZM60 40H51L30 23ZM26 0H34L30 17ZM26 40H34L30 23ZM0 15V25L27 20ZM60 15V25L33 20Z; disc 30 20 7.4 ce2028; disc 30 20 6 f9d616
        norway: cross ba0c2f fff 00205b
        panama: h fff; box 30 0 30 20 da121a; box 0 20 30 20 072357; star 15 10 6 072357; star 45 30 6 da121a
        paraguay: h d52b1e fff 0038a8; ring 30 20 4.4 1 3d8b45; star 30 20 2.6 f1c232
        peru: v d91023 fff d91023
        philippines: h 0038a8 ce1126; tri 34 fff; sun 11.5 20 5 fcd116; star 3 4 2 fcd116; star 3 36 2 fcd116; star 29 20 2 fcd116
        poland: h fff dc143c
        portugal: v 006600:2 ff0000:3; disc 24 20 7.6 ffe000; path ff0000 M19.4 15H28.6V21C28.6 25 26 26.6 24 27C22 26.6 19.4 25 19.4 21Z; path fff M21.2 16.6H26.8V21C26.8 23.6 25.4 24.8 24 25.2C22.6 24.8 21.2 23.6 21.2 21Z; path 003399 M23.2 17.4H24.8V19H23.2ZM23.2 20H24.8V21.6H23.2ZM23.2 22.4H24.8V24H23.2Z
        puerto_rico: h ed0000 fff ed0000 fff ed0000; tri 30 0050f0; star 10 20 6 fff
        qatar: h 8d1b3d; path fff M0 0H18L25 2.2L18 4.4L25 6.7L18 8.9L25 11.1L18 13.3L25 15.6L18 17.8L25 20L18 22.2L25 24.4L18 26.7L25 28.9L18 31.1L25 33.3L18 35.6L25 37.8L18 40H0Z
        romania: v 002b7f fcd116 ce1126
        russia: h fff 0039a6 d52b1e
        rwanda: h 00a1de:2 fad201:1 20603d:1; sun 49 9.5 5.4 fad201
        saudi_arabia: h 006c35; line fff 1.6 M17 12V18M20 18H25V12M28 12V18H32V13M35 18V12M38 18H43V12M20 22H40; line fff 1.5 M15 28H44M42 26V30
        senegal: v 00853f fdef42 e31b23; star 30 20 6.5 00853f
        serbia: h c6363c 0c4076 fff; path c6363c M15 10H29V22C29 27 25 29 22 30C19 29 15 27 15 22Z; sign eagle 22 20 13 fff; path edb92e M17 9L18 4L22 7L26 4L27 9Z
        singapore: h ed2939 fff; moon 12 10 7 fff ed2939; star 19 6 1.9 fff; star 23 9 1.9 fff; star 21.5 13.4 1.9 fff; star 16.5 13.4 1.9 fff; star 15 9 1.9 fff
        slovakia: h fff 0b4ea2 ee1c25; path fff M11 7H31V22C31 29 25 32 21 34C17 32 11 29 11 22Z; path ee1c25 M12.5 8.5H29.5V22C29.5 28 24 30.5 21 32C18 30.5 12.5 28 12.5 22Z; path fff M20 11H22V14H25V16H22V19H27V21H22V26H20V21H15V19H20V16H17V14H20Z; path 0b4ea2 M14 26C16 23 18 24 21 22C24 24 26 23 28 26C26 29.6 23 30.8 21 32C19 30.8 16 29.6 14 26Z
        slovenia: h fff 005da4 ed1c24; path 005da4 M11 6H22V14C22 18 18.5 20 16.5 21C14.5 20 11 18 11 14Z; path fff M12 17L14 13.5L15 15L16.5 11.5L18 15L19 13.5L21 17C20 18.8 18 19.8 16.5 20.4C15 19.8 13 18.8 12 17Z
        south_africa: h e03c31 001489; line fff 14 M-4 -3L26 20L-4 43M26 20H64; line 007749 8.6 M-4 -3L26 20L-4 43M26 20H64; path ffb81c M0 7.4L16.6 20L0 32.6Z; path 000 M0 11.2L11.6 20L0 28.8Z
        south_korea: h fff; path cd2e3a M20.5 17A10 10 0 0 1 39 24A5 5 0 0 1 30 20A5 5 0 0 0 20.5 17Z; path 0047a0 M20.5 17A5 5 0 0 1 30 20A5 5 0 0 0 39.5 23A10 10 0 1 1 20.5 17Z; line 000 1.4 M9 11L13 5M11.4 12.4L15.4 6.4M13.8 14L17.8 8M51 11L47 5M48.6 12.4L44.6 6.4M46.2 14L42.2 8M9 29L13 35M11.4 27.6L15.4 33.6M13.8 26L17.8 32M51 29L47 35M48.6 27.6L44.6 33.6M46.2 26L42.2 32
        south_sudan: h 000:6 fff:1 da121a:6 fff:1 078930:6; tri 30 0f47af; star 10 20 6 fcdd09
        spain: h aa151b:1 f1bf00:2 aa151b:1; path ad1519 M15 15H23V23C23 25.6 21 26.6 19 27C17 26.6 15 25.6 15 23Z; path f1e4c0 M19 15H23V20H19ZM15 20H19V26.6C17 26.3 15 25.4 15 23Z; path c8b1a0 M12 15H13.6V27H12ZM24.4 15H26V27H24.4Z; path c9a227 M15.4 14L16 11L19 12.4L22 11L22.6 14Z
        sweden: cross 006aa7 fecc00
        switzerland: h d52b1e; box 26 8 8 24 fff; box 18 16 24 8 fff
        syria: h 007a3d fff 000; star 15 20 4.6 ce1126; star 30 20 4.6 ce1126; star 45 20 4.6 ce1126
        taiwan: h fe0000; box 0 0 30 20 000095; sun 15 10 5 fff
        tanzania: h 1eb53a; path 00a3dd M60 0V40H0Z; path fcd116 M0 27L40.5 0H60V13L19.5 40H0Z; path 000 M0 31L46.5 0H60V9L13.5 40H0Z
        thailand: h a51931 f4f5f8 2d2a4a:2 f4f5f8 a51931
        togo: h 006a4e ffce00 006a4e ffce00 006a4e; box 0 0 24 24 d21034; star 12 12 8 fff
        trinidad_and_tobago: h ce1126; path fff M0 0H18L60 40H42Z; path 000 M3 0H15L57 40H45Z
        tunisia: h e70013; disc 30 20 10 fff; moon 30 20 7 e70013 fff; star 32.4 20 3.8 e70013
        turkey: h e30a17; moon 23 20 9.4 fff e30a17; star 34.5 20 4.6 fff
        uganda: h 000 fcdc04 d90000 000 fcdc04 d90000; disc 30 20 6.6 fff; sign gull 30 20 9 6b4a2a
        ukraine: h 0057b7 ffd700
        united_arab_emirates: h 00732f fff 000; box 0 0 15 40 ff0000
        united_kingdom: h 012169; jack 0 0 60 40
        united_states: h b22234 fff b22234 fff b22234 fff b22234 fff b22234 fff b22234 fff b22234; box 0 0 25 21.5 3c3b6e; stars 25 21.5 6 5 fff
        uruguay: h fff 0038a8 fff 0038a8 fff 0038a8 fff 0038a8 fff; box 0 0 22.2 22.2 fff; sun 11 11 5.4 fcd116
        us_virgin_islands: h fff; sign eagle 30 20 28 f4c531; path b22234 M26 17H28V27H26ZM32 17H34V27H32Z; path 0050a0 M26 15H34V19H26Z; line 0050a0 2 M8 15L12 26L16 15M49 15V26
        venezuela: h ffcc00 00247d cf142b; star 18 22 1.7 fff; star 21 19.4 1.7 fff; star 24.6 17.6 1.7 fff; star 28.3 16.8 1.7 fff; star 32 16.8 1.7 fff; star 35.6 17.6 1.7 fff; star 39 19.4 1.7 fff; star 42 22 1.7 fff
        vietnam: h da251d; star 30 20 12 ffff00
        zimbabwe: h 006400 ffd200 d40000 000 d40000 ffd200 006400; path 000 M0 0L28 20L0 40Z; path fff M0 1.5L26 20L0 38.5Z; star 9 20 7 d40000; sign gull 9 20 7 ffd200
        all: h 26466e; ring 30 20 13 1.6 dfe8f5; line dfe8f5 1.3 M17 20H43M30 7V33M30 7Q20 20 30 33M30 7Q40 20 30 33
        empty: h 313d57; ring 30 20 9 2 55658a
        """;

    /// <summary>
    /// Split at the first ": " only, so whatever follows stays whole; the weights in "red:2" have
    /// no space after the colon. A line without that separator, a blank one included, or a name
    /// that occurs twice makes this initialiser throw, and then no flag can be painted at all.
    /// </summary>
    private static readonly Dictionary<string, string> Described = All.Split('\n').Select(line => line.Split(": ", 2))
        .ToDictionary(line => line[0].Trim(), line => line[1]);

    /// <summary>
    /// Includes "all" and "empty", so a caller that wants only countries has to leave these two
    /// out. The names are the keys that Of expects, in lower case with underscores, and the lookup
    /// is case-sensitive.
    /// </summary>
    public static IEnumerable<string> Names => Described.Keys;

    /// <summary>Null for a country that the table does not have.</summary>
    public static Picture? Of(string name) => Described.TryGetValue(name, out string? text) ? Easel.Paint(60, 40, easel => Paint(easel, text)) : null;

    /// <summary>
    /// Runs once for each picture painted and parses the text anew each time. The clip has to
    /// surround all the pieces, since many of them reach past the edge of the cloth, such as the
    /// diagonals that start at x = -4.
    /// </summary>
    private static void Paint(Easel easel, string text)
    {
        // Round corners of a pixel or two, and an edge that keeps white flags apart from light surfaces.
        float corner = Math.Min(6, 60 / easel.Pixels * 1.6f);
        using var cloth = Easel.Form(form => form.AddRoundRect(SKRect.Create(60, 40), corner, corner));
        easel.Inside(cloth, () =>
        {
            // Empty entries are dropped in the inner split because a space follows each ";". A ";"
            // at the very end of a line would give Piece an array without words, and reading its
            // first word would throw.
            foreach (string part in text.Split(';'))
                Piece(easel, part.Split(' ', StringSplitOptions.RemoveEmptyEntries));
        });
        // Drawn after the clip has ended and centred on the outline, so half of its width lies
        // outside the cloth. The width is two thirds of a pixel at any size.
        easel.Line(cloth, Colour.Black.WithAlpha(0.25f), 40 / easel.Pixels);
    }

    /// <summary>
    /// Words[0] is the command and the arguments count from 1. Each case fixes the order of its own
    /// arguments, so a new command needs a case here and its numbers in the same order in the
    /// table. Too few words throw IndexOutOfRangeException.
    /// </summary>
    private static void Piece(Easel easel, string[] words)
    {
        // The table writes decimals with a point, so the culture must be fixed; under one with a
        // decimal comma, "1.6" would be misread or refused.
        float Number(int at) => float.Parse(words[at], CultureInfo.InvariantCulture);
        Colour Ink(int at) => Colour.Parse(words[at]);
        switch (words[0])
        {
            case "h" or "v":
                // The span leaves out the command, so Stripes sees only colours with their
                // optional weights.
                Stripes(easel, words.AsSpan(1), words[0] == "h");
                break;
            case "cross":
                easel.Box(0, 0, 60, 40, Ink(1));
                // Three colours mean a ground, a broad cross 10 wide and a narrow one 5 wide on
                // top of it; two mean a single cross 8 wide. For norway, white takes x from 16 to
                // 26 and blue then 18.5 to 23.5, which leaves a white border of 2.5 on each side.
                foreach (var (wide, at) in words.Length > 3 ? [(10f, 2), (5f, 3)] : new[] { (8f, 2) })
                {
                    // The upright is centred on x = 21 and not 30, which gives the cross its shift
                    // towards the left. Both arms of one colour are painted before the next colour
                    // starts, so the narrow cross is not interrupted where they meet.
                    easel.Box(21 - wide / 2, 0, wide, 40, Ink(at));
                    easel.Box(0, 20 - wide / 2, 60, wide, Ink(at));
                }
                break;
            case "tri":
                // The base is the whole left edge and the first argument is how far the tip
                // reaches in. It goes into the path as text, without being parsed as a number.
                easel.Fill($"M0 0L{words[1]} 20L0 40Z", Ink(2));
                break;
            case "disc":
                easel.Disc(Number(1), Number(2), Number(3), Ink(4));
                break;
            case "ring":
                // The table gives the thickness before the colour, Ring takes them the other way
                // round; hence 5 before 4.
                easel.Ring(Number(1), Number(2), Number(3), Ink(5), Number(4));
                break;
            case "box":
                easel.Box(Number(1), Number(2), Number(3), Number(4), Ink(5));
                break;
            case "star" or "star7" or "star8":
                // The plain star comes from the emblems, those with seven or eight points are
                // built for the purpose. All three share the arguments x, y, radius and colour.
                Star(easel, words[0] switch { "star7" => Emblems.Star(7, 50, 24), "star8" => Emblems.Star(8, 50, 26), _ => Emblems.Get("star") }, Number(1),
                    Number(2), Number(3), Ink(4));
                break;
            case "sun":
                // The radius from the table is enlarged by half to make room for the rays: "sun 30
                // 20 6" is painted with a radius of 9.
                Star(easel, Emblems.Star(16, 50, 32), Number(1), Number(2), Number(3) * 1.5f, Ink(4));
                break;
            case "moon": // The ground shows through the cut.
                // The cut is a circle of 0.8 times the radius, moved right by 0.27 of it. For
                // turkey, with x = 23 and radius 9.4, it is centred near 25.5 with radius 7.5, so
                // the crescent is about 4.4 thick at the left and open at the right, where the cut
                // reaches past the moon. Removing the shape, instead of painting a second disc,
                // also works on a ground of two colours. All three paths are disposed here.
                using (var whole = Easel.Form(form => form.AddCircle(Number(1), Number(2), Number(3))))
                using (var cut = Easel.Form(form => form.AddCircle(Number(1) + Number(3) * 0.27f, Number(2), Number(3) * 0.8f)))
                {
                    using var moon = whole.Op(cut, SKPathOp.Difference);
                    easel.Fill(moon, Ink(4));
                }
                break;
            case "sign":
                // Arguments are the emblem's name, its centre, its size and its colour. The size
                // is the full extent and not a radius, unlike the number given for a star.
                easel.At(Number(2), Number(3), Number(4), () => easel.Fill(Emblems.Get(words[1]), Ink(5)));
                break;
            case "path":
                // The split at spaces has also cut up the path data, so the words are joined again
                // with single spaces, which is all that path syntax needs.
                easel.Fill(string.Join(' ', words[2..]), Ink(1));
                break;
            case "line":
                // Two arguments come before the path data here, colour and width, so the data
                // starts one word later than for "path".
                easel.Line(string.Join(' ', words[3..]), Ink(1), Number(2));
                break;
            case "ringstars":
                // Arguments are the centre, the radius of the ring, the number of stars, the
                // radius of each star and the colour.
                for (int i = 0; i < Number(4); i++)
                {
                    // Starts at the top and goes clockwise, because x takes the sine and y
                    // subtracts the cosine. For cape_verde the ten stars are 36 degrees apart and
                    // the first is at (22.5, 25 - 8) = (22.5, 17).
                    float angle = i * MathF.Tau / Number(4);
                    Star(easel, Emblems.Get("star"), Number(1) + MathF.Sin(angle) * Number(3), Number(2) - MathF.Cos(angle) * Number(3), Number(5), Ink(6));
                }
                break;
            case "stars": // Rows of them in a corner
                // Nine rows that alternate between six and five stars, 5 * 6 + 4 * 5 = 50 in all.
                // The field is divided into twelfths across and tenths down; odd rows move one
                // twelfth to the right and so sit in the gaps. In a field 25 wide, even rows run
                // from about 2.1 to 22.9 and odd ones from 4.2 to 20.8.
                for (int row = 0; row < 9; row++)
                    for (int i = 0; i < (row % 2 == 0 ? 6 : 5); i++)
                        Star(easel, Emblems.Get("star"), Number(1) / 12 * (i * 2 + 1 + row % 2), Number(2) / 10 * (row + 1), 1.1f, Ink(5));
                break;
            case "jack":
                // Arguments are the left and top edge, the width and the height, so the same
                // drawing serves as a whole flag and as a corner.
                Jack(easel, Number(1), Number(2), Number(3), Number(4));
                break;
            default:
                // A misspelt command stops the painting instead of leaving out a part unnoticed.
                throw new FormatException($"A flag has an unknown part: {words[0]}");
        }
    }

    /// <summary>
    /// At takes the full size, so the radius is doubled here; callers give radii throughout.
    /// </summary>
    private static void Star(Easel easel, SKPath star, float x, float y, float radius, Colour colour) =>
        easel.At(x, y, radius * 2, () => easel.Fill(star, colour));

    /// <summary>
    /// Across means bands lying on one another, which share the height of 40; otherwise they stand
    /// side by side and share the width of 60. The weights are added up first because each size
    /// depends on the total. Without stripes neither loop runs and nothing is painted.
    /// </summary>
    private static void Stripes(Easel easel, ReadOnlySpan<string> stripes, bool across)
    {
        float whole = 0, at = 0;
        foreach (string stripe in stripes)
            whole += Share(stripe);
        foreach (string stripe in stripes)
        {
            // For colombia the weights 2, 1 and 1 add up to 4, so the bands are 20, 10 and 10 high
            // and start at 0, 20 and 30.
            float size = Share(stripe) / whole * (across ? 40 : 60);
            var colour = Colour.Parse(stripe.Split(':')[0]);
            // Each reaches under the next one, or the ground would shine through between them.
            if (across)
                easel.Box(0, at, 60, 40 - at, colour);
            else
                easel.Box(at, 0, 60 - at, 40, colour);
            // Moves on by the visible size, not by the size of the box, which reaches to the far
            // edge. The last band therefore closes the flag even if rounding leaves the sum
            // slightly short.
            at += size;
        }
    }

    /// <summary>
    /// A stripe without a weight counts as 1. Weights are whole numbers, so a ratio such as 1.5 to
    /// 1 has to be written as 3 and 2.
    /// </summary>
    private static float Share(string stripe) => stripe.Contains(':') ? int.Parse(stripe.Split(':')[1], CultureInfo.InvariantCulture) : 1;

    /// <summary>
    /// Draws in the full grid of 60 by 40 and lets the canvas fit that into the given rectangle: 30
    /// by 20 gives a scale of 0.5 both ways. The save and restore keep the clip and the scale from
    /// the stars that follow in the same description.
    /// </summary>
    private static void Jack(Easel easel, float x, float y, float width, float height)
    {
        easel.Canvas.Save();
        // Clipped before moving and scaling, because the rectangle is given in the units of the
        // whole flag. Without the clip the thick ends of the diagonals would stick out past the
        // corners.
        easel.Canvas.ClipRect(SKRect.Create(x, y, width, height), antialias: true);
        easel.Canvas.Translate(x, y);
        easel.Canvas.Scale(width / 60, height / 40);
        easel.Box(0, 0, 60, 40, "#012169");
        // Diagonals first, then the upright cross over them, and white before red in each pair, so
        // that the white remains as a border. Another order would let the diagonals run through
        // the middle.
        easel.Line("M0 0L60 40M60 0L0 40", Colour.White, 8);
        easel.Line("M0 0L60 40M60 0L0 40", "#c8102e", 2.8f);
        // Both white arms are centred on (30, 20) and 13.2 wide; the red ones of 8 that follow
        // leave a border of 2.6 on each side.
        easel.Box(23.4f, 0, 13.2f, 40, Colour.White);
        easel.Box(0, 13.4f, 60, 13.2f, Colour.White);
        easel.Box(26, 0, 8, 40, "#c8102e");
        easel.Box(0, 16, 60, 8, "#c8102e");
        easel.Canvas.Restore();
    }
}
