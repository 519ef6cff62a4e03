// Sends thousands of broken and hostile responses, translations and file names to the framework. It must not crash, hang or write
// files outside its cache. To run it: tools/fuzz [rounds] [seed]
#include <unistd.h>

#include <chrono>
#include <cstdio>
#include <cstdlib>
#include <filesystem>
#include <mutex>
#include <random>
#include <set>

#include "../engine/data/LoopbackServer.h"
#include "QXBase/QXBase.h"
#include "QXBase/backend/QXBaseDataFetcher.h"
#include "QXBase/backend/QXBaseDataFetcherUrl.h"
#include "QXBase/caching/QXBaseCacher.h"
#include "QXBase/events/BackendEvents.h"
#include "QXBase/events/QXBaseEventAggregator.h"
#include "QXBase/language/QXBaseLanguageFileReader.h"
#include "QXBase/web/QXWebRequestUtils.h"
#include "app/Modules.h"
#include "engine/data/Files.h"
#include "engine/data/Log.h"
#include "engine/platform/FakePlatform.h"
#include "engine/play/Stage.h"

using namespace QX::Base;

namespace {

/// Damages texts in up to five random places: flips a bit, or deletes, repeats or replaces a part.
class Spoiler {
 public:
  // The same seed gives the same damage, so a run can be repeated with the seed it was started
  // with.
  explicit Spoiler(unsigned seed) : random(seed) {}
  // Returns a number from 0 to count - 1, or 0 for an empty range, where the remainder would
  // divide by zero.
  size_t Below(size_t count) { return count ? random() % count : 0; }

  // In about one of six calls there are no wounds, so intact data is tried as well. Later wounds
  // can hit what earlier ones put in.
  std::string Spoil(std::string text) {
    for (size_t wounds = Below(6); wounds > 0; --wounds) Wound(text);
    return text;
  }

 private:
  void Wound(std::string& text) {
    // The first nine entries must remain complete JSON values, because the last kind of wound
    // picks from them alone.
    static const std::string nasty[] = {
        "null", "-1", "1e999", "99999999999999999999", "true", "[]", "{}", "\"\"", "\"\\u0000\"", "\"\\ud800\"", "../../x",
        std::string("\0", 1), "\xff\xfe", "%n%s%00", "msgid \"", "msgstr \"\\", "\"", "\\", "\r\n", "https://", "file:///etc/passwd",
        std::string(2000, '['), std::string(2000, '{'), std::string(100000, 'x')};
    // The part never reaches beyond the text: with 100 bytes and a start at 70, its length is 0 to
    // 30. An empty text gives 0 for both, which the calls below accept.
    const size_t at = Below(text.size()), length = Below(std::min<size_t>(text.size() - at, 60) + 1);
    switch (Below(6)) {
      case 0: if (!text.empty()) text[at] ^= char(1 << Below(8)); break;
      case 1: text.erase(at, length); break;
      case 2: text.resize(at); break;
      case 3: text.insert(at, text.substr(Below(text.size()), length)); break;
      case 4: text.replace(at, length, nasty[Below(std::size(nasty))]); break;
      case 5: {  // gives a JSON field a value of another type
        // In "size":12, the colon is at 6 and the comma at 9, so the 9 - 6 - 1 = 2 characters
        // between them are replaced. Without a colon, the second search starts at npos and finds
        // nothing either, so one check is enough. The text often stays valid JSON, which carries
        // the wrong type past the parser.
        const auto colon = text.find(':', at), end = text.find_first_of(",}]", colon);
        if (end != text.npos) text.replace(colon + 1, end - colon - 1, nasty[Below(9)]);
      }
    }
  }
  std::mt19937 random;
};

// Searches the whole path for the cache's name, so `folder` itself must not contain it. Folders
// are listed as well as files.
std::set<std::string> FilesOutsideTheCache(const std::string& folder) {
  std::set<std::string> files;
  for (auto& entry : std::filesystem::recursive_directory_iterator(folder))
    if (entry.path().string().find(QXBaseCacher::CacherName) == std::string::npos) files.insert(entry.path());
  return files;
}

// Leaves without running destructors, as these could wait for the very fetch that hangs.
[[noreturn]] void Fail(const std::string& what, const std::string& input) {
  Files::Write("/tmp/vesk-fuzz-input", input);
  std::fprintf(stderr, "%s\nWhat was sent is in /tmp/vesk-fuzz-input\n", what.c_str());
  std::_Exit(1);
}

}  // namespace

