using System.Text.RegularExpressions;

namespace Benchside.Content.Tests;

/// <summary>
/// Every key that stands in the code has a text. One that is put together at run time must at least begin like one, and the
/// body of a mail has wordings.
/// </summary>
public sealed partial class TextKeyTests
{
    [Fact]
    public void Every_key_in_the_code_has_a_text()
    {
        var texts = BuiltContent.Read(Path.Combine(AppContext.BaseDirectory, "Data")).Texts;
        var missing = from path in Directory.EnumerateFiles(Sources(), "*.cs", SearchOption.AllDirectories)
                      where !path.Contains($"{Path.DirectorySeparatorChar}obj{Path.DirectorySeparatorChar}")
                      from line in File.ReadLines(path).Index()
                      where !line.Item.TrimStart().StartsWith("//", StringComparison.Ordinal)
                      from Match match in Key().Matches(line.Item)
                      let key = match.Groups["key"].Value
                      where !(match.Groups["whole"].Success && !key.EndsWith('_') ? texts.ContainsKey(key) || texts.ContainsKey(key + "_1_desc")
                          : texts.Keys.Any(text => text.StartsWith(key, StringComparison.Ordinal)))
                      select $"{Path.GetFileName(path)} line {line.Index + 1}: {key}";
        Assert.Empty(missing);
    }

    private static string Sources()
    {
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder is not null; folder = folder.Parent)
            if (Directory.Exists(Path.Combine(folder.FullName, "src", "Engine")))
                return Path.Combine(folder.FullName, "src");
        throw new DirectoryNotFoundException("The sources of the game are not above the tests");
    }

    /// <summary>A text that begins like a key, up to its end or to the first value in it.</summary>
    [GeneratedRegex("\"(?<key>(_ui_|ui_|_common_|_location_|_interview_|_meeting_|_news_|_mail_|_playbook_|#COMENTARIO)[A-Za-z0-9_#]*)((?<whole>\")|\\{)")]
    private static partial Regex Key();
}
