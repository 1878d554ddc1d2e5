import { compareChinese } from '../../../helpers/dictionaryOrder';

/** The letters that Chinese names begin with, and what a dictionary has first under each. */
const LETTERS = 'ABCDEFGHJKLMNOPQRSTWXYZ';
const FIRST_CHARACTERS = [...'阿八嚓哒妸发旮哈讥咔垃妈拏噢妑七呥仨他穵夕丫帀'];

/** As surnames these are read otherwise than the dictionary sorts them. */
const SURNAMES = { 曾: 'Z', 查: 'Z', 翟: 'Z', 单: 'S', 解: 'X', 仇: 'Q', 覃: 'Q', 区: 'O', 乐: 'Y' };

const known = new Map<string, string>(Object.entries(SURNAMES));

/** Rare characters stand beyond the first 65,536, where each takes two places of a text. */
const CHINESE = /^[\u3400-\u4dbf\u4e00-\u9fff\uf900-\ufaff\u{20000}-\u{3ffff}]$/u;

export const firstCharacter = ([first = '']: string) => first;

/** The letter of a Chinese character; nothing for any other. Names share their surnames, so each is looked up once. */
export function chineseLetter(character: string): string | undefined {
  let letter = known.get(character);
  if (!letter) {
    if (!CHINESE.test(character)) return;
    const place = FIRST_CHARACTERS.findLastIndex((first) => compareChinese(first, character) <= 0);
    letter = LETTERS[Math.max(0, place)];
    known.set(character, letter);
  }
  return letter;
}

/** The letter that a name is listed under; digits share "#" with who has no name. */
export function sectionLetter(name: string): string {
  const first = firstCharacter(name);
  return chineseLetter(first) ?? first.toUpperCase().replace(/^\d?$/, '#');
}
