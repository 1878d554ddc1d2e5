import type { ScreenProps } from '../../../navigation/routes';
import { ChoiceList, type Offered } from './ChoiceList';
import { OPTIONS, type OptionKind } from './options';

const offersOf = (kind: OptionKind): Offered<number>[] =>
  OPTIONS[kind].map(({ key, ...words }) => ({ id: key, ...words, choice: key }));

/** One of a work group's fixed choices. */
export default function TimeSetupWorkGroupMode({ route }: ScreenProps<'TimeSetupWorkGroupMode'>) {
  const { type = 'WORK', value, onDone } = route.params;
  return <ChoiceList load={async () => offersOf(type)} chosenId={value} onDone={onDone} />;
}
