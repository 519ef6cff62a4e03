#pragma once
#include <ctime>
#include <optional>
#include <string>
#include <string_view>

#include <sys/types.h>

#include "game/core/scenes/save/SaveTrouble.h"

namespace QX::Vesk::Core {

/// The save on the disk, where power may fail at any moment and sibling editions write too: the newest file,
/// the last good one before it, and what was put aside.
class SaveFile {
 public:
  /// Takes the newest file's text, and remembers which file it was.
  static std::optional<std::string> Read();
  static std::optional<std::string> ReadLastGood();
  /// There is a file, but nobody could read it: it belongs to another user, or the disk has a fault.
  static bool IsUnread() { return unread; }
  /// The file that was read or written last holds a sound save: it may become the last good one.
  static void IsGood() { good = true; }
  /// Someone else has written since, or the file may be readable by now.
  static bool IsForeign();
  /// What was written has more than this program knows: for IsForeign it is somebody else's, until it is read.
  static void HasMoreThanMemory() { more = true; }
  /// Someone has replaced the last good file since this program knew it.
  static bool HasNewerLastGood();
  /// In one step. The old file becomes the last good one if it was sound. One that nobody could read goes aside as
  /// "savedata.unread.json"; where that fails, nothing is written.
  static bool Write(std::string_view text);
  /// Tries whether there is room for a save, and whose fault it is if not, or if writing has failed all the same.
  static SaveTrouble FindTrouble(bool hasFailed = false);
  /// Keeps a copy of the newest file: "savedata.broken.json".
  static void KeepBroken();
  /// Moves the newest file away and forgets the last good one.
  static void Discard();
  static void ResetStatics();

  /// Keeps sibling editions from writing, for as long as it lives. Gives up after some seconds: one that
  /// hangs must not keep this one from saving.
  class Lock {
   public:
    Lock();
    ~Lock();
    Lock(const Lock&) = delete;

   private:
    int file;
  };

 private:
  struct Stamp {
    ino_t node = 0;
    off_t size = 0;
    timespec changed{};
    bool operator==(const Stamp& o) const {
      return node == o.node && size == o.size && changed.tv_sec == o.changed.tv_sec && changed.tv_nsec == o.changed.tv_nsec;
    }
  };
  static Stamp StampOf(const std::string& path);  // empty when there is no file
  static std::string Newest();
  static std::string Beside(const char* name);  // "last": savedata.last.json
  static bool SetAside(const std::string& path);
  static Stamp newest, lastGood;
  static bool good, unread, more;
};

}  // namespace QX::Vesk::Core
