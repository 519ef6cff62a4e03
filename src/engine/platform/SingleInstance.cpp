#include "engine/platform/SingleInstance.h"

#include <fcntl.h>
#include <sys/file.h>
#include <unistd.h>

#include <cerrno>
#include <chrono>
#include <thread>

#include "engine/data/Files.h"

namespace engine {

SingleInstance::~SingleInstance() {
  if (lock >= 0) close(lock);
}

bool SingleInstance::Take() {
  lock = open((folder + "running").c_str(), O_RDWR | O_CREAT | O_CLOEXEC, 0600);
  if (lock < 0) return true;  // without write access to the folder, two running games can't damage its files
  if (flock(lock, LOCK_EX | LOCK_NB) == 0 || errno != EWOULDBLOCK) {  // some network disks have no locks
    TakeCall();  // discards an old request to come to the front
    return true;
  }
  close(lock);
  lock = -1;
  return false;
}

SingleInstance::Answer SingleInstance::CallOther(const Call& call, double seconds) {
  using namespace std::chrono;
  if (!Files::Write(CallFile(), call.edition + "\n" + call.ticket)) {
    // On a full disk, an empty file still calls the other game to the front.
    const int file = open(CallFile().c_str(), O_WRONLY | O_CREAT | O_CLOEXEC, 0600);
    if (file >= 0) close(file);
  }
  const auto end = steady_clock::now() + duration<double>(seconds);
  while (access(CallFile().c_str(), F_OK) == 0) {
    if (Take()) return Answer::Ended;
    if (steady_clock::now() > end) return Answer::None;
    std::this_thread::sleep_for(milliseconds(20));
  }
  return Answer::Came;
}

std::optional<SingleInstance::Call> SingleInstance::TakeCall() const {
  if (access(CallFile().c_str(), F_OK) != 0) return {};
  const std::string text = Files::Read(CallFile()).value_or("");
  if (!Files::Delete(CallFile())) return {};
  const size_t end = std::min(text.find('\n'), text.size());
  return Call{text.substr(0, end), text.substr(std::min(end + 1, text.size()))};
}

}  // namespace engine
