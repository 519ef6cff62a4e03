/*
 * Reads and writes the text of the save in a shared folder that several editions use, and keeps
 * the previous good version beside it as "last". Read() notes stamps of both files. Later checks
 * compare them to notice another edition's save, and Write() uses them to decide whether the
 * present file may become "last". This state is static, so all users in the process share it, and
 * Discard() resets it. `Lock` makes editions take turns by locking a separate file.
 */
#include "game/core/scenes/save/SaveFile.h"

#include <fcntl.h>
#include <stdio.h>
#include <sys/file.h>
#include <sys/stat.h>
#include <unistd.h>

#include <algorithm>
#include <cerrno>
#include <chrono>
#include <cstring>
#include <thread>

#include "engine/data/Files.h"
#include "engine/data/Log.h"
#include "engine/platform/Platform.h"
#include "game/core/scenes/save/SaveDataManager.h"

namespace QX::Vesk::Core {
using engine::Files;
using engine::Log;

SaveFile::Stamp SaveFile::newest, SaveFile::lastGood;
// `good` allows Write() to keep the present file as "last". `unread` means that a file exists but
// gave no text.
bool SaveFile::good = false, SaveFile::unread = false, SaveFile::more = false;

// Locks a file of its own, because a lock belongs to the file and not to its name, and the save is
// replaced by a new file. If the lock file can't be opened, the loop doesn't run and the edition
// goes on without a lock.
SaveFile::Lock::Lock() : file(open((engine::Platform::Current().SharedFolder() + "savedata.lock").c_str(), O_RDWR | O_CREAT | O_CLOEXEC, 0666)) {
  using namespace std::chrono_literals;
  // Tries 300 times with pauses of 10 ms, which makes the 3 seconds. Any error other than a lock
  // held elsewhere ends the wait at once.
  for (int i = 0; file >= 0 && flock(file, LOCK_EX | LOCK_NB) != 0 && errno == EWOULDBLOCK; ++i) {
    if (i == 300) {
      Log::Warning("Another edition has been saving for 3 seconds. This edition no longer waits for it.");
      break;
    }
    std::this_thread::sleep_for(10ms);
  }
}

// Closing the file also releases the lock.
SaveFile::Lock::~Lock() { if (file >= 0) close(file); }

std::string SaveFile::Newest() { return engine::Platform::Current().SharedFolder() + SaveDataManager::saveDataName; }
std::string SaveFile::Beside(const char* name) {
  return engine::Platform::Current().SharedFolder() + "savedata." + name + ".json";
}

// The inode tells a replaced file from the old one even if size and time are equal. An empty stamp
// means that the file can't be examined, usually because it is missing.
SaveFile::Stamp SaveFile::StampOf(const std::string& path) {
  struct stat info;
  return stat(path.c_str(), &info) == 0 ? Stamp{info.st_ino, info.st_size, info.st_mtim} : Stamp{};
}

std::optional<std::string> SaveFile::Read() {
  const std::string path = Newest();
  good = more = false;
  // Takes the stamp before the text. If the file is replaced in between, the stamp is too old, and
  // ShouldBeReadAgain() asks for another read instead of missing the change.
  newest = StampOf(path);
  lastGood = StampOf(Beside("last"));
  auto text = Files::Read(path);
  unread = !text && Files::Exists(path);
  return text;
}

std::optional<std::string> SaveFile::ReadLastGood() { return Files::Read(Beside("last")); }

bool SaveFile::ShouldBeReadAgain() {
  const Stamp now = StampOf(Newest());
  // A missing file is never worth reading, even if `unread` or `more` is set.
  return (unread || more || !(now == newest)) && !(now == Stamp{});
}

bool SaveFile::HasNewerLastGood() { return !(StampOf(Beside("last")) == lastGood); }

/// Renames an unreadable file to "savedata.unread.json". Adds a number if that name is taken, as the older file may be the family's
/// only save.
bool SaveFile::SetAside(const std::string& path) {
  std::string name = Beside("unread");
  for (int number = 2; Files::Exists(name); ++number) name = Beside(("unread" + std::to_string(number)).c_str());
  if (rename(path.c_str(), name.c_str()) == 0) return true;
  Log::Error(path + " can't be read, and can't be renamed either: " + std::strerror(errno));
  return false;
}

bool SaveFile::Write(std::string_view text) {
  const std::string path = Newest(), before = Beside("last");
  if (unread && Files::Exists(path) && !SetAside(path)) return false;
  unread = false;
  if (Files::Exists(before) && access(before.c_str(), R_OK) != 0 && !SetAside(before)) return false;
  // If the file has changed since the last stamp, or isn't known to be good, it must not push out
  // the older good version.
  if (good && StampOf(path) == newest) {
    // Gives the old file a second name by a hard link. The new file then takes over the first name.
    const std::string step = before + ".tmp";
    // link() fails if the name exists, so a leftover from an interrupted save has to go first.
    unlink(step.c_str());
    if (link(path.c_str(), step.c_str()) != 0 || rename(step.c_str(), before.c_str()) != 0) {
      if (const auto old = Files::Read(path)) Files::Write(before, *old);  // copies the file if the disk has no hard links
    }
    unlink(step.c_str());  // if `step` and `before` are hard links to one file, rename() does nothing and leaves `step`
  }
  if (!Files::Write(path, text)) return false;
  // Takes new stamps, so that this edition doesn't mistake its own save for another's.
  newest = StampOf(path);
  lastGood = StampOf(Beside("last"));
  good = true;
  return true;
}

SaveTrouble SaveFile::FindTrouble(bool hasFailed) {
  constexpr off_t Least = 1 << 20;  // minimum of free space for a save, in bytes
  const std::string path = Newest(), trial = Beside("trial");
  struct stat info;
  // Looks at the owner of the save or, if there is none, of the folder.
  const bool isTheirs = (stat(path.c_str(), &info) == 0 || stat(engine::Platform::Current().SharedFolder().c_str(), &info) == 0) &&
                        info.st_uid != geteuid();
  const int file = open(trial.c_str(), O_WRONLY | O_CREAT | O_CLOEXEC, 0600);
  // Reserves room for twice the present save, but at least 1 MiB: a save of 3 MiB needs 6 MiB, one
  // of 300 KiB needs 1 MiB. posix_fallocate() returns its error instead of setting errno.
  const int error = file < 0 ? errno : posix_fallocate(file, 0, std::max(Least, 2 * StampOf(path).size));
  if (file >= 0) close(file);
  unlink(trial.c_str());
  if (error == ENOSPC || error == EDQUOT || error == EFBIG) return SaveTrouble::DiskFull;
  // A successful trial doesn't clear a save that has failed: with `hasFailed`, the answer is never
  // `None`.
  return file >= 0 && !hasFailed ? SaveTrouble::None : isTheirs ? SaveTrouble::OtherUser : SaveTrouble::NotAllowed;
}

void SaveFile::KeepBroken() {
  // Copies the text and leaves the save in place. Does nothing if it can't be read.
  if (const auto text = Files::Read(Newest())) Files::Write(Beside("broken"), *text);
}

bool SaveFile::Discard() {
  const std::string path = Newest();
  // Prefers to rename the save to "deleted" and erases it only if that fails. If both fail, "last"
  // and the state stay as they were.
  if (Files::Exists(path) && rename(path.c_str(), Beside("deleted").c_str()) != 0 && !Files::Delete(path)) {
    Log::Error(path + " can't be deleted: " + std::strerror(errno));
    return false;
  }
  // Must go too, or ReadLastGood() would still return the discarded save.
  Files::Delete(Beside("last"));
  ResetStatics();
  return true;
}

void SaveFile::ResetStatics() {
  newest = lastGood = {};
  good = unread = more = false;
}

}  // namespace QX::Vesk::Core
