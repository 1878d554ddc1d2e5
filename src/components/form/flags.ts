/** The services write yes as a number, a text or a truth value. */
export type Flag = string | number | boolean | null | undefined;

export const isOn = (value: Flag) => value === '1' || value === 1 || value === true;
