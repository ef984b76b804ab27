/*
 * Turns a cast file of "key: value" lines into a Person. ReadFields first gathers the lines by
 * key, then ReadPerson picks out the ones it knows and checks them. Problems are added to the
 * errors while reading goes on, so a Person always comes back and is only fit for use if no errors
 * were added.
 */
#include "Person.h"

namespace Corvana::Stories {
namespace {

constexpr const char* kBiography[] = {"tag", "eyeColor", "hairColor", "cupSize", "likes", "dislikes", "description"};
constexpr size_t kMaxTextLength = 160;

using Fields = std::map<std::string, SourceLine>;

Fields ReadFields(const std::filesystem::path& file, Errors& errors) {
  Fields fields;
  // Points into the map, whose elements stay where they are when others are added.
  SourceLine* field = nullptr;
  for (SourceLine& line : ReadSource(file, errors)) {
    const std::string text = line.text.english;
    const size_t colon = text.find(':');
    if (line.isIndented && field) {
      // An indented line continues the field above: its Spanish once there is some, otherwise its
      // English.
      Translated& value = field->text;
      (value.spanish.empty() ? value.english : value.spanish) += " " + text;
      value.spanish += line.text.spanish;
    } else if (colon == text.npos) {
      errors.push_back(line.where + ": expected \"key: value\"");
    } else {
      line.text.english = Trimmed(text.substr(colon + 1));
      field = &(fields[text.substr(0, colon)] = line);
    }
  }
  return fields;
}

}  // namespace

Person ReadPerson(const std::filesystem::path& file, Errors& errors) {
  Fields fields = ReadFields(file, errors);
  Person person;
  person.where = file.string() + ":1";
  const auto number = [&](const std::string& key) {
    const std::optional<int> value = WholeNumber(fields[key].text.english);
    if (!value) errors.push_back(person.where + ": " + key + " must be a whole number");
    return value.value_or(0);
  };
  const auto addText = [&](const std::string& key) {
    const SourceLine& field = fields[key];
    CheckText(field.text, kMaxTextLength, (field.where.empty() ? person.where : field.where) + ": " + key, errors);
    person.biography[key] = field.text;
  };
  person.id = number("id");
  person.pictures = number("pictures");
  person.speaks = fields["speaks"].text.english;
  // A name is the same in both languages. This has to come before addText, which would otherwise
  // report the Spanish as missing.
  person.name = fields["name"].text.spanish = fields["name"].text.english;
  addText("name");
  for (const char* key : kBiography) addText(key);
  return person;
}

}  // namespace Corvana::Stories
