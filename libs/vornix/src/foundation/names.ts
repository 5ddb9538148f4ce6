interface PersonName {
  title?: string;
  first: string;
  middle?: string;
  last: string;
  nick?: string;
  suffix?: string;
}

const titles = /^(mr|mrs|ms|mx|miss|dr|prof|rev|sir|madam|hon|fr)\.?$/i;
const suffixes = /^(jr|sr|ii|iii|iv|esq|md|phd)\.?$/i;
const nickname = /\s*(?:"([^"]+)"|\(([^)]+)\)|“([^”]+)”)\s*/;

/** Splits a full name into its parts. A missing last name becomes a space. */
export function extractFromFullName(fullName: string | null | undefined): PersonName {
  const text = (fullName ?? "").trim();
  const nick = nickname.exec(text)?.slice(1).find(Boolean);
  const [front, ...others] = text.replace(nickname, " ").split(",").map(toWords);
  const behindComma = others.flat();
  const suffix = takeSuffix(behindComma) ?? takeSuffix(front);

  // In "Smith, John Q", the last name is before the comma.
  const isLastFirst = behindComma.length > 0;
  const given = isLastFirst ? behindComma : front;
  const title = given.length > 1 && titles.test(given[0]) ? given.shift() : undefined;
  const last = isLastFirst ? front.join(" ") : given.length > 1 ? given.pop() : undefined;
  const [first = "", ...middle] = given;

  const write = capitalizer(text);
  return {
    ...(title && { title: write(title) }),
    first: write(first || last || ""),
    ...(middle.length > 0 && { middle: write(middle.join(" ")) }),
    last: first && last ? write(last) : " ",
    ...(nick && { nick: write(nick) }),
    ...(suffix && { suffix }),
  };
}

const toWords = (text: string): string[] => text.split(/\s+/).filter(Boolean);

const takeSuffix = (words: string[]): string | undefined =>
  words.length > 0 && suffixes.test(words[words.length - 1]) ? words.pop() : undefined;

/** Capitalises the initials of names that are all capitals or all small letters. Keeps others. */
function capitalizer(text: string): (name: string) => string {
  if (text !== text.toUpperCase() && text !== text.toLowerCase()) return (name) => name;
  return (name) =>
    name.toLowerCase().replace(/(^|[\s'-])(\p{L})/gu, (initial) => initial.toUpperCase());
}

/** Removes characters such as "%" and "<". */
export const removeSpecialCharactersFormName = (text: string): string =>
  text.replace(/[%&@#$^*+=/\\|{}[\]()'";:<>?]/g, "");
