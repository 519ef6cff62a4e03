#pragma once
#include <optional>
#include <set>
#include <string>
#include <vector>

#include "common/NamedEnum.h"
#include "engine/math/Color.h"

namespace engine { class Described; }

/// Attributes that tell an editor how to show a class's fields and methods. They have no effect in the game.
namespace QX::Inspector {

NAMED_ENUM(AttributeMode, AlwaysEnabled, EnabledInPlayMode, DisabledInPlayMode)
NAMED_ENUM(AttributeSpacing, None, Before, After, BeforeAndAfter)
NAMED_ENUM(QXMessageType, None, Info, Warning, Error)
struct GroupPriority { static constexpr int HIGH = 0, MID = 500, LOW = 1000; };

struct Attribute { virtual ~Attribute() = default; };

struct GroupEndAttribute : Attribute {};
struct BeginHorizontalAttribute : Attribute {};
struct EndHorizontalAttribute : Attribute {};
struct EnumFlagAttribute : Attribute {};
struct ReadOnlyAttribute : Attribute {};
struct JSONPreviewAttribute : Attribute {};

/// Shows a button that calls the method with this attribute.
class ButtonAttribute : public Attribute {
 public:
  using Mode = AttributeMode;
  using Spacing = AttributeSpacing;
  ButtonAttribute() = default;
  explicit ButtonAttribute(std::string name, Mode mode = {}, Spacing spacing = {}) : name(std::move(name)), mode(mode), spacing(spacing) {}
  ButtonAttribute(std::string name, Spacing spacing) : name(std::move(name)), spacing(spacing) {}
  explicit ButtonAttribute(Mode mode) : mode(mode) {}
  explicit ButtonAttribute(Spacing spacing) : spacing(spacing) {}
  ButtonAttribute(float r, float g, float b) : color(engine::Color{r, g, b, 1}) {}
  const std::string& Name() const { return name; }
  AttributeMode GetMode() const { return mode; }
  AttributeSpacing GetSpacing() const { return spacing; }
  const std::optional<engine::Color>& Color() const { return color; }

 private:
  std::string name;
  Mode mode{};
  Spacing spacing{};
  std::optional<engine::Color> color;
};

/// Begins a group of fields, which ends at a GroupEndAttribute. Groups with a smaller `Priority` are shown first.
class GroupAttribute : public Attribute {
 public:
  int Priority = GroupPriority::LOW;
  GroupAttribute() = default;
  explicit GroupAttribute(std::string name) : name(std::move(name)) {}
  const std::string& Name() const { return name; }

 private:
  std::string name;
};

class HidePropertyAttribute : public Attribute {
 public:
  HidePropertyAttribute(std::initializer_list<std::string> names) : propertiesToHide(names) {}
  bool IsHidden(const std::string& propertyName) const { return propertiesToHide.contains(propertyName); }

 private:
  std::set<std::string> propertiesToHide;
};

/// Shows a help text next to a field: always, or only while the method `showConditionMethod` returns `showConditionValue`.
class MessageAttribute : public Attribute {
 public:
  using Type = QXMessageType;
  using Spacing = AttributeSpacing;
  explicit MessageAttribute(std::string message, Type type = {}, Spacing spacing = {}, std::string showConditionMethod = {})
      : messageType(type), message(std::move(message)), spacing(spacing), showConditionMethod(std::move(showConditionMethod)) {}
  MessageAttribute(std::string message, Spacing spacing, std::string showConditionMethod = {})
      : MessageAttribute(std::move(message), Type{}, spacing, std::move(showConditionMethod)) {}
  MessageAttribute(std::string message, Type type, std::string showConditionMethod)
      : MessageAttribute(std::move(message), type, Spacing{}, std::move(showConditionMethod)) {}
  MessageAttribute(std::string message, std::string showConditionMethod, bool showConditionValue)
      : MessageAttribute(std::move(message), Type{}, Spacing{}, std::move(showConditionMethod)) { this->showConditionValue = showConditionValue; }
  QXMessageType MessageType() const { return messageType; }
  const std::string& Message() const { return message; }
  AttributeSpacing GetSpacing() const { return spacing; }
  const std::string& ShowConditionMethod() const { return showConditionMethod; }
  bool ShowConditionValue() const { return showConditionValue; }

 private:
  QXMessageType messageType;
  std::string message;
  Spacing spacing;
  std::string showConditionMethod;
  bool showConditionValue = true;
};

/// Offers a choice of values for a text field: fixed ones, and those in the field `FromField` of the same object.
class PossibleStringValuesAttribute : public Attribute {
 public:
  std::string FromField;
  explicit PossibleStringValuesAttribute(std::vector<std::string> values) : values(std::move(values)) {}
  std::vector<std::string> GetPossibleValues(engine::Described& target) const;  ///< returns each value once, the constructor's first

 private:
  std::vector<std::string> values;
};

class ReorderableListAttribute : public Attribute {
 public:
  explicit ReorderableListAttribute(std::string name = {}, AttributeSpacing spacing = {}) : name(std::move(name)), spacing(spacing) {}
  explicit ReorderableListAttribute(AttributeSpacing spacing) : spacing(spacing) {}
  const std::string& Name() const { return name; }
  AttributeSpacing GetSpacing() const { return spacing; }

 private:
  std::string name;
  AttributeSpacing spacing{};
};

/// Shows the field or method only while the member named by `name` equals `value`.
class VisibilityAttribute : public Attribute {
 public:
  explicit VisibilityAttribute(std::string name = {}, bool value = true) : name(std::move(name)), value(value) {}
  const std::string& Name() const { return name; }
  bool Value() const { return value; }

 private:
  std::string name;
  bool value;
};

}  // namespace QX::Inspector
