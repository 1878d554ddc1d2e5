const { compare } = new Intl.Collator('zh-Hans-CN');

/** The letters that Chinese names begin with, and what a dictionary has first under each. */
const LETTERS = 'ABCDEFGHJKLMNOPQRSTWXYZ';
const FIRST_CHARACTERS = [...'阿八嚓哒妸发旮哈讥咔垃妈拏噢妑七呥仨他穵夕丫帀'];

/** As surnames these are read otherwise than the dictionary sorts them. */
const SURNAMES = { 曾: 'Z', 查: 'Z', 翟: 'Z', 单: 'S', 解: 'X', 仇: 'Q', 覃: 'Q', 区: 'O', 乐: 'Y' };

const known = new Map<string, string>(Object.entries(SURNAMES));

/** The letter of a Chinese character; nothing for any other. Names share their surnames, so each is looked up once. */
export function chineseLetter(character: string): string | undefined {
  if (character < '㐀' || character > '鿿') return;
  let letter = known.get(character);
  if (!letter) {
    const place = FIRST_CHARACTERS.findLastIndex((first) => compare(first, character) <= 0);
    letter = LETTERS[Math.max(0, place)];
    known.set(character, letter);
  }
  return letter;
}

/** The letter that a name is listed under; digits share "#" with who has no name. */
export function sectionLetter(name: string): string {
  const first = name.charAt(0);
  return chineseLetter(first) ?? first.toUpperCase().replace(/^\d?$/, '#');
}
