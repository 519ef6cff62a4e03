#include "engine/platform/SingleInstance.h"

#include <fcntl.h>
#include <sys/file.h>
#include <unistd.h>

namespace engine {

SingleInstance::~SingleInstance() {
  if (lock >= 0) close(lock);
}

bool SingleInstance::Take() {
  lock = open((folder + "running").c_str(), O_RDWR | O_CREAT | O_CLOEXEC, 0600);
  if (lock < 0) return true;  // where nothing can be written, nothing can be spoilt either
  if (flock(lock, LOCK_EX | LOCK_NB) == 0) return true;
  close(lock);
  lock = -1;
  return false;
}

void SingleInstance::CallOther() const {
  const int file = open((folder + "call").c_str(), O_WRONLY | O_CREAT | O_CLOEXEC, 0600);
  if (file >= 0) close(file);
}

bool SingleInstance::WasCalled() const { return unlink((folder + "call").c_str()) == 0; }

}  // namespace engine
