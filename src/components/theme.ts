/** Every colour, type size and distance of the client. Text reaches a contrast of 4.5 to 1 on its ground. */
export const color = {
  /** What can be pressed. */
  blue: '#1A6BDC',
  blueFaint: '#E8F1FD',
  /** What is wrong or unread. */
  red: '#D6303A',
  green: '#14804A',
  orange: '#B25E09',
  text: '#1F2329',
  label: '#5F6673',
  placeholder: '#737B87',
  line: '#E6E8EC',
  ground: '#F5F5F9',
  surface: '#FFFFFF',
  shade: 'rgba(0, 0, 0, 0.45)',
} as const;

export const type = { small: 12, body: 15, title: 18, large: 26 } as const;

/** Distances come in steps of 4. */
export const space = (steps: number) => steps * 4;

export const radius = 8;

/** Nothing to press is smaller; rows are a little higher. */
export const touch = 44;
export const rowHeight = 48;
