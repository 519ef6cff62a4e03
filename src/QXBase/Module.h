#pragma once

namespace QX::Base {

/// Lists the classes of the framework around the game. Once a program, after the common library.
void RegisterFramework();

}  // namespace QX::Base
