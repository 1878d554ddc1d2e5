/** How to allow what was refused, for the person to read. */
export type Refusal = [title: string, message: string];
