#pragma once
#include <ctime>
#include <optional>
#include <string>
#include <string_view>

#include <sys/types.h>

#include "game/core/scenes/save/SaveTrouble.h"

namespace QX::Vesk::Core {

/// The save on the disk: the newest file, the last good one before it, and files that were set aside. Other editions write them,
/// too, and the power may fail at any moment.
class SaveFile {
 public:
  /// Reads the newest file, and notes its version for ShouldBeReadAgain(). No value if it can't be read.
  static std::optional<std::string> Read();
  static std::optional<std::string> ReadLastGood();
  /// True if the newest file exists but couldn't be read, because it belongs to another user or the disk has a fault.
  static bool IsUnreadable() { return unread; }
  /// Notes that the newest file is undamaged. The next Write() then keeps it as the last good one.
  static void MarkAsGood() { good = true; }
  /// True if the file should be read again: another edition has written it, it couldn't be read before, or MarkAsAheadOfMemory() was
  /// called.
  static bool ShouldBeReadAgain();
  /// Call this if the written file contains another edition's changes that memory lacks. ShouldBeReadAgain() is then true until the file is
  /// read.
  static void MarkAsAheadOfMemory() { more = true; }
  /// True if another edition has replaced savedata.last.json since this edition last read or wrote the save.
  static bool HasNewerLastGood();
  /// Replaces the newest file in one step. An undamaged old file becomes the last good one. An unreadable one is renamed to
  /// "savedata.unread.json" first. Returns false if the file can't be renamed or written.
  static bool Write(std::string_view text);
  /// Tests whether a save can be written, and returns the reason if it can't. Pass true if a write has just failed: the result is
  /// then never None.
  static SaveTrouble FindTrouble(bool hasFailed = false);
  /// Copies the newest file to "savedata.broken.json".
  static void KeepBroken();
  /// Renames savedata.json to "savedata.deleted.json", and deletes the older copy, savedata.last.json. Returns false and changes
  /// nothing if the folder can't be written to.
  static bool Discard();
  static void ResetStatics();

  /// While this object exists, other editions wait before they write the save. The constructor waits at most 3 seconds for an
  /// edition that is writing, as that edition may hang. After that, this edition writes without the lock.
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
  static Stamp StampOf(const std::string& path);  // empty if there is no file
  static std::string Newest();
  static std::string Beside(const char* name);  // "last" gives the path of savedata.last.json
  static bool SetAside(const std::string& path);
  static Stamp newest, lastGood;
  static bool good, unread, more;
};

}  // namespace QX::Vesk::Core
