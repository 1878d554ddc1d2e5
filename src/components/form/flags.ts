/** The services write yes as a number, a text or a truth value. */
export type Flag = string | number | boolean | null | undefined;

export const isOn = (value: Flag) => value === '1' || value === 1 || value === true;

/** As forms hold it, also where a record doesn't say. */
export const flagOf = (value: Flag): 0 | 1 => (isOn(value) ? 1 : 0);
