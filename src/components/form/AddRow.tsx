import { IconAdd } from '../icons';
import { color } from '../theme';
import { FormRow } from './FormRow';

interface Props {
  title?: string;
  onPress(): void;
}

/** Puts in one more of what stands above it. */
export const AddRow = ({ title, onPress }: Props) => (
  <FormRow
    icon={<IconAdd />}
    title={title}
    titleWidth="auto"
    titleStyle={{ color: color.blue }}
    onPress={onPress}
  />
);
