#pragma once
#include <map>
#include <string>

#include "QXBase/QXBaseLanguage.h"
#include "engine/data/Asset.h"

namespace QX::Vesk::Core {

/// The texts that offer a newer version, by language. "[App Name]" stands for the game's title.
class UpdateMessages : public DataAsset {
  DESCRIBED(UpdateMessages, DataAsset, "QX.Vesk.Core.UpdateMessages")
 public:
  struct Message {
    std::string title, message, confirm, deny;
    void Describe(Description& d);
  };
  std::map<QXBaseLanguage, Message> messages;
  Message others;
};

}  // namespace QX::Vesk::Core
