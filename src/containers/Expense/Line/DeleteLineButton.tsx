import { askToDelete } from '../../../components/ask';
import { SaveButton } from '../../../components/form/SaveButton';

interface Props {
  name?: string;
  remove(): unknown;
}

/** Deletes an expense of a report once the person has confirmed it. */
export const DeleteLineButton = ({ name, remove }: Props) => (
  <SaveButton title="删除该费用明细" kind="danger" onPress={() => askToDelete(name, () => void remove())} />
);
