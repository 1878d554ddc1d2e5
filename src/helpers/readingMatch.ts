import { pinyin } from 'pinyin-pro';

/** The ways to read one character (单 is DAN, SHAN or CHAN), and their first letters. */
interface Readings {
  ways: string[];
  initials: string;
}

/** A keyboard shows parts of a reading while it is typed, as "xiao wen" or "xiao'wen". */
const joined = (text: string) => text.replace(/[\s'’]/g, '').toUpperCase();

/**
 * Finds rows by a part of their name, by initials (zs for 张三) or by the beginning of the full reading (zhangs).
 *
 *     const find = useMemo(() => readingMatch(people, ({ fullname }) => fullname), [people]);
 *     find('zs')
 */
export function readingMatch<T>(rows: T[], nameOf: (row: T) => string | undefined): (text: string) => T[] {
  const names = rows.map((row) => joined(nameOf(row) ?? ''));
  void lookUp(names);
  return (text) => {
    const typed = joined(text);
    return typed === '' ? rows : rows.filter((_, place) => matches(names[place], typed));
  };
}

/** Before a letter is typed, and in slices: thousands of names would hold a slow phone up for half a second. */
async function lookUp(names: string[]) {
  let pause = 0;
  for (const name of names) {
    if (performance.now() >= pause) {
      await new Promise((goOn) => setTimeout(goOn));
      pause = performance.now() + 10;
    }
    for (const character of name) readingsOf(character);
  }
}

function matches(name: string, typed: string) {
  if (name.includes(typed)) return true;
  for (const character of name) {
    // Most names have none that begins so, and need no closer look.
    if (!readingsOf(character).initials.includes(typed[0])) continue;
    const readings = Array.from(name, readingsOf);
    return hasInitials(readings, typed) || readsAs(readings, typed);
  }
  return false;
}

function hasInitials(readings: Readings[], typed: string) {
  for (let start = 0; start + typed.length <= readings.length; start++) {
    let length = 0;
    while (length < typed.length && readings[start + length].initials.includes(typed[length])) length++;
    if (length === typed.length) return true;
  }
  return false;
}

/** Whether the characters from `place` on can be read as a text that begins with what was typed. */
const readsAs = (readings: Readings[], typed: string, place = 0): boolean =>
  place < readings.length &&
  readings[place].ways.some(
    (way) =>
      way.startsWith(typed) ||
      (typed.startsWith(way) && readsAs(readings, typed.slice(way.length), place + 1)),
  );

/** Names share their characters, so each is looked up once. */
function perCharacter<R>(read: (character: string) => R) {
  const known = new Map<string, R>();
  return (character: string): R => {
    let result = known.get(character);
    if (result === undefined) {
      result = read(character);
      known.set(character, result);
    }
    return result;
  };
}

/** ü is typed as v. */
const readingsOf = perCharacter((character): Readings => {
  const readings = pinyin(character, { type: 'array', toneType: 'none', multiple: true, v: true });
  const ways = readings.map((reading) => reading.toUpperCase());
  return { ways, initials: ways.map((way) => way[0]).join('') };
});
