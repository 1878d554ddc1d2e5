/** Every colour, type size and distance of the client. Text reaches a contrast of 4.5 to 1 on its ground. */
export const color = {
  /** What can be pressed. */
  blue: '#1664D2',
  blueFaint: '#E8F1FD',
  /** What is wrong or unread, and what takes something away. */
  red: '#CE2A35',
  green: '#117A45',
  orange: '#A85400',
  text: '#1F2329',
  label: '#5F6673',
  placeholder: '#666E7A',
  /** Pictures that only fill an empty place. */
  faint: '#B8BFCA',
  line: '#E6E8EC',
  ground: '#F2F4F7',
  surface: '#FFFFFF',
  shade: 'rgba(0, 0, 0, 0.45)',
} as const;

/** A phone's browser magnifies the page when the text of an input is smaller than 16. */
export const type = { small: 13, body: 16, title: 18, large: 26 } as const;

/** How many times larger the phone may draw letters, whatever is set: in all text, and in bars of a fixed height. */
export const largestLetters = { text: 2, bars: 1.3 } as const;

/** Lines of Chinese characters need more air than a font gives them, and the same with and without Latin ones. */
export const lineHeightOf = (fontSize: number) => Math.round(fontSize * 1.4);

/** Distances come in steps of 4. */
export const space = (steps: number) => steps * 4;

export const radius = 8;

/** Nothing to press is smaller; rows are a little higher. */
export const touch = 44;
export const rowHeight = 48;
/** Of the bar over a screen, or over a picker. */
export const headerHeight = 52;

/** Seven characters and a gap: the values of all forms and documents start in one column. */
export const titleWidth = 120;
