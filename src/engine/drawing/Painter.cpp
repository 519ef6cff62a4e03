/*
 * Draws lists of textured triangles with one shader program, whose GL names are shared through
 * `gl`. Start must run with a current context before anything is drawn. Colours are premultiplied
 * by alpha. To paint only some pieces at each pixel, SetLimits writes heights into the depth
 * buffer, and later calls of Draw compare their own heights with them without changing them.
 */
#include "engine/drawing/Painter.h"

#include <epoxy/gl.h>

#include <algorithm>
#include <cmath>
#include <string>

#include "engine/data/Log.h"
#include "engine/drawing/DrawList.h"

namespace engine {
namespace {

// The two rows hold a flat transform. A height from 0 to 1 is stretched to OpenGL's range of -1 to
// 1, so 0.25 becomes -0.5, which the default depth range turns back into 0.25.
constexpr char VertexShader[] = R"(
uniform vec3 rowX, rowY;
layout(location = 0) in vec2 place;
layout(location = 1) in vec2 uv;
layout(location = 2) in vec4 color;
layout(location = 3) in float height;
EVEN out vec2 at;
EVEN out vec4 tint;
void main() {
  at = uv;
  tint = color;
  vec3 p = vec3(place, 1.0);
  gl_Position = vec4(dot(rowX, p), dot(rowY, p), 2.0 * height - 1.0, 1.0);
})";

constexpr char FragmentShader[] = R"(
uniform sampler2D picture;
EVEN in vec2 at;
EVEN in vec4 tint;
layout(location = 0) out vec4 color;
void main() { color = texture(picture, at) * tint; })";

// Zero means that an object doesn't exist. The `shape` remembers the layout of the vertices and
// the index buffer.
struct {
  unsigned program = 0, shape = 0, vertices = 0, indices = 0, heights = 0;
  int rowX = 0, rowY = 0;
} gl;

unsigned Compile(unsigned kind, const char* code) {
  // Flat pictures need no perspective correction. Where it can be switched off, the software renderer is a tenth faster.
  const char* head = epoxy_is_desktop_gl() ? "#version 330 core\n#define EVEN noperspective\n" : "#version 300 es\n#define EVEN\nprecision highp float;\n";
  // The version must come first in a shader, so the head goes before the code. It also defines
  // EVEN, which both shaders use.
  const char* parts[]{head, code};
  const unsigned shader = glCreateShader(kind);
  glShaderSource(shader, 2, parts, nullptr);
  glCompileShader(shader);
  int fine = 0;
  glGetShaderiv(shader, GL_COMPILE_STATUS, &fine);
  if (fine) return shader;
  char why[500] = "";
  glGetShaderInfoLog(shader, sizeof why, nullptr, why);
  Log::Error("a shader can't be compiled: " + std::string(why));
  glDeleteShader(shader);
  return 0;
}

void Bind(const Surface& surface) {
  glBindFramebuffer(GL_FRAMEBUFFER, surface.framebuffer);
  glViewport(0, 0, surface.width, surface.height);
}

/// Limits drawing to the common part of the surface, `clip` and `only`. Returns false if there is none.
bool Scissor(const Surface& surface, const Rect& clip, const Rect& only) {
  // Edges are rounded, not sizes, so that neighbouring rectangles with a common edge neither
  // overlap nor leave a gap.
  const int left = static_cast<int>(std::lround(std::max({clip.x, surface.part.x, only.x})));
  const int right = static_cast<int>(std::lround(std::min({clip.Max().x, surface.part.Max().x, only.Max().x})));
  const int low = static_cast<int>(std::lround(std::max({clip.y, surface.part.y, only.y})));
  const int high = static_cast<int>(std::lround(std::min({clip.Max().y, surface.part.Max().y, only.Max().y})));
  if (right <= left || high <= low) return false;
  // GL counts from the first stored row. With a height of 600 and the top row first, y = 100 to
  // 164 becomes a box at 436 that is 64 high. The box has an effect only while the caller has the
  // scissor test switched on.
  glScissor(left, surface.topFirst ? surface.height - high : low, right - left, high - low);
  return true;
}

}  // namespace

