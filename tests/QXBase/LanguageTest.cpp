/*
 * Checks how the game picks a language, reads its catalogues and shows the translated texts. The
 * tests of LanguageTest write small catalogues into a folder of their own, then set the device's
 * language and load modules through the manager, which finishes while the stage runs. Those of
 * LanguageFilesTest read the project's real catalogues and screens instead, to find missing keys,
 * lost links or placeholders, and texts that don't fit.
 */
#include <gtest/gtest.h>
#include <stdlib.h>

#include <cstdio>
#include <map>
#include <regex>
#include <set>

#include "../engine/objects/AssetsFolder.h"
#include "QXBase/QXBaseLanguageManager.h"
#include "QXBase/QXBaseLanguageTextSnippet.h"
#include "QXBase/popups/UIClickableText.h"
#include "QXBase/ui/Screens.h"
#include "app/Modules.h"
#include "common/logging/QXLogger.h"
#include "engine/data/Files.h"
#include "engine/drawing/TextData.h"
#include "engine/platform/FakePlatform.h"
#include "engine/platform/Locale.h"
#include "engine/play/Stage.h"
#include "engine/time/Clock.h"
#include "engine/ui/Elements.h"

namespace QX::Base {
namespace {

using Reader = QXBaseLanguageFileReader;
using Language = QXBaseLanguage;

// Looks up its label's text in the module "Tale", for which the tests write catalogues.
struct Snippet : QXBaseLanguageTextSnippet {
  NAMED(Snippet, QXBaseLanguageTextSnippet, "Test.Snippet")
  std::string GetModuleKey() const override { return "Tale"; }
};

/// Starts the game with only those texts that a test writes.
class LanguageTest : public testing::Test {
 protected:
  LanguageTest() {
    QX::Vesk::RegisterGame();
    Build(R"("German", "EnglishGB", "Thai")");
  }

