/*
 * Checks how marked-up text is read, laid out and tapped, from plain functions up to a label on a
 * canvas. ReadMarkup splits a source into bare text and spans, TextLayout breaks text into lines
 * and answers questions about links, sizes and carets, and Label offers such a layout and passes
 * taps on a link to its listeners. Caret positions are byte offsets in UTF-8, and y grows
 * downwards within a layout. Many expected sizes are measured with a second layout, so they don't
 * depend on one font.
 */
#include "engine/drawing/Text.h"

#include <gtest/gtest.h>

#include "engine/drawing/TextMarkup.h"
#include "engine/ui/Controls.h"
#include "Page.h"

namespace engine {
namespace {

TEST(TextMarkupTest, OnlyCorrectTagsAreReadAsTags) {
  struct Case { const char *source, *text, *spans; };
  auto describe = [](const MarkedText& marked) {
    std::string all;
    // Writes a span as a letter and its range, such as b2-10. The letters of "bicsa" follow the
    // values of the kinds, so this string must change along with them. An outer span is expected
    // before the inner one, although it closes later: b2-10, then i7-10.
    for (auto& s : marked.spans)
      all += "bicsa"[static_cast<int>(s.kind)] + std::to_string(s.begin) + "-" + std::to_string(s.end) + " ";
    return all;
  };
  for (auto& c : std::initializer_list<Case>{
           {"plain", "plain", ""},
           {"a <b>bold <i>and</i></b> b", "a bold and b", "b2-10 i7-10 "},
           {"<color=#ff0000>r</color><SIZE=12>s</SIZE>", "rs", "c0-1 s1-2 "},
           {"<a href=\"http://x?a>b\">two\nlines</a>", "two\nlines", "a0-9 "},
           {"1 < 2 > 1, a<b and <3", "1 < 2 > 1, a<b and <3", ""},
           {"<b>never closed", "<b>never closed", ""},
           {"closed</b> <i>x</i>", "closed</b> x", "i11-12 "},
           {"<b>x<i>y</b>z</i>", "x<i>yz</i>", "b0-5 "},
           {"<color=#nope>x</color>", "<color=#nope>x</color>", ""},
           {"<size=-3>x</size> <script>y</script>", "<size=-3>x</size> <script>y</script>", ""}}) {
    const MarkedText marked = ReadMarkup(c.source);
    EXPECT_EQ(marked.text, c.text);
    EXPECT_EQ(describe(marked), c.spans) << c.source;
  }
  EXPECT_EQ(ReadMarkup("<a href='there'>x</a>").spans.at(0).target, "there");
  // A reader that searched the rest of the text again for each "<" would need about 200,000 *
  // 200,000 / 2, or 20 billion, steps here.
  ReadMarkup(std::string(200'000, '<'));  // must not take long
}

TEST(TextLayoutTest, LinksHaveABoxOnEachLine) {
  const TextStyle style{.size = 20, .align = TextAlign::Left};
  const std::string text = "Before <a href=\"rules\">a link that is long enough to go on</a> after";
  const TextLayout wide(text, style);
  ASSERT_EQ(wide.Links().size(), 1u);
  ASSERT_EQ(wide.Links()[0].boxes.size(), 1u);
  const Rect box = wide.Links()[0].boxes[0];
  // The link starts where "Before " ends, so the trailing space has to count in the measured
  // width.
  EXPECT_NEAR(box.x, TextLayout("Before ", style).Size().x, 1);
  EXPECT_LT(box.Max().x, wide.Size().x);

  const TextLayout narrow(text, style, 200);
  const auto& boxes = narrow.Links()[0].boxes;
  ASSERT_GT(narrow.LineCount(), 2);
  ASSERT_GE(boxes.size(), 2u);
  EXPECT_LE(narrow.Size().x, 200);
  EXPECT_GT(boxes[0].x, 0);
  EXPECT_NEAR(boxes[1].x, 0, 0.5f);
  EXPECT_GE(boxes[1].y + 0.01f, boxes[0].Max().y);
  for (auto& b : boxes) EXPECT_EQ(narrow.LinkAt(b.Center())->target, "rules");
  // This point lies on "Before", in the same line as the link's first box.
  EXPECT_FALSE(narrow.LinkAt({2, boxes[0].Center().y}));

  // In a centred line, the link's box moves along.
  const TextLayout centred("wwwwwwwwwwwwwwww\n<a href=x>i</a>", {.size = 20});
  EXPECT_NEAR(centred.Links()[0].boxes[0].Center().x, centred.Size().x / 2, 0.5f);
}

/// "|" marks where a line may end.
TEST(TextLayoutTest, NoLineEndsWithinAWord) {
  Stage stage;
  const struct { const char *language, *text; } cases[]{
      {"ko", "게임은 |자동으로 |저장됩니다. |OpenGL |3.3이 |없습니다."},
      {"ja", "書き込みを|許可すると、|また|自動で|保存されます。|もう|一度お試しください。"},
      {"ja", "この|コンピューターには |OpenGL がないため、|「設定」を|ご覧ください。"},
      {"ja", "利用規約"},
      {"zh-Hans", "利|用|规|约"},
      {"th", "“การตั้งค่า” |ของ|เพื่อน ๆ |ผู้ใช้|ค้นพบ|อินเทอร์เน็ต"},
      {"fr", "Réessayer ? |Dans |« Réglages » : |oui"},
      {"de", "Online-|Spiele – |und\n|mehr"}};
  for (auto& c : cases) {
    stage.Device().language = c.language;
    std::string text = c.text, pieces;
    std::erase(text, '|');
    // Builds the expected text: a "|" removes the spaces and line ends before it and adds one line
    // end. So a line end that is already in the text doesn't count twice.
    for (const char* at = c.text; *at; ++at)
      if (*at != '|') pieces += *at;
      else pieces.erase(pieces.find_last_not_of(" \n") + 1) += '\n';
    EXPECT_EQ(TextLayout(text, {.size = 20}).WithAllLineBreaks(), pieces);
  }
  // A word that is longer than a line is broken all the same.
  stage.Device().language = "ko";
  EXPECT_LE(TextLayout("저장되었습니다저장되었습니다", {.size = 20}, 100).Size().x, 100);
}

TEST(TextLayoutTest, CaretsFollowTheWritingDirection) {
  // Without markup, "<b>" counts as three characters, which makes the Latin text 5 bytes long. The
  // four Hebrew letters take two bytes each, so index 8 is the end of that text, at its left edge.
  const TextStyle style{.size = 20, .markup = false};
  const TextLayout latin("a<b>c", style), hebrew("שלום", style);
  EXPECT_EQ(latin.CaretX(0), 0);
  EXPECT_NEAR(latin.CaretX(5), latin.Size().x, 0.5f);
  EXPECT_NEAR(hebrew.CaretX(0), hebrew.Size().x, 0.5f);
  EXPECT_NEAR(hebrew.CaretX(8), 0, 0.5f);
  for (int i : {0, 1, 2, 3, 4, 5}) EXPECT_EQ(latin.IndexAt(latin.CaretX(i) + 0.1f), i);
  // The "e" and its accent take 1 + 2 bytes but are one character to the reader, so the caret
  // jumps from 0 to 3. At either end of the text it stays where it is.
  const TextLayout accents("e\u0301x", style);
  EXPECT_EQ(accents.NextCaretIndex(0, true), 3);
  EXPECT_EQ(accents.NextCaretIndex(4, false), 3);
  EXPECT_EQ(accents.NextCaretIndex(4, true), 4);
  EXPECT_EQ(accents.NextCaretIndex(0, false), 0);
}

TEST(TextLayoutTest, InvalidBytesDoNoHarm) {
  // The explicit length 3 keeps the zero byte inside the text. Even the empty text must be as high
  // as a line, or a caret in an empty field would have no height.
  for (std::string_view text : {std::string_view(""), std::string_view("\xff\xfe broken \xc3"), std::string_view("a\0b", 3), std::string_view("\n\n")}) {
    const TextLayout layout(text, {.size = 20}, 50);
    EXPECT_GT(layout.Size().y, 10);
    EXPECT_GE(layout.IndexAt(1e9f), 0);
    layout.CaretX(1000);
  }
}

using LabelTest = Page;
struct LinkEar : Component {
  NAMED(LinkEar, Component, "LinkEar")
 public:
  std::string target;
  int clicks = 0;
  void OnLink(std::string to) { target = to; }
  void OnClick() { ++clicks; }
};

TEST_F(LabelTest, OnlyTheLinksOfALabelTakeTaps) {
  auto* button = Put<Button>({100, 100, 600, 100});
  auto* label = Put<Label>({0, 0, 600, 100}, &button->Owner());
  label->text = "play <a href=\"help\">or read</a>";
  label->style.align = TextAlign::Left;
  auto* ear = stage.Add("Ear")->Add<LinkEar>();
  label->onLink.Add(ear, &LinkEar::OnLink);
  button->onClick.Add(ear, &LinkEar::OnClick);
  stage.Step();
  stage.Tap({110, 150});
  EXPECT_EQ(ear->clicks, 1);
  EXPECT_EQ(ear->target, "");
  // The layout counts from the label's left edge, which is at 100 on the screen. The next tap adds
  // this.
  const Vec2 link = label->Layout().Links()[0].boxes[0].Center();
  stage.Tap({100 + link.x, 150});
  EXPECT_EQ(ear->clicks, 1);
  EXPECT_EQ(ear->target, "help");
}

TEST_F(LabelTest, ShrinksToFit) {
  auto* label = Put<Label>({0, 0, 200, 50});
  label->text = "much more than there is room for at this size, by far";
  label->shrinkToFit = true;
  for (bool wrap : {false, true}) {
    label->wrap = wrap;
    const Vec2 size = label->Layout().Size();
    EXPECT_LE(size.x, 200.5f);
    EXPECT_LE(size.y, 50.5f);
    // Tiny letters would fit as well, so the side that sets the limit must be well used: over 180
    // of 200 in one line, over 25 of 50 when wrapped.
    EXPECT_GT(wrap ? size.y : size.x, wrap ? 25 : 180);
  }
}

TEST_F(LabelTest, LettersShrinkBeforeAWordIsBroken) {
  auto* label = Put<Label>({0, 0, 200, 200});
  label->text = "Unbreakable";
  label->wrap = label->shrinkToFit = true;
  const float wide = TextLayout(label->text, label->style, 0).Size().x;
  // Makes the word 230 wide in a label of 200, so it stays whole only if the letters shrink to
  // about 87 %.
  label->style.size *= 230 / wide;
  const float line = TextLayout("U", label->style, 0).Size().y;
  EXPECT_LE(label->Layout().Size().y, line);

  // In languages without spaces, a long text takes another line instead of smaller letters.
  for (const char* sentence : {"ゲームを準備しています", "正在准备游戏需要几分钟", "กำลังเตรียมเกมใช้เวลาสักครู่"}) {
    label->text = sentence;
    label->style.size *= 230 / TextLayout(label->text, label->style, 0).Size().x;
    // Two lines at full size are 2 line heights high, so 1.9 lets the letters shrink by 5 % at
    // most. A single shrunken line would stay below 1.
    EXPECT_GT(label->Layout().Size().y, 1.9f * TextLayout(label->text, label->style, 0).Size().y) << sentence;
  }
}

}  // namespace
}  // namespace engine
