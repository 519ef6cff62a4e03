/*
 * Gives Linux devices their folders, user name, network state and messages. If the command line
 * names a folder, the four folder methods return subfolders of it; otherwise they fall back to the
 * user's folders from the base class.
 */
#include "engine/platform/LinuxPlatform.h"

#include <ifaddrs.h>
#include <net/if.h>
#include <pwd.h>
#include <sys/socket.h>
#include <unistd.h>

#include "engine/data/Files.h"
#include "engine/ui/MessageWindow.h"

namespace engine {

std::string LinuxPlatform::Below(const std::string& name) const {
  Files::MakeFolder(choices.folder + "/" + name);
  return choices.folder + "/" + name + "/";
}
std::string LinuxPlatform::DataFolder() { return choices.folder.empty() ? Platform::DataFolder() : Below(AppId()); }
std::string LinuxPlatform::SharedFolder() { return choices.folder.empty() ? Platform::SharedFolder() : Below("shared"); }
std::string LinuxPlatform::CacheFolder() { return choices.folder.empty() ? Platform::CacheFolder() : Below("cache"); }
std::string LinuxPlatform::PicturesFolder() { return choices.folder.empty() ? Platform::PicturesFolder() : Below("pictures"); }

std::string LinuxPlatform::UserName() {
  const passwd* user = getpwuid(getuid());
  if (!user) return "";
  const std::string full = user->pw_gecos ? user->pw_gecos : "";
  // The full name comes first in this field, and other details follow after commas: "Kim,12,,"
  // gives "Kim". Without a comma, the whole field is taken.
  const std::string name = full.substr(0, full.find(','));
  return name.empty() ? user->pw_name : name;
}

bool LinuxPlatform::IsOnline() {
  ifaddrs* all = nullptr;
  if (getifaddrs(&all) != 0) return true;  // unknown; requests will find out
  bool found = false;
  for (auto* at = all; at && !found; at = at->ifa_next) {
    // The loopback interface runs even without a network, so it doesn't count.
    const bool usable = (at->ifa_flags & IFF_RUNNING) && !(at->ifa_flags & IFF_LOOPBACK);
    // The list has an entry for each address of an interface, also for kinds other than IP, and
    // the address may be null.
    found = usable && at->ifa_addr && (at->ifa_addr->sa_family == AF_INET || at->ifa_addr->sa_family == AF_INET6);
  }
  freeifaddrs(all);
  return found;
}

void LinuxPlatform::ShowMessage(const std::string& title, const std::string& text, const std::vector<std::string>& buttons,
                                std::function<void(int)> done) {
  MessageWindow::Show(title, text, buttons, std::move(done));
}

}  // namespace engine