  // The list goes into the JSON as it is, so each name in `supported` needs its own quotation
  // marks.
  void Build(const std::string& supported) {
    Write("QXBaseRuntimeData.json", R"({"buildInformationData": {"platform": "Google", "defaultLanguage": "German", "supportedLanguages": [)" +
                                        supported + "]}}");
  }
  void Write(const std::string& name, const std::string& text) { folder.Write("texts/" + name, text); }
  // Neither text is escaped here, so quotation marks and backslashes must already be written as
  // the catalogue needs them.
  static std::string Entry(const std::string& key, const std::string& value) {
    return "msgid \"" + key + "\"\nmsgstr \"" + value + "\"\n\n";
  }
  // Sets the device first, so that a manager created by this call already finds the language and
  // country.
  QXBaseLanguageManager& Speak(const std::string& language, const std::string& country = "") {
    stage.Device().language = language;
    stage.Device().country = country;
    return QXBaseLanguageManager::Instance();
  }
  // The folder must be declared before the stage, which gets its path on construction and is
  // destroyed before it.
  AssetsFolder folder;
  Stage stage{{.assets = folder.path}};
};

TEST_F(LanguageTest, TheDevicesLanguageIsRecognised) {
  // The country chooses between variants: "en" becomes British in IN, Australian in NZ and plain
  // English without a country. For "zh", either the script or the country decides. Languages that
  // the game lacks, such as "ar", become English.
  struct { const char *language, *country; Language ours; } cases[] = {
      {"en", "IN", Language::EnglishGB}, {"en", "NZ", Language::EnglishAU}, {"en", "US", Language::English}, {"en", "", Language::English},
      {"zh-Hant", "", Language::ChineseTraditional}, {"zh", "HK", Language::ChineseTraditional}, {"zh-Hans", "CN", Language::ChineseSimplified},
      {"nb", "NO", Language::Norwegian}, {"ar", "EG", Language::English}, {"", "", Language::English}};
  for (auto& c : cases) {
    stage.Device().language = c.language;
    stage.Device().country = c.country;
    EXPECT_EQ(QXBaseLanguageChecker::GetLanguage(), c.ours) << c.language << " " << c.country;
  }
}

// `notice` is the code for `language` in tools/notices.txt, or "en" if that file lacks it.
TEST_F(LanguageTest, TheUsersFirstSupportedLanguageCounts) {
  // LANGUAGE goes before LANG, and its first supported entry counts: "ca:es_ES:fr" gives "es", and
  // the empty entry in ":no_NO" is skipped. If no entry is supported, as with "ca" alone, the
  // result is that entry and not the "de" of LANG. An entry "C" means English, even with "de"
  // after it. If LANG itself is C, POSIX or empty, the list isn't used at all.
  const struct { const char *locale, *list, *language, *notice; } cases[] = {
      {"en_US.UTF-8", "de", "de", "de"}, {"de_DE.UTF-8", "", "de", "de"}, {"de_DE.UTF-8", "ca:es_ES:fr", "es", "es"}, {"de_DE.UTF-8", ":no_NO", "no", "nb"},
      {"en_US.UTF-8", "zh_TW:zh", "zh-Hant", "zh_TW"}, {"de_DE.UTF-8", "ca", "ca", "en"}, {"de_DE.UTF-8", "C:de", "en", "en"}, {"C.UTF-8", "de", "en", "en"}, {"POSIX", "de", "en", "en"}, {"", "de", "en", "en"}};
  const std::string project = Resources::ProjectFolder() + "..", notices = Files::Read(project + "/tools/notices.txt").value();
  std::map<std::string, std::string> before;
  // Each of these variables can affect the result, and an inherited LC_ALL would even override
  // LANG. They are saved and removed here and put back at the end.
  for (auto* name : {"LC_ALL", "LC_MESSAGES", "LANG", "LANGUAGE"}) {
    if (const char* value = std::getenv(name)) before[name] = value;
    unsetenv(name);
  }
  for (auto& c : cases) {
    setenv("LANG", c.locale, 1);
    setenv("LANGUAGE", c.list, 1);
    EXPECT_EQ(Locale::OfUser().language, c.language) << c.locale << " " << c.list;
    // The script runs in a child process, which inherits the variables set above, so it has to
    // reach the same language as Locale. At most 200 bytes of its output are read.
    std::string said(200, 0);
    std::FILE* shell = popen(("cd '" + project + "' && bash -c '. tools/notices.sh && notice build'").c_str(), "r");
    said.resize(std::fread(said.data(), 1, said.size(), shell));
    pclose(shell);
    // The output must directly follow the language's code in the file. As this finds the beginning
    // of a notice, output cut off after 200 bytes matches too.
    EXPECT_NE(notices.find("build " + std::string(c.notice) + ": " + said), notices.npos) << c.locale << " " << c.list << ": " << said;
  }
  // Variables that weren't set before the test must not stay, so both are removed before the saved
  // ones return.
  unsetenv("LANG"), unsetenv("LANGUAGE");
  for (auto& [name, value] : before) setenv(name.c_str(), value.c_str(), 1);
}

// French isn't in the list written by Build, so the default in the same file is used.
TEST_F(LanguageTest, UnsupportedLanguagesAreReplacedByTheDefault) {
  EXPECT_EQ(Speak("fr").Language(), Language::German);
}

TEST_F(LanguageTest, TextsOfTheGameAndPlatformComeFirst) {
  // The keys overlap on purpose. For "fox", the platform's file has to win over the general one.
  // For "hen", the custom file counts only when it is asked for.
  Write("Tale/Language/German.po", Entry("fox", "Fuchs") + Entry("hen", "Henne"));
  Write("Tale/Language/PlatformSpecific/Google/German.po", Entry("fox", "Reineke"));
  Write("Tale/LanguageCustom/German.po", Entry("hen", "Berta"));
  auto& manager = Speak("de");
  int first = 0, second = 0, late = 0;
  // The second call comes while the first is still loading, and its callback replaces the first
  // one. A call after loading has finished runs its callback immediately, without another frame.
  // This gives 0, 1 and 1.
  manager.LoadModuleLanguage("Tale", [&] { ++first; });
  manager.LoadModuleLanguage("Tale", [&] { ++second; });
  // Until the module is loaded, the key itself is returned.
  EXPECT_EQ(manager.GetModuleLocalizedText("Tale", "fox"), "fox");
  ASSERT_TRUE(stage.RunUntil([&] { return manager.IsModuleLanguageLoaded("Tale"); }, 1));
  manager.LoadModuleLanguage("Tale", [&] { ++late; });
  EXPECT_EQ(std::vector({first, second, late}), std::vector({0, 1, 1}));

  EXPECT_EQ(manager.GetModuleLocalizedText("Tale", "fox"), "Reineke");
  EXPECT_EQ(manager.GetModuleLocalizedText("Tale", "hen"), "Henne");
  EXPECT_EQ(manager.GetModuleLocalizedText("Tale", "hen", true), "Berta");
  // From here on, custom texts are preferred without the third argument. "fox" has no custom text,
  // so the platform's text remains.
  manager.ToggleIsGameAllowToOverrideLocalization(true);
  EXPECT_EQ(manager.GetModuleLocalizedText("Tale", "hen"), "Berta");
  EXPECT_EQ(manager.GetModuleLocalizedText("Tale", "fox"), "Reineke");
}

// The device asks for British English, but "Tale" has only a file for plain English.
TEST_F(LanguageTest, EnglishReplacesMissingLanguages) {
  Write("Tale/Language/English.po", Entry("greeting", "Hello"));
  Write("OnlyCustom/LanguageCustom/EnglishGB.po", Entry("greeting", "Good day"));
  auto& manager = Speak("en", "GB");
  stage.Add("Label")->Add<Label>()->text = "greeting";
  Snippet::Info();
  auto* label = Scenes::FindAny<Label>();
  label->Owner().Add<Snippet>();
  stage.Step();
  // A label keeps its key while no catalogue is loaded. The snippet replaces it later, without
  // being added again.
  EXPECT_EQ(label->text, "greeting");
  manager.LoadModuleLanguage("Tale");
  manager.LoadModuleLanguage("OnlyCustom");
  stage.Run(0.5f);
  EXPECT_EQ(label->text, "Hello");
  EXPECT_TRUE(manager.IsModuleLanguage("Tale", Language::English));
  // The module still counts as not supporting the chosen language, although the English texts are
  // in use.
  EXPECT_FALSE(manager.IsModuleLanguageSupported("Tale"));
  EXPECT_TRUE(manager.IsModuleLanguageLoaded("OnlyCustom"));
  // A custom file on its own isn't used: the module counts as loaded, but its key comes back even
  // when custom texts are asked for.
  EXPECT_EQ(manager.GetModuleLocalizedText("OnlyCustom", "greeting", true), "greeting");
}

TEST_F(LanguageTest, LargeCataloguesAreReadInTheBackground) {
  std::string many;
  for (int i = 0; i < 200'000; ++i) many += Entry(std::to_string(i), "x");
  Write("Tale/Language/German.po", many);
  auto& manager = Speak("de");
  Clock::UseStepTime(false);  // lets real time count, as in a real game
  manager.LoadModuleLanguage("Tale");
  stage.Step(8);
  // The catalogue must be so large that eight frames can't finish it. Otherwise this wouldn't show
  // that frames go on during the reading.
  EXPECT_FALSE(manager.IsModuleLanguageLoaded("Tale"));
  while (!manager.IsModuleLanguageLoaded("Tale")) stage.Step();
  // The last key shows that the file was read to its end.
  EXPECT_EQ(manager.GetModuleLocalizedText("Tale", "199999"), "x");
}

TEST_F(LanguageTest, LinksAreTranslated) {
  // The tags belong to the key, so a translation is found only for the text with its links.
  Write("Tale/Language/German.po", Entry("<a href=den>The fox</a> sleeps", "Es schläft <a href=den>der Fuchs</a>"));
  auto& manager = Speak("de");
  auto* text = stage.Add("Label")->Add<UIClickableText>();
  // The text is set before the snippet is added, because it serves as the key for the translation.
  text->SetText("<a href=den>The fox</a> sleeps");
  text->Owner().Add<Snippet>();
  manager.LoadModuleLanguage("Tale");
  stage.Run(0.5f);
  EXPECT_EQ(text->Text(), "Es schläft <a href=den>der Fuchs</a>");
  ASSERT_EQ(text->Links().size(), 1u);
  EXPECT_EQ(text->Links()[0].name, "den");
}

TEST_F(LanguageTest, CataloguesAreReadDespiteBrokenLines) {
  // The test relies on logged messages: none for the first text and six for the second.
  QXLogger::Enable("Test");
  Reader::Table table;
  // Lines may end with CR, LF or both. The header's empty key makes no entry, and neither does
  // "end", which has no translation. A comment between key and translation separates them, so
  // "apart" is dropped. A blank translation counts as missing, which lets the later entry for
  // "blank" take its place.
  Reader::ParseLanguageText(
      "# A comment\r\nmsgid \"\"\r\nmsgstr \"\"\r\n\"Language: de\\n\"\r\n\r\n"
      "msgid \"lines\\n\"\r\nmsgstr \"eins\\nzwei \\\"drei\\\"\"\r"
      "msgid \"signs\"\nmsgstr \"\\x41\\102\\u00e9\\cA\\\\\\u0444\\uD83E\\uDD86\"\n"
      "msgid \"apart\"\n# here\nmsgstr \"lost\"\n"
      "msgid \"blank\"\nmsgstr \" \"\n"
      "msgid \"blank\"\nmsgstr \"later\"\n"
      "msgid \"end\"", table);
  // Escapes are resolved in translations but not in keys, so the key keeps its backslash and n. In
  // "signs", octal 102 is 66, the letter B, "\cA" is the control character 1, and the pair D83E
  // DD86 makes the one character U+1F986.
  EXPECT_EQ(table, (Reader::Table{{R"(lines\n)", "eins\nzwei \"drei\""}, {"signs", "AB\u00e9\x01\\\u0444\U0001F986"}, {"blank", "later"}}));
  EXPECT_TRUE(stage.TakeLog().empty());

  // A line that can't be read doesn't affect the others.
  Reader::ParseLanguageText("msgid \"\nmsgstr \"x\"\nmsgid \"a\"\nmsgstr \"\nmsgid \"b\"\nmsgstr \"\\q\"\nmsgid \"c\"\nmsgstr \"\\x4\"\n"
                            "msgid \"d\"\nmsgstr \"end\\\"\nmsgid \"e\"\nmsgstr \"\\400\\7\"\nmsgid \"e\"\nmsgstr \"twice\"\n", table);
  // "a" has an unclosed translation, "b" an unknown escape and "c" only one digit after "\x". In
  // "d", the closing quotation mark is escaped, so the text never ends.
  EXPECT_FALSE(table.contains("a") || table.contains("b") || table.contains("c") || table.contains("d"));
  // Octal 400 is 256, which becomes 0 in a byte. The first of the two entries for "e" is kept.
  EXPECT_EQ(table["e"], std::string("\0\7", 2));
  EXPECT_EQ(stage.TakeLog().size(), 6u);
}

// A missing file gives an empty table, so the callers report it through their comparisons.
Reader::Table Catalogue(const std::string& module, Language language) {
  Reader::Table table;
  const std::string file = Resources::ProjectFolder() + "texts/" + Reader::GetLanguageFilePath(module, language, false, false);
  Reader::ParseLanguageText(Files::Read(file).value_or(""), table);
  return table;
}

/// Returns what a translation must keep: tags, such as links, and placeholders in brackets.
std::multiset<std::string> Marks(const std::string& text) {
  // "<a href=den>The fox</a> [name]" gives "<a href=den>", "</a>" and "[name]". A multiset ignores
  // their order, which may differ between languages, but still notices a mark that was lost or
  // doubled.
  static const std::regex mark("<[^>]*>|\\[\\w+\\]");
  return {std::sregex_token_iterator(text.begin(), text.end(), mark), {}};
}

/// Translators' programs often break long texts into several lines. The game can't read such texts, so they count as missing.
TEST(LanguageFilesTest, EveryLanguageHasAllTexts) {
  Stage stage;
  for (const std::string module : {"QXBase", "Vesk", "QuitGameConfirm", "PopOut", "QXMyCenter", "QXGameSettings", "QXAnalytics", "QXCrosspromotion3",
                                   "QXPermissions"}) {
    const auto english = Catalogue(module, Language::English);
    EXPECT_FALSE(english.empty()) << module;
    for (auto& language : EnumOf(Language{}).members) {
      const auto table = Catalogue(module, Language(language.value));
      // Equal sizes, together with the search for each English key below, also rule out keys that
      // exist only in the translation.
      EXPECT_EQ(table.size(), english.size()) << module << " " << language.name;
      for (auto& [key, text] : english) {
        const auto found = table.find(key);
        if (found == table.end()) ADD_FAILURE() << module << " " << language.name << " lacks " << key;
        else EXPECT_EQ(Marks(found->second), Marks(text)) << module << " " << language.name;
      }
    }
  }
  // Lines that can't be read are logged, so they fail the test here as well.
  EXPECT_TRUE(stage.TakeLog().empty());
}

TEST(LanguageFilesTest, AllTextsOfScreensAreInACatalogue) {
  QX::Vesk::RegisterGame();
  Stage stage;
  const std::string folder = Resources::ProjectFolder() + "templates/";
  std::map<std::string, Reader::Table> catalogues;
  for (auto& file : Files::List(folder, ".json")) {
    // Screens without such texts are skipped before they are built.
    if (Files::Read(folder + file).value_or("").find("LanguageTextSnippet") == std::string::npos) continue;
    // Removes the five characters of ".json", as screens are made by name.
    auto* screen = MakeScreen(file.substr(0, file.size() - 5));
    ASSERT_TRUE(screen) << file;
    // Hidden parts of a screen need their translations too.
    for (auto* snippet : screen->GetAllBelow<QXBaseLanguageTextSnippet>(Inactive::Include)) {
      const auto* withLinks = snippet->Get<UIClickableText>();
      // A text with links has its tags in the key, so it is taken from UIClickableText. Other
      // texts come from the label.
      const std::string module = snippet->GetModuleKey(), key = withLinks && !withLinks->Text().empty() ? withLinks->Text() : snippet->Get<Label>()->text;
      if (!catalogues.contains(module)) catalogues[module] = Catalogue(module, Language::English);
      EXPECT_TRUE(catalogues[module].contains(key)) << file << ": " << key;
    }
    screen->SetActive(false);  // only its texts are needed
  }
  // Fails if the search finds hardly any texts, since the loop above would then pass without
  // checking much.
  EXPECT_GE(catalogues.size(), 4u);
}

/// Tests wide and portrait windows, in languages with long words or without spaces.
TEST(LanguageFilesTest, TranslatedTextsFitOnAllScreens) {
  QX::Vesk::RegisterGame();
  for (const Vec2 screen : {Vec2{1280, 720}, Vec2{540, 1170}}) {
    Stage stage{{.screen = screen}};
    // Templates for the other orientation are left out: the window of 1280 by 720 skips names
    // ending in "_Portrait".
    const std::string folder = Resources::ProjectFolder() + "templates/", other = screen.x > screen.y ? "_Portrait" : "_Landscape";
    int labels = 0;
    for (auto& file : Files::List(folder, ".json")) {
      const std::string name = file.substr(0, file.size() - 5);
      if (name.ends_with(other) || Files::Read(folder + file).value_or("").find("LanguageTextSnippet") == std::string::npos) continue;
      auto* made = MakeScreen(name);
      for (auto* snippet : made->GetAllBelow<QXBaseLanguageTextSnippet>(Inactive::Include)) {
        auto* label = snippet->Get<Label>();
        const float width = label->Get<UIRect>()->Size().x;
        if (width <= 0) continue;  // the label's size depends on other elements
        const auto* withLinks = snippet->Get<UIClickableText>();
        // The key has to be read before the loop over languages, which overwrites the label's
        // text.
        const std::string key = withLinks && !withLinks->Text().empty() ? withLinks->Text() : label->text;
        for (auto& [language, code] : {std::pair{Language::German, "de"}, {Language::Dutch, "nl"}, {Language::Finnish, "fi"}, {Language::Russian, "ru"},
                                       {Language::Thai, "th"}, {Language::Korean, "ko"}, {Language::Japanese, "ja"}}) {
          stage.Device().language = code;
          // Tags take up no room on the screen, so they are removed before measuring.
          label->text = std::regex_replace(Catalogue(snippet->GetModuleKey(), language)[key], std::regex("<[^>]*>"), "");
          TextStyle style = label->style;
          // This is the size that the layout really uses after shrinking the text. At a designed
          // size of 40, it has to stay above 28.
          style.size = label->Layout().Get().unit * TextLayout::Data::EmSize;
          EXPECT_GT(style.size, 0.7f * label->style.size) << name << ": " << label->text;
          // With a break at every allowed place, the widest line is the longest piece that can't
          // be divided. It must fit into the label, with one unit of tolerance.
          if (label->wrap) EXPECT_LT(TextLayout(label->Layout().WithAllLineBreaks(), style).Size().x, width + 1) << name << ": " << label->text;
          ++labels;
        }
      }
      made->SetActive(false);
    }
    // Each label counts once for each of the seven languages, so at least 15 labels must have been
    // measured.
    EXPECT_GT(labels, 100);
  }
}

}  // namespace
}  // namespace QX::Base
