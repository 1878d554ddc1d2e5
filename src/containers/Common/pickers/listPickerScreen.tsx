import type { Json } from '@vorund/korvo-util';
import { useState } from 'react';
import type { ListPickerParams } from '../../../navigation/params/pickers';
import { listPickers } from '../../../shared/pickers/listPickers';
import { type ListPicker, SelectList } from '../../../shared/pickers/SelectList';
import { ModalHeader } from './ModalHeader';
import { PickerScreen } from './PickerScreen';

interface Opened<Row> {
  title?: string;
  value?: unknown;
  onDone?(choice?: Row | null): void;
}

interface Props<Params> {
  navigation: { goBack(): void };
  route: { params: Params };
}

/** The screen of a picker that is one list: a tap marks a row, and "确定" hands it back. */
export const listPickerScreen = (name: keyof ListPickerParams) => (props: Props<object>) => (
  <ListPickerModal picker={listPickers[name] as ListPicker<object, Json>} {...props} />
);

interface ModalProps<Params, Row> extends Props<Params> {
  picker: ListPicker<Params, Row>;
}

function ListPickerModal<Params extends Opened<Row>, Row>({
  picker,
  navigation,
  route: { params },
}: ModalProps<Params, Row>) {
  const { begin, confirmsNothing = false } = picker;
  const [choice, choose] = useState(() => (begin ? begin(params) : (params.value as Row)));

  function done() {
    navigation.goBack();
    params.onDone?.(choice);
  }

  return (
    <PickerScreen>
      <ModalHeader
        title={params.title || picker.title}
        doneButtonVisible={confirmsNothing || Boolean(choice)}
        onPressClose={navigation.goBack}
        onPressDone={done}
      />
      <SelectList picker={picker} params={params} value={choice} onSelect={choose} />
    </PickerScreen>
  );
}
