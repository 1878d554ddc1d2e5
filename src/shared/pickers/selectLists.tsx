import { listPickers } from './listPickers';
import { type ListPicker, SelectList } from './SelectList';

interface Choosing<Row> {
  value?: Row | null;
  onSelect(row: Row): void;
}

/** The list of a picker alone, for screens that have a header of their own. */
const bodyOf =
  <Params, Row>(picker: ListPicker<Params, Row>) =>
  (props: Params & Choosing<Row>) => (
    <SelectList picker={picker} params={props} value={props.value} onSelect={props.onSelect} />
  );

export const DicSelectList = bodyOf(listPickers.DicSelectModal);
export const CodeSelectList = bodyOf(listPickers.CodeSelectModal);
