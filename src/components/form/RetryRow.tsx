import { color } from '../theme';
import { FormFieldRow } from './FormFieldRow';
import type { FormRowProps } from './FormRow';

/** What is wrong with a form that would be sent without the value. */
export const UNREAD = '尚未取得，请稍候或重试';

interface Props extends FormRowProps {
  onPress(): void;
}

/** Stands for a value that could not be read. */
export const RetryRow = (props: Props) => (
  <FormFieldRow
    {...props}
    value="未能读取，点此重试"
    contentStyle={{ color: color.blue }}
    showArrow={false}
  />
);
