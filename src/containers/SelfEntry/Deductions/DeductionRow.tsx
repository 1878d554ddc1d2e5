import { MenuRow } from '../../../components/list/MenuRow';
import { Divider } from '../../../components/Spacers';

interface Props {
  title: string;
  detail: string;
  onPress?(): void;
}

/** One of several deductions of a kind. */
export const DeductionRow = ({ title, detail, onPress }: Props) => (
  <>
    <Divider />
    <MenuRow title={title} note={detail} onPress={onPress} />
  </>
);
