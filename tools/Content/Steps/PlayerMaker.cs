/*
 * Fills the three rows of a player, in Bplayer, Bplayer_data and Bplayer_state, from a PlayerPlan.
 * Make draws a name first, because its pool also decides the looks, then the body, then the
 * attributes, which Settle nudges until their average meets the planned rating. All draws come
 * from the one generator passed in, so adding, dropping or moving a draw changes what follows it.
 * The position's number is the index into Main, Lean and Heights, whose entry 0 is a filler. Full
 * names are remembered per instance, so players who must not share one need the same PlayerMaker.
 */
using static Benchside.Database.BplayerParamType;

namespace Benchside.Content;

/// <summary>What is decided about a player before he is made.</summary>
/// <param name="Rating">The base rating that his attributes must give at his position.</param>
/// <param name="Age">In years on the first day of the game.</param>
public sealed record PlayerPlan(long Id, long Team, N_BPLAYER_POSITION Position, double Rating, int Age, long Country, short Shirt);

/// <summary>Makes one player: name, body, looks and the attributes that give his rating.</summary>
public sealed class PlayerMaker(World world)
{
    /// <summary>Nobody shares his full name with anybody.</summary>
    private readonly HashSet<string> _fullNames = [];

    /// <summary>
    /// The order counts: Attributes draws one random value per key in this order. A key added here
    /// needs a line in Write as well, or its value never reaches the row.
    /// </summary>
    private static readonly BplayerParamType[] Game =
    [
        speed, resistance, recuperation, throw1, throw2, throw3, pass, dribling, mark, power, jump, rebound, dunk, fight, block,
    ];

    /// <summary>The attributes that count most, by position.</summary>
    private static readonly BplayerParamType[][] Main =
        [
            [], DAO_Bplayer.PointGuardParams, DAO_Bplayer.ShootingGuardParams, DAO_Bplayer.ForwardParams, DAO_Bplayer.PowerForwardParams,
            DAO_Bplayer.CenterParams,
        ];

    /// <summary>How the others lean by position: a guard blocks little, a center seldom dribbles.</summary>
    private static readonly Dictionary<BplayerParamType, int[]> Lean = new()
    {
        [speed] = [0, 0, 0, 4, -4, -12],
        [resistance] = [0, 6, 6, 4, 2, 0],
        [recuperation] = [0, 0, 0, 0, -6, -10],
        [throw1] = [0, 11, 11, 9, 6, 0],
        [throw3] = [0, 0, 0, 0, 0, -16],
        [pass] = [0, 0, 3, -1, -5, -6],
        [dribling] = [0, 0, 0, 0, -8, -16],
        [mark] = [0, 2, 0, 0, 2, 0],
        [power] = [0, -8, -4, 0, 0, 0],
        [jump] = [0, 2, 4, 6, 6, 4],
        [rebound] = [0, -14, -9, 0, 0, 0],
        [dunk] = [0, -12, -3, 5, 0, 0],
        [fight] = [0, -2, -2, 2, 0, 0],
        [block] = [0, -18, -13, -4, 3, 0],
    };

    /// <summary>Height in centimetres: mean and spread by position.</summary>
    private static readonly (int Mean, double Spread)[] Heights = [(0, 0), (187, 4.6), (193, 4.2), (200, 3.8), (205, 3.4), (211, 4)];

    /// <param name="squadNames">Surnames that are taken in the squad.</param>
    public void Make(PlayerPlan plan, RandomSource random, HashSet<string> squadNames)
    {
        // This also adds the surname to squadNames, in the spelling of the draw and not in the
        // capitals stored below.
        var (name, surname, pool) = Name(random, plan.Country, squadNames);
        var start = new DateTime(world.FirstSeason, 7, 1);
        // A center 1.5 spreads above the mean gets 211 + 1.5 * 4 = 217 cm; the limits only catch
        // extreme draws.
        int height = (int)Math.Round(Math.Clamp(Heights[(int)plan.Position].Mean + Normal(random) * Heights[(int)plan.Position].Spread, 172, 224));
        // Weight is the square of the height in metres times a body mass index that rises by 0.3
        // per position: a forward of 200 cm with an average draw gets 4 * (23.9 + 0.9) = 99.2, so
        // 99 kg. The initializer draws for birthday, national shirt and weight in that order.
        var player = new CBplayer
        {
            id = plan.Id,
            name = name,
            surname = surname.ToUpper(),
            nickname = surname.ToUpper(),
            n_bplayer_position = (short)plan.Position,
            date_birth = start.AddYears(-plan.Age).AddDays(-random.Next(365)),
            dorsal_junior = -1,
            dorsal_favorite = plan.Shirt,
            dorsal_favorite_national = (short)random.Next(4, 16),
            height = height,
            wieght = (float)Math.Round(height * height / 10_000.0 * Math.Clamp(23.9 + Normal(random) * 1.1 + (int)plan.Position * 0.3, 21.8, 28)),
            photo = "",
            id_country = plan.Country,
            id_country_formation = plan.Country,
        };
        // Has to come before Add, which copies the row into the table as strings; what is set on
        // this object later would not arrive there.
        Looks(player, plan.Age, pool, random);
        // The plan needs an id other than 0: Add would number a row with 0 by itself, while
        // id_bplayer in the other two tables stayed 0. An id already in the table throws.
        World.Add(world.Data.Bplayer, player);
        World.Add(world.Data.Bplayer_data, Attributes(plan, random));
        float morale = DAO_BALANCE.GetValue(N_BALANCE_KEY.Bplayer_Morale_Initial);
        World.Add(world.Data.Bplayer_state, new CBplayer_state
        {
            id = plan.Id,
            id_bplayer = plan.Id,
            physical_state = 100,
            mood = morale,
            trust_teammates = morale,
            trust_coach = morale,
            open_to_transfer = morale,
        });
    }

