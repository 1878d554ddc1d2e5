import type { Option } from '../../../components/form/OptionSelectRow';

/** How a chosen option reads. Services may send its number as a text. */
export const labelOf = (options: Option[], value: unknown) =>
  options.find((option) => String(option.value) === String(value))?.label;
