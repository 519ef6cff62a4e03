#pragma once
#include <map>
#include <memory>

#include "common/Prelude.h"
#include "engine/objects/Component.h"
#include "engine/objects/Template.h"

namespace QX::Vesk::Core {

enum class Games;

/// Adds the running edition's own template to its object. For scenes that all editions have under the same name, such as the title.
class EditionContent : public Component {
  DESCRIBED(EditionContent, Component, "QX.Vesk.Core.EditionContent")
 public:
  std::map<Games, std::shared_ptr<Template>> templates;
  void Awake() override;
};

}  // namespace QX::Vesk::Core
