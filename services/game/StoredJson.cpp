#include <rapidjson/reader.h>

#include <cmath>
#include <map>

#include "services/game/Api.h"

namespace Corvana::Services {
namespace {

// Writes each value as the parser passes it. Numbers stay texts, so that none is rounded.
struct StoredJsonWriter : rapidjson::BaseReaderHandler<rapidjson::UTF8<>, StoredJsonWriter> {
  struct Container {
    bool isObject;
    std::string items = "", key = "";
    std::map<std::pair<size_t, std::string>, std::string> members = {};  // of two with one key the later stays
  };
  std::vector<Container> open{{false}};  // the outermost takes the whole value

  bool Put(std::string text) {
    Container& container = open.back();
    if (container.isObject) {
      container.members[{container.key.size(), container.key}] = std::move(text);
    } else {
      container.items += (container.items.empty() ? "" : ", ") + text;
    }
    return true;
  }
  bool Close() {
    Container done = std::move(open.back());
    open.pop_back();
    for (const auto& [key, text] : done.members) {
      done.items += (done.items.empty() ? "" : ", ") + Data(key.second).ToJson() + ": " + text;
    }
    return Put(done.isObject ? "{" + done.items + "}" : "[" + done.items + "]");
  }

  bool Null() { return Put("null"); }
  bool Bool(bool value) { return Put(value ? "true" : "false"); }
  bool RawNumber(const char* digits, rapidjson::SizeType size, bool) {
    const std::string text(digits, size);
    const double number = text.find_first_of("eE") == text.npos ? NAN : Data::FromJson(text).Number();
    const bool isWholeWithExponent = std::abs(number) < 1e15 && number == std::trunc(number);
    return Put(isWholeWithExponent ? std::to_string(static_cast<int64_t>(number)) : text);
  }
  bool String(const char* letters, rapidjson::SizeType size, bool) {
    const std::string_view text(letters, size);
    return text.find('\0') == text.npos && Put(Data(text).ToJson());
  }
  bool Key(const char* letters, rapidjson::SizeType size, bool) {
    return open.back().key.assign(letters, size).find('\0') == std::string::npos;
  }
  bool StartObject() { return open.push_back({true}), true; }
  bool StartArray() { return open.push_back({false}), true; }
  bool EndObject(rapidjson::SizeType) { return Close(); }
  bool EndArray(rapidjson::SizeType) { return Close(); }
};

}  // namespace

std::string AsStored(const std::string& json) {
  Data::FromJson(json);  // refuses what the game couldn't read again
  StoredJsonWriter writer;
  rapidjson::StringStream stream(json.c_str());
  constexpr unsigned kFlags = rapidjson::kParseIterativeFlag | rapidjson::kParseNumbersAsStringsFlag;
  if (rapidjson::Reader().Parse<kFlags>(stream, writer).IsError())
    throw HttpError(500, "Error writing storage objects.");
  return writer.open[0].items;
}

}  // namespace Corvana::Services
