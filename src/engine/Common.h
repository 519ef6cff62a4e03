#pragma once
// What nearly every file includes, for precompiling. Files still include what they use.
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