bool Painter::Start() {
  if (epoxy_gl_version() < (epoxy_is_desktop_gl() ? 33 : 30)) {
    Log::Error("drawing needs OpenGL 3.3 or OpenGL ES 3.0");
    return false;
  }
  glGetIntegerv(GL_MAX_TEXTURE_SIZE, &longestSide);
  const unsigned vertex = Compile(GL_VERTEX_SHADER, VertexShader), fragment = Compile(GL_FRAGMENT_SHADER, FragmentShader);
  if (!vertex || !fragment) return false;
  gl.program = glCreateProgram();
  glAttachShader(gl.program, vertex);
  glAttachShader(gl.program, fragment);
  glLinkProgram(gl.program);
  // The program keeps attached shaders alive, so their names can be given up now.
  glDeleteShader(vertex);
  glDeleteShader(fragment);
  gl.rowX = glGetUniformLocation(gl.program, "rowX");
  gl.rowY = glGetUniformLocation(gl.program, "rowY");

  using Vertex = DrawList::Vertex;
  glGenVertexArrays(1, &gl.shape);
  glGenBuffers(1, &gl.vertices);
  glGenBuffers(1, &gl.indices);
  // Must be bound before the index buffer and the attributes, because it records them. Draw then
  // needs to bind only this.
  glBindVertexArray(gl.shape);
  glBindBuffer(GL_ARRAY_BUFFER, gl.vertices);
  glBindBuffer(GL_ELEMENT_ARRAY_BUFFER, gl.indices);
  const auto offset = [](size_t bytes) { return reinterpret_cast<const void*>(bytes); };
  glVertexAttribPointer(0, 2, GL_FLOAT, false, sizeof(Vertex), offset(offsetof(Vertex, x)));
  glVertexAttribPointer(1, 2, GL_FLOAT, false, sizeof(Vertex), offset(offsetof(Vertex, u)));
  glVertexAttribPointer(2, 4, GL_UNSIGNED_BYTE, true, sizeof(Vertex), offset(offsetof(Vertex, color)));
  // The fourth attribute, the height, stays off here, since Draw switches it on or off for each
  // list.
  for (int i = 0; i < 3; ++i) glEnableVertexAttribArray(i);
  glGenBuffers(1, &gl.heights);
  // An attribute reads from the buffer that is bound when its pointer is set, so the heights need
  // their own buffer bound first.
  glBindBuffer(GL_ARRAY_BUFFER, gl.heights);
  glVertexAttribPointer(3, 1, GL_FLOAT, false, 0, nullptr);
  return true;
}

// GL ignores names that are zero, so this may also follow a Start that failed early. The context
// must still be current.
void Painter::Stop() {
  glDeleteProgram(gl.program);
  glDeleteVertexArrays(1, &gl.shape);
  glDeleteBuffers(1, &gl.vertices);
  glDeleteBuffers(1, &gl.indices);
  glDeleteBuffers(1, &gl.heights);
  gl = {};
}

void Painter::Clear(const Surface& surface, const Color& color, std::span<const Rect> only) {
  Bind(surface);
  glEnable(GL_SCISSOR_TEST);
  // The colour is premultiplied, as Draw's blending expects: red 1 with alpha 0.5 is stored as
  // 0.5.
  glClearColor(color.r * color.a, color.g * color.a, color.b * color.a, color.a);
  for (const Rect& part : only.empty() ? std::span(&surface.part, 1) : only)
    if (Scissor(surface, surface.part, part)) glClear(GL_COLOR_BUFFER_BIT);
}

// Holds up to 500 entries. The next call replaces them with a single one for texture 0 and the
// whole picture, and later calls add to that again.
void Painter::TextureChanged(unsigned texture, const Rect& uv) {
  if (changes.size() < 500) changes.push_back({texture, uv});
  else changes.assign(1, {0, {0, 0, 1, 1}});  // the list is too long, so all textures count as changed
}

// Writes the height of each area into the depth buffer and leaves the colours alone. Where areas
// overlap, the later one wins, since Side::All passes every depth test.
void Painter::SetLimits(const Surface& surface, std::span<const Limit> limits) {
  DrawList list(1);
  list.Clear(1);
  std::vector<float> heights;
  for (auto& limit : limits) {
    list.AddRect(limit.area, Affine{}, White);
    // Only the vertices that this rectangle has added get its height, as resize keeps the earlier
    // entries.
    heights.resize(list.Vertices().size(), limit.height);
  }
  glDepthMask(true);
  glColorMask(false, false, false, false);
  // Turns pixels into clip positions: in a surface 800 wide, x = 400 gives 400 * 2 / 800 - 1 = 0.
  // This fits only if the surface's part covers all of it, as in FramePicture.
  Draw(list, {2 / float(surface.width), 0, -1, 0, 2 / float(surface.height), -1}, surface, Side::All, heights, {});
  glColorMask(true, true, true, true);
  // From here on, drawing tests against the limits but can't overwrite them.
  glDepthMask(false);
}

void Painter::ClearLimits(const Surface& surface) {
  Bind(surface);
  // A clear obeys both the scissor box and the depth mask, so the one must be off and the other
  // on.
  glDisable(GL_SCISSOR_TEST);
  glDepthMask(true);
  glClear(GL_DEPTH_BUFFER_BIT);
  glDepthMask(false);
}

