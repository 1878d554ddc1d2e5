import { FormRow } from '../../components/FormRow';
import { color } from '../../components/theme';

/** Names the rows below it. */
export const HeadingRow = ({ title }: { title: string }) => (
  <FormRow title={title} titleWidth="100%" titleStyle={{ color: color.text }} />
);