// Each round sends one damaged response through a real fetch and then gives damaged texts straight
// to the language reader, the cache and the address functions. Crashes end the program by
// themselves, hanging fetches are timed, and stray files are looked for after the last round.
int main(int count, char** arguments) {
  const int rounds = count > 1 ? std::atoi(arguments[1]) : 10000;
  Spoiler spoiler(count > 2 ? unsigned(std::atoi(arguments[2])) : 1);
  setenv("no_proxy", "127.0.0.1", 1);
  Log::SetQuiet(true);
  QX::Vesk::RegisterGame();
  const std::string sample = Files::Read(Resources::ProjectFolder() + "data/QXBase/SampleBackendData.json").value();
  const std::string catalogue = Files::Read(Resources::ProjectFolder() + "texts/Vesk/Language/German.po").value();
  std::mutex mutex;
  std::string answer;
  LoopbackServer server([&](const std::string&) {
    // The server may answer while the loop below prepares the next response, so both take the
    // lock.
    std::lock_guard lock(mutex);
    return answer;
  });

  Stage stage;
  // This comes before the launch, so that requests made from then on go to the local server.
  QXBaseDataFetcherSettings::UseServer(server.Url("/?"));
  QXBase::Instance().LaunchUtilitiesAndModules();
  QXBaseCacher::Instance();
  stage.Run(1);
  // Taken after the launch has settled, so that files the framework creates at its start don't
  // count as strays.
  const auto before = FilesOutsideTheCache(stage.DataFolder());
  for (int i = 0; i < rounds; ++i) {
    const std::string body = spoiler.Spoil(sample);
    {
      std::lock_guard lock(mutex);
      answer = LoopbackServer::Reply("200 OK", body);
      // The body is always wrapped in a correct header first. One answer in ten is then damaged as
      // a whole, which can also hit its status line and headers.
      if (spoiler.Below(10) == 0) answer = spoiler.Spoil(answer);
    }
    QXBaseEventAggregator::GetEvent<OnDataReFetchRequestedEvent>().Publish();
    // Real time is measured here, as a hanging fetch could let the stage's own clock run on
    // without end.
    const auto begun = std::chrono::steady_clock::now();
    while (QXBaseDataFetcher::Instance().IsFetching()) {
      stage.Step();
      usleep(100);
      if (std::chrono::steady_clock::now() - begun > std::chrono::seconds(20)) Fail("A fetch never ended.", answer);
    }
    // Gives the game a few frames to work with the new data before the next round replaces it.
    stage.Step(3);
    QXBaseLanguageFileReader::Table table;
    QXBaseLanguageFileReader::ParseLanguageText(spoiler.Spoil(catalogue), table);
    const std::string name = spoiler.Spoil("icons%2Fduck%20one.png?size=3&q=..%2F..%2Fx");
    // Three of four rounds use a proper folder name and damage only the file name; the others
    // damage both. Cutting from 0 works for a name of any length, even an empty one.
    QXBaseCacher::Instance().WriteToCache(spoiler.Below(4) ? "QXNews" : name.substr(0, 20), name.substr(0, 100), "x");
    QXWebRequestUtils::AddParametersToUrl(name, QXWebRequestUtils::GetUrlParameters(name));
    if (i % 1000 == 999) std::printf("%d\n", i + 1), std::fflush(stdout);
  }
  // The cause may lie in any round, so there is no input to save.
  for (auto& file : FilesOutsideTheCache(stage.DataFolder()))
    if (!before.contains(file) && !file.ends_with("preferences.json")) Fail("A file outside the cache: " + file, "");
  std::printf("Nothing broke.\n");
}
