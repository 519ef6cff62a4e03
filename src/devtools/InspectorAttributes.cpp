/*
 * Gathers the choices for a text field by writing the whole object to JSON, where the other field
 * can be looked up by its name.
 */
#include "devtools/InspectorAttributes.h"

#include <algorithm>

#include "QXBase/utilities/IsBlank.h"
#include "engine/data/FieldWriter.h"

namespace QX::Inspector {

std::vector<std::string> PossibleStringValuesAttribute::GetPossibleValues(engine::Described& target) const {
  std::vector<std::string> all;
  // Keeps the order of first appearance: a, b and then b, c give a, b, c.
  const auto add = [&](const std::string& value) { if (std::ranges::find(all, value) == all.end()) all.push_back(value); };
  std::ranges::for_each(values, add);
  if (QX::Base::IsBlank(FromField)) return all;
  const engine::Json fields = engine::FieldWriter().Write(target);
  for (auto& value : fields[FromField].Items()) if (value.IsText()) add(value.Text());
  return all;
}

}  // namespace QX::Inspector
