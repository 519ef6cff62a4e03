#pragma once
// Precompiled headers. Each file still includes the headers that it uses.
#include <algorithm>
#include <cmath>
#include <functional>
#include <map>
#include <memory>
#include <optional>
#include <string>
#include <vector>

#include "engine/objects/Component.h"
#include "engine/objects/WiredEvent.h"
