import { openFrame } from '../frame/frames';
import { Wheel } from './Wheel';
import {
  type DateLimits,
  dateOf,
  dateWheel,
  isoDate,
  type WheelRow,
  type WheelRows,
  type WheelValue,
} from './wheelRows';

/**
 * Opens a wheel from anywhere. The promise never settles when the person closes it without a choice. Taking back what was
 * chosen before gives an empty choice.
 */
const turnWheel = (title: string | undefined, rows: WheelRows, start: WheelValue[], canClear = false) =>
  new Promise<WheelValue[]>((resolve) => {
    const finish = (chosen: WheelValue[]) => {
      close();
      resolve(chosen);
    };
    const close = openFrame({
      kind: 'sheet',
      label: title,
      content: <Wheel {...{ title, rows, start, canClear }} onCancel={() => close()} onDone={finish} />,
    });
  });

interface DateWheel extends DateLimits {
  title?: string;
  value?: string | null;
  /** Where the wheel starts while there is no value; today when absent. */
  start?: string;
  canClear?: boolean;
}

/** A day, as "2026-02-25"; an empty text when it is taken back. */
export async function chooseDate({ title, value, start, canClear, ...limits }: DateWheel) {
  const today = isoDate(new Date()) as string;
  const wheel = dateWheel(isoDate(value), isoDate(start) ?? today, limits);
  return dateOf(await turnWheel(title, wheel.rows, wheel.start, canClear));
}

const upTo = (count: number) =>
  Array.from({ length: count }, (_, place) => String(place).padStart(2, '0')).map((text) => ({
    label: text,
    value: text,
  }));

const HOURS_AND_MINUTES = [upTo(24), upTo(60)];

/** A time of day, as "08:30". */
export const chooseTime = async ({ title, value }: Pick<DateWheel, 'title' | 'value'>) =>
  (await turnWheel(title, ({ length }) => HOURS_AND_MINUTES[length], (value || '09:00').split(':'))).join(
    ':',
  );

export interface Option extends WheelRow {
  /** What a second column offers beside this one. */
  children?: Option[];
}

interface OptionWheel {
  title?: string;
  options: Option[];
  value?: WheelValue | WheelValue[] | null;
}

/** The options on the way to a value; ids count as texts. */
export const optionsOf = (options: Option[] = [], [first, ...rest]: WheelValue[]): Option[] => {
  const option = options.find(({ value }) => String(value) === String(first));
  return option ? [option, ...optionsOf(option.children, rest)] : [];
};

/** One of a few fixed values; of options on two levels, both. */
export const chooseOption = ({ title, options, value }: OptionWheel) =>
  turnWheel(
    title,
    (before) => (before.length ? optionsOf(options, before)[before.length - 1].children : options),
    [value ?? []].flat(),
  );
