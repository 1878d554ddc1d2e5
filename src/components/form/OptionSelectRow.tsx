import { lazy } from 'react';
import type { FormRowProps } from './FormRow';
import { WheelRow } from './WheelRow';

const Picker = lazy(async () => ({ default: (await import('./wheels')).Picker }));

type OptionValue = string | number;

export interface Option {
  label: string;
  value: OptionValue;
  /** What a second column offers beside this one. */
  children?: Option[];
}

interface Props extends FormRowProps {
  options: Option[];
  /** What an option stands for; with two columns, both. */
  value?: OptionValue | OptionValue[] | null;
  placeholder?: string;
  disabled?: boolean;
  disabledText?: string;
  // biome-ignore lint/suspicious/noExplicitAny: the options decide the type
  onChange?(value: any): void;
}

/** One of a few fixed values. */
export function OptionSelectRow({ options, value, onChange, ...row }: Props) {
  const chosen = [value ?? []].flat();
  return (
    <WheelRow {...row} value={labelOf(options, chosen)}>
      {(wheel) => (
        <Picker
          {...wheel}
          data={options}
          cols={options.some(({ children }) => children) ? 2 : 1}
          defaultValue={chosen}
          onChange={(values) => onChange?.(values.length > 1 ? values : values[0])}
        />
      )}
    </WheelRow>
  );
}

function labelOf(options: Option[], [first, ...rest]: OptionValue[]): string | undefined {
  const option = options.find(({ value }) => value === first);
  const further = option?.children && labelOf(option.children, rest);
  return further ? `${option?.label}/${further}` : option?.label;
}
