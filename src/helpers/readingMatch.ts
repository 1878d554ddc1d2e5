import { polyphonic } from 'pinyin-pro';

/** The ways to read one character (单 is DAN, SHAN or CHAN), and their first letters. */
interface Readings {
  ways: string[];
  initials: string;
}

interface Entry<T> {
  row: T;
  name: string;
  readings: Readings[];
}

/** A keyboard shows parts of a reading while it is typed, as "xiao wen" or "xiao'wen". */
const joined = (text: string) => text.replace(/[\s'’]/g, '').toUpperCase();

/**
 * Finds rows by a part of their name, by initials (zs for 张三) or by the beginning of the full reading (zhangs).
 * Readings are looked up once, so that a letter typed costs little over any number of rows:
 *
 *     const find = useMemo(() => readingMatch(people, ({ fullname }) => fullname), [people]);
 *     find('zs')
 */
export function readingMatch<T>(rows: T[], nameOf: (row: T) => string | undefined): (text: string) => T[] {
  const entries: Entry<T>[] = [];
  const byInitial = new Map<string, Entry<T>[]>();

  /** Gives whether there is more to do. */
  function prepare(until = Infinity) {
    while (entries.length < rows.length && performance.now() < until) {
      const row = rows[entries.length];
      const name = joined(nameOf(row) ?? '');
      const entry = { row, name, readings: [...name].map(readingsOf) };
      entries.push(entry);
      addByInitial(byInitial, entry);
    }
    return entries.length < rows.length;
  }
  void inSlices(prepare);

  return (text) => {
    const typed = joined(text);
    if (typed === '') return rows;
    prepare();
    // A character that begins no reading, as a Chinese one, can only stand in the names themselves.
    const candidates = byInitial.get(typed[0]);
    const found = candidates
      ? candidates.filter((entry) => matches(entry, typed))
      : entries.filter(({ name }) => name.includes(typed));
    return found.map(({ row }) => row);
  };
}

/** Thousands of names at once would hold a slow phone up, just when its keyboard opens. */
async function inSlices(work: (until: number) => boolean) {
  do await new Promise((goOn) => setTimeout(goOn));
  while (work(performance.now() + 10));
}

function addByInitial<T>(groups: Map<string, Entry<T>[]>, entry: Entry<T>) {
  for (const { initials } of entry.readings) {
    for (const letter of initials) {
      const group = groups.get(letter);
      if (!group) groups.set(letter, [entry]);
      else if (group[group.length - 1] !== entry) group.push(entry);
    }
  }
}

const matches = ({ name, readings }: Entry<unknown>, typed: string) =>
  name.includes(typed) || hasInitials(readings, typed) || readsAs(readings, typed);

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

const known = new Map<string, Readings>();

/** Names share their characters, so each is looked up once. */
function readingsOf(character: string): Readings {
  let found = known.get(character);
  if (!found) {
    // ü is typed as v. The library's `pinyin` would prepare for whole sentences first, which holds a phone up.
    const [readings] = polyphonic(character, { type: 'array', toneType: 'none', v: true });
    const ways = readings.map((reading) => reading.toUpperCase());
    found = { ways, initials: ways.map((way) => way[0]).join('') };
    known.set(character, found);
  }
  return found;
}
