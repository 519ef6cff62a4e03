#pragma once

namespace QXCommon {

/// Lists the classes of the examples in assets/scenes/examples.
void RegisterExamples();

}  // namespace QXCommon
