/*
 * Picks the template by the running edition when the object awakes, and copies it below that
 * object.
 */
#include "game/core/scenes/EditionContent.h"

#include "engine/data/Log.h"
#include "game/core/scenes/VeskGameName.h"
#include "game/core/scenes/ids/Games.h"

namespace QX::Vesk::Core {

void EditionContent::Describe(Description& d) {
  Component::Describe(d);
  d("templates", templates);
}

void EditionContent::Awake() {
  const Games edition = VeskGameName::GameName();
  // An entry with a null template counts as missing, too: the object then stays as it is.
  if (const auto found = templates.find(edition); found != templates.end() && found->second) Copy(*found->second, &Owner());
  else Log::Error(Path() + ": there is no template for the edition " + NameOf(edition));
}

}  // namespace QX::Vesk::Core