    /// <summary>Mean 0, spread 1.</summary>
    public static double Normal(RandomSource random) =>
        Math.Sqrt(-2 * Math.Log(1 - random.NextDouble())) * Math.Cos(2 * Math.PI * random.NextDouble());

    /// <summary>
    /// Draws until a name fits, without a limit, so a country's pool must offer more surnames than
    /// a squad uses up.
    /// </summary>
    private (string Name, string Surname, NamePool Pool) Name(RandomSource random, long country, HashSet<string> squadNames)
    {
        while (true)
        {
            var (name, surname, pool) = world.Names.Draw(random, country);
            // The full name is added last, so that one refused for its surname isn't remembered
            // and stays free for another squad.
            if (name != surname && !squadNames.Contains(surname) && _fullNames.Add($"{name} {surname}"))
            {
                squadNames.Add(surname);
                return (name, surname, pool);
            }
        }
    }

    public static void Looks(CBplayer player, int age, NamePool pool, RandomSource random)
    {
        int draw = random.Next(100);
        // One draw is cut into shares: with 60 and 30 in the pool, below 60 is white, below 90
        // black and the rest brown.
        var skin = draw < pool.Skin[0] ? N_BPLAYER_SKIN_COLOR.white : draw < pool.Skin[0] + pool.Skin[1] ? N_BPLAYER_SKIN_COLOR.black
            : N_BPLAYER_SKIN_COLOR.brown;
        bool fair = skin == N_BPLAYER_SKIN_COLOR.white;
        // The second chance is asked only when the first fails. With Blond at 20 it is 35 + 20 =
        // 55, taken from those who aren't blond.
        var hair = fair && random.Chance(pool.Blond) ? N_BPLAYER_HAIR_COLOR.blond
            : fair && random.Chance(Math.Min(90, 35 + pool.Blond)) ? N_BPLAYER_HAIR_COLOR.brown : N_BPLAYER_HAIR_COLOR.black;
        player.n_bplayer_skin_color = (short)skin;
        player.n_bplayer_hair_color = (short)hair;
        // The floor of 4 holds up to age 23; at 32 the value is 10 * 2.2 = 22.
        player.n_bplayer_hair_type = (short)(random.Chance(Math.Max(4, (age - 22) * 2.2)) ? N_BPLAYER_HAIR_TYPE.bald : N_BPLAYER_HAIR_TYPE.hair);
        // The smooth share is 95 at 17, 71 at 20 and stays at 35 from 25 on. The remaining 65 then
        // split at 54.5 and 95.45 into knob, beard and mustache.
        int beard = random.Next(100), smooth = Math.Max(35, 95 - (age - 17) * 8);
        player.n_bplayer_beard_type = (short)(beard < smooth ? N_BPLAYER_BEARD_TYPE.none
            : beard < smooth + (100 - smooth) * 0.3 ? N_BPLAYER_BEARD_TYPE.knob
            : beard < smooth + (100 - smooth) * 0.93 ? N_BPLAYER_BEARD_TYPE.beard : N_BPLAYER_BEARD_TYPE.mustache);
    }

