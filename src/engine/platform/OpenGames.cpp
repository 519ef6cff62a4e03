/*
 * Counts open games with a lock on one common file: open games share it, so IsLast gets it
 * exclusively only if nobody else holds it. The system releases the lock when a process ends, even
 * by a crash.
 */
#include "engine/platform/OpenGames.h"

#include <fcntl.h>
#include <sys/file.h>
#include <unistd.h>

namespace engine {

OpenGames::OpenGames(const std::string& sharedFolder)
    : lock(::open((sharedFolder + "open").c_str(), O_RDWR | O_CREAT | O_CLOEXEC, 0600)) {
  Join();
}

OpenGames::~OpenGames() {
  if (lock >= 0) close(lock);
}

void OpenGames::Join() {
  if (!open && lock >= 0) open = flock(lock, LOCK_SH) == 0;  // another one holds it alone for an instant at most
}

void OpenGames::Leave() {
  if (lock >= 0) flock(lock, LOCK_UN);
  open = false;
}

bool OpenGames::IsLast() {
  if (open || lock < 0 || flock(lock, LOCK_EX | LOCK_NB) != 0) return false;
  Join();
  return open;
}

}  // namespace engine
