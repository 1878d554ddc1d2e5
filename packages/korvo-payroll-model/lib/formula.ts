/** `[奖金]=a+b;` has the key `奖金`, the left side `[奖金]` and the right side `a+b`. */
interface FormulaEntry {
  key: string;
  left: string;
  /** Absent without an equals sign. */
  right?: string;
}

export function parseFormula(text: unknown): FormulaEntry[] {
  if (typeof text !== 'string') return [];
  return text
    .trim()
    .split(';')
    .filter(Boolean)
    .map((piece) => {
      // An expression may compare: only the first equals sign assigns.
      const [start, ...rest] = piece.split('=');
      const left = start.trim();
      const isBracketed = left.startsWith('[') && left.endsWith(']');
      return {
        key: isBracketed ? left.replace('[', '').replace(']', '') : left,
        left,
        right: rest.length ? rest.join('=').trimEnd() : undefined,
      };
    });
}

/**
 * The column that a key names, with or without its element in front. Columns have points in their names too: where the
 * element is not told, its name is taken to end at the last point that stands in no number ("1.5倍加班费").
 */
const columnIn = (key: string, element?: string) => {
  if (element === undefined) return key.replace(/^.*(\D\.|\.(?=\D))/, '');
  return key.startsWith(`${element}.`) ? key.slice(element.length + 1) : key;
};

/**
 * Puts the entries of the addition into the base, each in place of the column's former one. Both are formulas of the
 * columns of one element.
 */
export function mergeFormula(base: unknown, addition: unknown, element?: string) {
  if (typeof addition !== 'string') return base;
  if (typeof base !== 'string') return addition;
  const columnOf = ({ key }: FormulaEntry) => columnIn(key, element);
  const former = parseFormula(base);
  let merged = former;
  for (const entry of parseFormula(addition)) {
    const column = columnOf(entry);
    if (former.some((other) => columnOf(other) === column)) {
      merged = merged.filter((other) => columnOf(other) !== column);
    }
    merged = [...merged, entry];
  }
  return merged
    .filter(({ left, right }) => left && right)
    .map((entry) => `[${columnOf(entry)}]=${entry.right};`)
    .join('');
}

/**
 * The clause of an element's formula text that computes a variable. With the element's name, keys that name the
 * element count too, and so do keys with blanks around them.
 */
export const clauseOf = (formulaText: string, variable?: string, element?: string) =>
  formulaText.split(';').find((clause) => {
    const [key] = clause.split('=');
    if (element === undefined) return key === `[${variable}]`;
    return [`[${variable}]`, `[${element}.${variable}]`].includes(key.trim());
  });
