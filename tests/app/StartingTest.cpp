/*
 * Runs the shell scripts that start the game in a temporary copy of their folder and compares what
 * they print or show. Add puts fake programs beside the copied scripts, Build and Close set up the
 * game and the access rights, and Run returns the output of a command. Every test gets a folder of
 * its own from the fixture, which deletes it at the end.
 */
#include <gtest/gtest.h>
#include <stdlib.h>
#include <unistd.h>

#include <cstdio>
#include <filesystem>

#include "engine/data/Asset.h"
#include "engine/data/Files.h"

namespace {

namespace fs = std::filesystem;
using engine::Files;

/// Copies the scripts that start the game to a new folder, with fake programs that only print how they were called.
struct StartingTest : testing::Test {
  StartingTest() {
    const std::string project = engine::Resources::ProjectFolder() + "../";
    std::string name = (fs::temp_directory_path() / "vesk-start-XXXXXX").string();
    // mkdtemp gives access to the owner only. Close later lets other accounts read the folder.
    folder = std::string(mkdtemp(name.data())) + "/";
    fs::create_directories(folder + "tools");
    for (auto* file : {"play", "tools/build.sh", "tools/notices.sh", "tools/notices.txt"}) fs::copy(project + file, folder + file);
  }
  ~StartingTest() override {
    // Close may have taken away the write access, without which an ordinary account could not
    // delete the contents of the folders.
    std::system(("chmod -R u+w " + folder).c_str());
    fs::remove_all(folder);
  }
  void Add(const std::string& program, const std::string& does) const {
    Files::Write(folder + program, "#!/bin/bash\n" + does + "\n");
    fs::permissions(folder + program, fs::perms(0755));
  }
  /// Takes away the write access, as in a folder of another account.
  void Close() const { ASSERT_EQ(std::system(("chmod -R a+rX,a-w " + folder).c_str()), 0); }
  /// Adds a built game that does what `game` says. Another account has built it.
  void Build(const std::string& game) const {
    // Gives the write access back first, as a test may have called Close before.
    ASSERT_EQ(std::system(("chmod -R u+w " + folder).c_str()), 0);
    Add("build/play/vesk", game);
    Files::Write(folder + "build/play.lock", "");
    Close();
  }
  // Returns the normal output and the errors together, at most the first 2000 bytes. It reads
  // until no process holds the pipe open any more, so a background process that keeps its output
  // would delay it.
  std::string Run(const std::string& command) const {
    std::string said(2000, 0);
    std::FILE* shell = popen(("cd " + folder + " && export CI=yes && " + command + " 2>&1").c_str(), "r");
    said.resize(std::fread(said.data(), 1, said.size(), shell));
    pclose(shell);
    return said;
  }
  std::string folder;
  // Root may write in spite of missing rights, so under root the scripts run as user 65534. Other
  // accounts are already held back by Close. Variables for the script go before this prefix, as in
  // HOME=/home/child.
  const std::string asOther = getuid() == 0 ? "setpriv --reuid=65534 --regid=65534 --clear-groups " : "";
};

TEST_F(StartingTest, NoticesOnlyUseLettersThatTheirWindowCanShow) {
  // The test uses this bin folder as its whole PATH, so that no real xmessage or notify-send is
  // found. The scripts therefore need links to these three tools, and bash is called by its full
  // path.
  for (auto* tool : {"iconv", "fold", "tr"}) fs::create_symlink(std::string("/usr/bin/") + tool, (fs::create_directories(folder + "bin"), folder + "bin/" + tool));
  const auto show = [&](const std::string& text) {
    return Run("DISPLAY=:0 PATH=" + folder + "bin /bin/bash -c '. tools/notices.sh; show info \"" + text + "\" English >/dev/null; cat'");
  };
  const auto shown = [&] { return Files::Read(folder + "shown").value_or(""); };
  // Stores the last argument, which is the text of the message, in a file that the test can read.
  Add("bin/xmessage", "printf %s \"${@: -1}\" >" + folder + "shown");
  // xmessage gets Latin-1: è becomes the single byte E8, and the curly apostrophe a plain one.
  // Cyrillic and Japanese have no letters there, so the English text appears instead.
  const struct { const char *text, *shown; } cases[] = {
      {"Le système : l’été ?", "Le syst\xe8me : l'\xe9t\xe9 ?"}, {"Игра готова?", "English"}, {"ゲームを準備しています。", "English"}, {"Ready?", "Ready?"}};
  for (auto& c : cases) {
    show(c.text);
    EXPECT_EQ(shown(), c.shown) << c.text;
  }
  // Writes the text but reports a failure, so the file holds English only if xmessage is called
  // afterwards and overwrites it.
  Add("bin/notify-send", "printf %s \"${@: -1}\" >" + folder + "shown; exit 1");
  show("ゲーム");
  EXPECT_EQ(shown(), "English") << "xmessage should show English if notify-send fails";
  Add("bin/notify-send", "printf %s \"${@: -1}\" >" + folder + "shown");
  show("ゲーム");
  EXPECT_EQ(shown(), "ゲーム");
}

TEST_F(StartingTest, PackagesThatDebianHasDroppedAreLeftOut) {
  for (auto* tool : {"bin/dpkg-query", "bin/apt-get"}) Add(tool, "");
  // For policy, the answer is the same for every package. Any other call lists only the package
  // kept, so dropped counts as unavailable.
  Add("bin/apt-cache", "[ $1 = policy ] && echo ' 500 debian Packages' || echo kept");
  Add("bin/id", "echo 0");
  const auto install = [&](const std::string& packages) { return Run("PATH=" + folder + "bin:$PATH bash -c '. tools/build.sh; install_missing " + packages + "'"); };
  // If no package remains, even the line with Installing must not appear.
  EXPECT_EQ(install("dropped"), "");
  EXPECT_EQ(install("dropped kept"), "Installing: kept\n");
}

TEST_F(StartingTest, UsersWithoutWriteAccessPlayTheBuiltGame) {
  Close();
  EXPECT_NE(Run(asOther + "./play").find("must be built first"), std::string::npos);
  Build("echo \"plays with $*\"");
  EXPECT_EQ(Run("HOME=/home/child " + asOther + "./play --silent"), "plays with --out /home/child/.cache/vesk-pictures --silent\n");
}

TEST_F(StartingTest, ACrashLeadsToTheLog) {
  // The fake game kills itself with the signal of a crash.
  Build("kill -SEGV $$");
  const std::string log = "/home/child/data/org.vesk.shared/log.txt", play = "LC_ALL=C XDG_DATA_HOME=/home/child/data " + asOther + "./play";
  EXPECT_NE(Run(play).find("An error has stopped the game. If it happens again, this file helps to find the cause:\n\n" + log), std::string::npos);
  // With --script, the same crash must not mention the log.
  EXPECT_EQ(Run(play + " --script tour").find(log), std::string::npos);
}

TEST_F(StartingTest, TheGameEndsIfItsScriptIsKilled) {
  // The game kills the script that started it and prints ends when it is told to stop itself. The
  // sleep runs in the background because bash handles a trap during wait at once, but during a
  // foreground command only after its end. Its output goes elsewhere, as it would otherwise keep
  // the pipe of Run open for up to 5 seconds.
  Build("trap 'echo ends; exit' TERM; kill $PPID; sleep 5 >/dev/null 2>&1 & wait");
  EXPECT_NE(Run(asOther + "./play").find("ends"), std::string::npos);
}

}  // namespace