    private static CBplayer_data Attributes(PlayerPlan plan, RandomSource random)
    {
        var main = Main[(int)plan.Position];
        // Above 90 the others must come along, or the main ones would pass the scale.
        double below = plan.Rating > 90 ? 12 - (plan.Rating - 90) * 1.2 : 12;
        // At a rating of 80 the main attributes centre on 82 and the others on 68 plus their lean;
        // at 95 the gap shrinks to 6, so the others centre on 89. A key without a lean, such as
        // throw2, gets 0.
        var values = Game.ToDictionary(key => key, key => main.Contains(key)
            ? plan.Rating + 2 + Normal(random) * 5
            : plan.Rating - below + (Lean.TryGetValue(key, out int[]? lean) ? lean[(int)plan.Position] : 0) + Normal(random) * 6);
        // A gift of his own: something he does far better than his team-mates.
        values[random.Pick(Game)] += random.Next(4, 10);

        // About 56 at age 30; the young stop at 5 and veterans at 96. It also lifts loyalty and
        // leadership below.
        double experience = Math.Clamp((plan.Age - 17) * 4.3 + Normal(random) * 5, 5, 96);
        float Mental(double mean, double spread) => (float)Math.Round(Math.Clamp(mean + Normal(random) * spread, 12, 96));
        var data = new CBplayer_data
        {
            id = plan.Id,
            id_bplayer = plan.Id,
            id_team = plan.Team,
            dorsal = plan.Team == 0 ? (short)-1 : plan.Shirt,
            adaptation = Mental(62, 14),
            ambition = Mental(64, 15),
            loyalty = Mental(52 + experience * 0.15, 16),
            temper = Mental(58, 15),
            leadership = Mental(34 + experience * 0.4, 14),
            experience = (float)Math.Round(experience),
            progression = Talent(plan, random),
            point_guard = Aptitude(plan.Position, N_BPLAYER_POSITION.PointGuard, random),
            shooting_guard = Aptitude(plan.Position, N_BPLAYER_POSITION.ShootingGuard, random),
            forward = Aptitude(plan.Position, N_BPLAYER_POSITION.Forward, random),
            power_forward = Aptitude(plan.Position, N_BPLAYER_POSITION.PowerForward, random),
            center = Aptitude(plan.Position, N_BPLAYER_POSITION.Center, random),
        };
        // Until here the attributes exist only in the dictionary; Settle writes them into the row.
        Settle(data, values, plan);
        return data;
    }

    /// <summary>Moves the main attributes until all of them, in whole numbers, give the rating.</summary>
    private static void Settle(CBplayer_data data, Dictionary<BplayerParamType, double> values, PlayerPlan plan)
    {
        var main = Main[(int)plan.Position];
        // Whole numbers from the start, so that steps of 1 keep them whole.
        foreach (var key in Game)
            values[key] = Math.Round(Math.Clamp(values[key], 8, 99));
        // The limit ends the search when the rating can't be met, as when the main attributes
        // already stand at 99.
        for (int round = 0; round < 60; round++)
        {
            // The average is taken from the row, so each change must be written before it is
            // measured.
            Write(data, values);
            double missing = plan.Rating - DAO_Bplayer.GetBplayerAverageWithoutCurrentState(data, plan.Position);
            // Slightly more than half a step of one attribute (about 0.07), so single steps don't
            // swing around the target forever.
            if (Math.Abs(missing) < 0.09)
                return;
            // One step of one of them is worth about a seventh of a point: all move while much is missing, then the outliers.
            BplayerParamType[] moved = Math.Abs(missing) > 0.85 ? main : [missing > 0 ? main.MinBy(key => values[key]) : main.MaxBy(key => values[key])];
            // With 2 points missing every main attribute rises by 1; with 0.3 too many only the
            // highest falls by 1.
            foreach (var key in moved)
                values[key] = Math.Clamp(values[key] + Math.Sign(missing), 8, 99);
        }
    }

    private static void Write(CBplayer_data data, Dictionary<BplayerParamType, double> values)
    {
        data.speed = (float)values[speed];
        data.resistance = (float)values[resistance];
        // The one key whose field has another name: recuperation is stored as steal.
        data.steal = (float)values[recuperation];
        data.throw1 = (float)values[throw1];
        data.throw2 = (float)values[throw2];
        data.throw3 = (float)values[throw3];
        data.pass = (float)values[pass];
        data.dribling = (float)values[dribling];
        data.mark = (float)values[mark];
        data.power = (float)values[power];
        data.jump = (float)values[jump];
        data.rebound = (float)values[rebound];
        data.dunk = (float)values[dunk];
        data.fight = (float)values[fight];
        data.block = (float)values[block];
    }

    /// <summary>Room to grow: the better a player is already, the more is thought of him.</summary>
    private static float Talent(PlayerPlan plan, RandomSource random)
    {
        // A rating of 70 centres on 58, one of 90 on 70; the wide spread still lets a modest
        // player be promising.
        double talent = 58 + (plan.Rating - 70) * 0.6 + Normal(random) * 13;
        return (float)Math.Round(Math.Clamp(talent, 15, 97));
    }

    /// <summary>
    /// Depends on neighbouring positions having neighbouring numbers: a center gets 100 at his own,
    /// at least 60 as power forward, at least 25 as forward and less as a guard.
    /// </summary>
    private static float Aptitude(N_BPLAYER_POSITION own, N_BPLAYER_POSITION position, RandomSource random) => Math.Abs(own - position) switch
    {
        0 => 100,
        1 => random.Next(60, 91),
        2 => random.Next(25, 51),
        _ => random.Next(10, 26),
    };
}
