import { readingMatch } from '../../../src/helpers/readingMatch';
import { people } from './company';

const TYPED = ['z', 'zh', 'zha', 'zhang', 'zhangx', 'x', 'xm', '张', '明'];
const ROUNDS = 50;

/** Gives the microseconds that a letter typed into the search costs, and those of a plain filter by the same texts. */
export function typeLetters() {
  const time = (find: (text: string) => unknown) => {
    const begun = performance.now();
    for (let i = 0; i < ROUNDS; i++) for (const text of TYPED) find(text);
    return ((performance.now() - begun) * 1000) / ROUNDS / TYPED.length;
  };
  const find = readingMatch(people, ({ fullname }) => fullname);
  const filter = (text: string) => people.filter(({ fullname }) => fullname.includes(text));
  time(filter);
  time(find);
  return { is: time(find), floor: time(filter) };
}
