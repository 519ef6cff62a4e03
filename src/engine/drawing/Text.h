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
  float size = 0.5f;            ///< font size, in units of the world or canvas that shows the text
  bool bold = true;
  TextAlign align = TextAlign::Center;
  float lineSpacing = 1;
  bool markup = true;           ///< allows <b>, <i>, <color=#rrggbb>, <size=N> and <a href="…">
  bool operator==(const TextStyle&) const = default;
  void Describe(Description& d);
};

/// A text in any language, arranged in lines. They are wrapped at `width` if that is above 0. Positions are relative to the text's
/// top left corner, with y down. Byte indexes refer to the text without its mark-up. Equal texts share one layout, so creating one
/// in each frame costs little.
class TextLayout {
 public:
  TextLayout(std::string_view text, const TextStyle& style, float width = 0);

  Vec2 Size() const;
  int LineCount() const;
  /// Returns the text with a line break wherever one is allowed.
  std::string WithAllLineBreaks() const;
  struct Link { std::string target; std::vector<Rect> boxes; };  ///< `boxes` are the link's areas, one for each line
  const std::vector<Link>& Links() const;
  const Link* LinkAt(Vec2 fromTopLeft) const;
  float CaretX(int byteIndex) const;   ///< the caret's x; only for texts of one line
  int IndexAt(float x) const;
  /// Returns the byte index of the next or previous place for a caret, which is never within a letter with accents.
  int NextCaretIndex(int byteIndex, bool forward) const;

  struct Data;
  const Data& Get() const { return *data; }

 private:
  std::shared_ptr<const Data> data;
};

class TextRenderer : public Renderer {
  DESCRIBED(TextRenderer, Renderer, "TextRenderer")
 public:
  const std::string& Text() const { return text; }
  void SetText(std::string to) { text = std::move(to); }
  TextStyle style;
  TextAnchor anchor = TextAnchor::Middle;
  float width = 0;  ///< lines wrap at this width; 0: never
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
