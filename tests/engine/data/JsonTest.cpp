/*
 * Checks reading and writing of JSON: the exact output, the lines of values, error messages and
 * number conversions. The nlohmann library serves as the reference for the output format, and
 * other tests parse what Json has written to see that nothing is lost.
 */
#include "engine/data/Json.h"

#include <gtest/gtest.h>

#include <cmath>
#include <nlohmann/json.hpp>

namespace engine {
namespace {

TEST(JsonTest, WritesParsedJsonInTheFormatOfSaves) {
  const std::string text = R"({"z":1,"a":[2.0,-0.5,1e+30,12345678901234,1e-7,0.1],"empty":{},"none":[],"nested":[[],{"b":null}],
    "text":"line\n\"quoted\" \\ \u0007 Fr\u00fchst\u00fcck \ud83d\ude00","yes":true})";
  const auto json = Json::Parse(text);
  ASSERT_TRUE(json);
  // The ordered variant keeps "z" before "a". The plain one would sort the keys and give a
  // different text.
  const auto reference = nlohmann::ordered_json::parse(text);
  EXPECT_EQ(json->Write(), reference.dump(4));
  EXPECT_EQ(json->Write(-1), reference.dump());
  EXPECT_EQ(*Json::Parse(json->Write()), *json);
}

TEST(JsonTest, SinglePrecisionNumbersStayShort) {
  Json json;
  json.Set("a", 0.1f);
  json.Set("b", 3.0f);
  // 0.33333334 has just enough digits to give the same float again, though not the same double.
  json.Set("c", 1.0f / 3);
  EXPECT_EQ(json.Write(-1), R"({"a":0.1,"b":3.0,"c":0.33333334})");
  EXPECT_EQ(static_cast<float>(Json::Parse(json.Write())->Find("c")->Number()), 1.0f / 3);
  // JSON has no notation for NaN or infinity.
  EXPECT_THROW(Json(NAN).Write(), std::invalid_argument);
  EXPECT_THROW(Json(HUGE_VAL).Write(), std::invalid_argument);
}

TEST(JsonTest, ValuesKnowTheirLines) {
  const auto json = Json::Parse("{\n  \"a\": 1,\n  // a remark\n  \"b\": [\n    2\n  ,\n 3],\n  \"c\": {\"d\":\n null}, \"e\": 5\n}");
  ASSERT_TRUE(json);
  EXPECT_EQ((*json)["a"].Line(), 2);
  EXPECT_EQ((*json)["b"].Line(), 4);
  EXPECT_EQ((*json)["b"].Items()[0].Line(), 5);
  EXPECT_EQ((*json)["b"].Items()[1].Line(), 7);
  EXPECT_EQ((*json)["c"]["d"].Line(), 9);
  EXPECT_EQ((*json)["e"].Line(), 9);
}

TEST(JsonTest, ParseErrorsSayWhereTheyAre) {
  struct Case { std::string text; const char* place; };
  // The 100,000 open brackets must end in an error about depth instead of exhausting the stack.
  for (const auto& [text, place] : {Case{"{\n\"a\": }", "line 2"}, Case{"", "line 1"}, Case{"{} {}", "line 1"},
                                    Case{"[1e999]", "1e999"}, Case{"{\"a\": \"\xff\"}", "line 1"},
                                    Case{std::string(100000, '['), "500 levels"}}) {
    std::string error;
    EXPECT_FALSE(Json::Parse(text, &error));
    EXPECT_NE(error.find(place), error.npos) << error;
  }
}

TEST(JsonTest, NumbersOutOfRangeGiveTheDefault) {
  // The first number exceeds an int, whose maximum is 2147483647, and the next two exceed a 64-bit
  // long. 2.9 is in range and loses its fraction.
  const auto json = Json::Parse("[3000000000, 1e300, 18446744073709551615, 2.9]");
  ASSERT_TRUE(json);
  EXPECT_EQ(json->Items()[0].Int(-1), -1);
  EXPECT_EQ(json->Items()[1].Long(-1), -1);
  EXPECT_EQ(json->Items()[2].Long(-1), -1);
  EXPECT_EQ(json->Items()[3].Int(-1), 2);
}

}  // namespace
}  // namespace engine