// Uploads the whole list, then draws it batch by batch. `heights` is empty or has a value for each
// vertex, and `parts` is empty or has a rectangle for each piece of the list. Without heights
// there is no depth test, and `side` has no effect.
void Painter::Draw(const DrawList& list, const float (&toClip)[6], const Surface& surface, Side side,
                   std::span<const float> heights, std::span<const Rect> parts) {
  if (list.Indices().empty()) return;
  Bind(surface);
  glUseProgram(gl.program);
  glBindVertexArray(gl.shape);
  const auto load = [](unsigned buffer, unsigned kind, const auto& values) {
    glBindBuffer(kind, buffer);
    glBufferData(kind, static_cast<GLsizeiptr>(values.size() * sizeof values[0]), values.data(), GL_STREAM_DRAW);
  };
  load(gl.vertices, GL_ARRAY_BUFFER, list.Vertices());
  load(gl.indices, GL_ELEMENT_ARRAY_BUFFER, list.Indices());
  if (heights.empty()) {
    glDisableVertexAttribArray(3);
    glDisable(GL_DEPTH_TEST);
  } else {
    load(gl.heights, GL_ARRAY_BUFFER, heights);
    glEnableVertexAttribArray(3);
    glEnable(GL_DEPTH_TEST);
    // Above and Below complement each other: with a limit of 0.5, a height of 0.5 passes only
    // Above and 0.4 only Below. So no piece is drawn twice or left out at a pixel when both sides
    // are painted.
    glDepthFunc(side == Side::Above ? GL_GEQUAL : side == Side::Below ? GL_LESS : GL_ALWAYS);
  }

  // `toClip` refers to `surface.part`, but OpenGL needs positions on the whole surface.
  const Rect& part = surface.part;
  const float w = static_cast<float>(surface.width), h = static_cast<float>(surface.height);
  // In a surface 800 wide, a part from 400 to 800 gives sx = 0.5 and dx = 0.5, so that -1 lands on
  // 0, the middle of the surface, and 1 stays at the right edge.
  const float sx = part.width / w, sy = part.height / h, flip = surface.topFirst ? -1.0f : 1.0f;
  const float dx = 2 * part.Center().x / w - 1, dy = 2 * part.Center().y / h - 1;
  glUniform3f(gl.rowX, toClip[0] * sx, toClip[1] * sx, toClip[2] * sx + dx);
  glUniform3f(gl.rowY, toClip[3] * sy * flip, toClip[4] * sy * flip, (toClip[5] * sy + dy) * flip);

  glActiveTexture(GL_TEXTURE0);
  // Mirroring, as with `flip`, reverses the direction in which triangles run, so culling would
  // drop them.
  glDisable(GL_CULL_FACE);
  glEnable(GL_BLEND);
  glEnable(GL_SCISSOR_TEST);
  const auto& pieces = list.Pieces();
  size_t piece = 0;
  for (auto& batch : list.Batches()) {
    switch (batch.blend) {
      // Cover adds the premultiplied colour to what still shows through. Shade multiplies the
      // frame's colour and keeps its alpha.
      case DrawList::Blend::Cover: glBlendFunc(GL_ONE, GL_ONE_MINUS_SRC_ALPHA); break;
      case DrawList::Blend::Shade: glBlendFuncSeparate(GL_ZERO, GL_SRC_COLOR, GL_ZERO, GL_ONE); break;
      // The frame's alpha marks where lamps can be seen: NoteLamp lowers it there, and everything that covers a lamp later raises
      // it again. Lamplight is added where alpha is still low.
      case DrawList::Blend::NoteLamp: glBlendFuncSeparate(GL_ZERO, GL_ONE, GL_ZERO, GL_ONE_MINUS_SRC_ALPHA); break;
      // If NoteLamp with alpha 0.75 has lowered the frame's alpha from 1 to 0.25, three quarters
      // of the light are added. An opaque cover in between brings alpha back to 1, and no light is
      // added.
      case DrawList::Blend::Lamplight: glBlendFuncSeparate(GL_ONE_MINUS_DST_ALPHA, GL_ONE, GL_ONE, GL_ONE); break;
    }
    glBindTexture(GL_TEXTURE_2D, batch.texture);
    const int end = batch.firstIndex + batch.indexCount;
    // Neighbouring pieces with equal parts are drawn together. If pieces begin at 0, 6, 12 and 18
    // in a batch of 24 indices, and the first two share one part and the last two another, the
    // calls cover 0 to 12 and 12 to 24. `piece` only moves forward, also from batch to batch, so
    // pieces and batches must be in the order of their indices.
    for (int at = batch.firstIndex, until = end; at < end; at = until, until = end) {
      if (!parts.empty()) {
        while (piece + 1 < pieces.size() && pieces[piece + 1].firstIndex <= at) ++piece;
        size_t next = piece + 1;
        while (next < pieces.size() && parts[next] == parts[piece]) ++next;
        if (next < pieces.size()) until = std::min(end, pieces[next].firstIndex);
      }
      // A piece whose part is empty, or lies outside the clip, costs no draw call.
      if (Scissor(surface, batch.scissor ? batch.clip : part, parts.empty() ? part : parts[piece]))
        glDrawElements(GL_TRIANGLES, until - at, GL_UNSIGNED_INT, reinterpret_cast<const void*>(at * sizeof(std::uint32_t)));
    }
  }
}

}  // namespace engine
