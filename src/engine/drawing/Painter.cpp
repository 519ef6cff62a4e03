#include "engine/drawing/Painter.h"

#include <epoxy/gl.h>

#include <algorithm>
#include <cmath>
#include <string>

#include "engine/data/Log.h"
#include "engine/drawing/DrawList.h"

namespace engine {
namespace {

constexpr char VertexShader[] = R"(
uniform vec3 rowX, rowY;
layout(location = 0) in vec2 place;
layout(location = 1) in vec2 uv;
layout(location = 2) in vec4 color;
out vec2 at;
out vec4 tint;
void main() {
  at = uv;
  tint = color;
  vec3 p = vec3(place, 1.0);
  gl_Position = vec4(dot(rowX, p), dot(rowY, p), 0.0, 1.0);
})";

constexpr char FragmentShader[] = R"(
uniform sampler2D picture;
in vec2 at;
in vec4 tint;
layout(location = 0) out vec4 color;
void main() { color = texture(picture, at) * tint; })";

struct {
  unsigned program = 0, shape = 0, vertices = 0, indices = 0;
  int rowX = 0, rowY = 0;
} gl;

unsigned Compile(unsigned kind, const char* code) {
  const char* head = epoxy_is_desktop_gl() ? "#version 330 core\n" : "#version 300 es\nprecision highp float;\n";
  const char* parts[]{head, code};
  const unsigned shader = glCreateShader(kind);
  glShaderSource(shader, 2, parts, nullptr);
  glCompileShader(shader);
  int fine = 0;
  glGetShaderiv(shader, GL_COMPILE_STATUS, &fine);
  if (fine) return shader;
  char why[500] = "";
  glGetShaderInfoLog(shader, sizeof why, nullptr, why);
  Log::Error("shader: " + std::string(why));
  glDeleteShader(shader);
  return 0;
}

void Bind(const Surface& surface) {
  glBindFramebuffer(GL_FRAMEBUFFER, surface.framebuffer);
  glViewport(0, 0, surface.width, surface.height);
}

/// False when nothing would be drawn.
bool Scissor(const Surface& surface, const Rect& clip, const Rect& only) {
  const int left = static_cast<int>(std::lround(std::max({clip.x, surface.part.x, only.x})));
  const int right = static_cast<int>(std::lround(std::min({clip.Max().x, surface.part.Max().x, only.Max().x})));
  const int low = static_cast<int>(std::lround(std::max({clip.y, surface.part.y, only.y})));
  const int high = static_cast<int>(std::lround(std::min({clip.Max().y, surface.part.Max().y, only.Max().y})));
  if (right <= left || high <= low) return false;
  glScissor(left, surface.topFirst ? surface.height - high : low, right - left, high - low);
  return true;
}

std::span<const Rect> PartsOf(const Surface& surface, std::span<const Rect> only) {
  return only.empty() ? std::span(&surface.part, 1) : only;
}

}  // namespace

bool Painter::Start() {
  if (epoxy_gl_version() < (epoxy_is_desktop_gl() ? 33 : 30)) {
    Log::Error("drawing needs OpenGL 3.3 or OpenGL ES 3.0");
    return false;
  }
  const unsigned vertex = Compile(GL_VERTEX_SHADER, VertexShader), fragment = Compile(GL_FRAGMENT_SHADER, FragmentShader);
  if (!vertex || !fragment) return false;
  gl.program = glCreateProgram();
  glAttachShader(gl.program, vertex);
  glAttachShader(gl.program, fragment);
  glLinkProgram(gl.program);
  glDeleteShader(vertex);
  glDeleteShader(fragment);
  gl.rowX = glGetUniformLocation(gl.program, "rowX");
  gl.rowY = glGetUniformLocation(gl.program, "rowY");

  using Vertex = DrawList::Vertex;
  glGenVertexArrays(1, &gl.shape);
  glGenBuffers(1, &gl.vertices);
  glGenBuffers(1, &gl.indices);
  glBindVertexArray(gl.shape);
  glBindBuffer(GL_ARRAY_BUFFER, gl.vertices);
  glBindBuffer(GL_ELEMENT_ARRAY_BUFFER, gl.indices);
  const auto offset = [](size_t bytes) { return reinterpret_cast<const void*>(bytes); };
  glVertexAttribPointer(0, 2, GL_FLOAT, false, sizeof(Vertex), offset(offsetof(Vertex, x)));
  glVertexAttribPointer(1, 2, GL_FLOAT, false, sizeof(Vertex), offset(offsetof(Vertex, u)));
  glVertexAttribPointer(2, 4, GL_UNSIGNED_BYTE, true, sizeof(Vertex), offset(offsetof(Vertex, color)));
  for (int i = 0; i < 3; ++i) glEnableVertexAttribArray(i);
  return true;
}

