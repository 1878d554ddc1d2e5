import type { FormRowProps } from './FormRow';
import { PickerSelectRow } from './PickerSelectRow';
import type { WheelValue } from './wheelRows';
import { chooseOption, type Option, optionsOf } from './wheels';

export type { Option };

interface Props extends FormRowProps {
  options: Option[];
  /** What an option stands for; with two columns, both. */
  value?: WheelValue | WheelValue[] | null;
  placeholder?: string;
  disabled?: boolean;
  disabledText?: string;
  // biome-ignore lint/suspicious/noExplicitAny: the options decide the type
  onChange?(value: any): void;
}

/** One of a few fixed values. */
export function OptionSelectRow({ options, value, onChange, ...row }: Props) {
  const labels = optionsOf(options, [value ?? []].flat()).map(({ label }) => label);

  async function choose() {
    const values = await chooseOption({ title: row.title, options, value });
    onChange?.(values.length > 1 ? values : values[0]);
  }

  return <PickerSelectRow {...row} value={labels.filter(Boolean).join('/') || undefined} onPress={choose} />;
}
