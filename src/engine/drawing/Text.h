#pragma once
#include <memory>
#include <optional>
#include <string>
#include <string_view>
#include <vector>

#include "engine/drawing/Renderer.h"

namespace engine {

enum class TextAlign { Left, Center, Right };
const EnumInfo& EnumOf(TextAlign);
enum class TextAnchor { Top, Middle, Bottom };
const EnumInfo& EnumOf(TextAnchor);

struct TextStyle {
  std::string font = "Quicksand";
  float size = 0.5f;            ///< height of a line's letters, in the units of where it is shown
  bool bold = true;
  TextAlign align = TextAlign::Center;
  float lineSpacing = 1;
  bool markup = true;           ///< <b>, <i>, <color=#rrggbb>, <size=N>, <a href="…">
  bool operator==(const TextStyle&) const = default;
  void Describe(Description& d);
};

/// A laid-out text in any language and direction. Wraps at `width` if that is above 0. All places in it are
/// counted from the top left of the box around its lines, y down; byte indexes are those of the text without
/// its mark-up. Equal texts share one layout, so making one anew each frame costs little.
class TextLayout {
 public:
  TextLayout(std::string_view text, const TextStyle& style, float width = 0);

  Vec2 Size() const;
  int LineCount() const;
  /// The text with a line for each piece that no line may end in: words, or phrases where a script has no spaces.
  std::string Pieces() const;
  struct Link { std::string target; std::vector<Rect> boxes; };  ///< one box a line, y down from the top left
  const std::vector<Link>& Links() const;
  const Link* LinkAt(Vec2 fromTopLeft) const;
  float CaretX(int byteIndex) const;   ///< of a single line
  int IndexAt(float x) const;
  /// The next place for a caret: letters with their accents, and joined signs, are passed in one go.
  int NextStop(int byteIndex, bool forward) const;

  struct Data;
  const Data& Get() const { return *data; }

 private:
  std::shared_ptr<const Data> data;
};

/// Text in the world.
class TextRenderer : public Renderer {
  DESCRIBED(TextRenderer, Renderer, "TextRenderer")
 public:
  const std::string& Text() const { return text; }
  void SetText(std::string to) { text = std::move(to); }
  TextStyle style;
  TextAnchor anchor = TextAnchor::Middle;
  float width = 0;  ///< wraps there; 0 never
  const TextLayout& Layout() const;
  Bounds LocalBounds() const override;
  void Draw(DrawList& list) override;

 private:
  std::string text;
  mutable std::optional<TextLayout> layout;
  mutable std::string laidOutText;
  mutable TextStyle laidOutStyle;
  mutable float laidOutWidth = -1;
};

}  // namespace engine