void Painter::Stop() {
  glDeleteProgram(gl.program);
  glDeleteVertexArrays(1, &gl.shape);
  glDeleteBuffers(1, &gl.vertices);
  glDeleteBuffers(1, &gl.indices);
  gl = {};
}

void Painter::Clear(const Surface& surface, const Color& color, std::span<const Rect> only) {
  Bind(surface);
  glEnable(GL_SCISSOR_TEST);
  glClearColor(color.r * color.a, color.g * color.a, color.b * color.a, color.a);
  for (const Rect& part : PartsOf(surface, only))
    if (Scissor(surface, surface.part, part)) glClear(GL_COLOR_BUFFER_BIT);
}

void Painter::Draw(const DrawList& list, const float (&toClip)[6], const Surface& surface, std::span<const Rect> only) {
  if (list.Indices().empty()) return;
  Bind(surface);
  glUseProgram(gl.program);
  glBindVertexArray(gl.shape);
  glBindBuffer(GL_ARRAY_BUFFER, gl.vertices);
  glBufferData(GL_ARRAY_BUFFER, static_cast<GLsizeiptr>(list.Vertices().size() * sizeof(DrawList::Vertex)),
               list.Vertices().data(), GL_STREAM_DRAW);
  glBufferData(GL_ELEMENT_ARRAY_BUFFER, static_cast<GLsizeiptr>(list.Indices().size() * sizeof(std::uint32_t)),
               list.Indices().data(), GL_STREAM_DRAW);

  // From the part of the surface to all of it.
  const Rect& part = surface.part;
  const float w = static_cast<float>(surface.width), h = static_cast<float>(surface.height);
  const float sx = part.width / w, sy = part.height / h, flip = surface.topFirst ? -1.0f : 1.0f;
  const float dx = 2 * part.Center().x / w - 1, dy = 2 * part.Center().y / h - 1;
  glUniform3f(gl.rowX, toClip[0] * sx, toClip[1] * sx, toClip[2] * sx + dx);
  glUniform3f(gl.rowY, toClip[3] * sy * flip, toClip[4] * sy * flip, (toClip[5] * sy + dy) * flip);

  glActiveTexture(GL_TEXTURE0);
  glDisable(GL_DEPTH_TEST);
  glDisable(GL_CULL_FACE);
  glEnable(GL_BLEND);
  glEnable(GL_SCISSOR_TEST);
  for (auto& batch : list.Batches()) {
    if (batch.shades) glBlendFuncSeparate(GL_ZERO, GL_SRC_COLOR, GL_ZERO, GL_ONE);
    else glBlendFunc(GL_ONE, GL_ONE_MINUS_SRC_ALPHA);
    glBindTexture(GL_TEXTURE_2D, batch.texture);
    for (const Rect& place : PartsOf(surface, only))
      if (Scissor(surface, batch.scissor ? batch.clip : part, place))
        glDrawElements(GL_TRIANGLES, batch.indexCount, GL_UNSIGNED_INT,
                       reinterpret_cast<const void*>(batch.firstIndex * sizeof(std::uint32_t)));
  }
}

}  // namespace engine
