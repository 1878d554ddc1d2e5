/** One of the values that a chart compares. */
export interface Figure {
  label: string;
  value: number;
  /** The value as people read it. */
  text: string;
  color?: string;
}
