import { timeModelActions as time } from '@vorund/korvo-time-model/lib/actions';
import { HeaderTextButton } from '../../../components/HeaderButtons';
import { isSameId } from '../../../helpers/idString';
import { readList } from '../../../helpers/read';
import type { ScreenProps } from '../../../navigation/routes';
import { useHeader } from '../../../navigation/useHeader';
import { ChoiceList } from './ChoiceList';

const TITLE = '节假日历';
/** Owns the calendars that all companies share. */
const EVERYBODY = '1';

/** The holidays that a work group has. */
export default function TimeSetupWorkGroupCalendar({
  navigation,
  route,
}: ScreenProps<'TimeSetupWorkGroupCalendar'>) {
  const { value, onDone } = route.params;
  const edit = () => navigation.navigate('UseOnPC', { title: TITLE });
  useHeader({ right: <HeaderTextButton title="编辑" onPress={edit} /> });

  async function readCalendars() {
    const calendars = await readList(time.timeCalendarListGet(), {
      kept: ({ timeCalendar }) => timeCalendar.timeCalendarList,
    });
    return calendars?.map(({ id, name, cid }) => ({
      id,
      title: name,
      editOnPC: id && !isSameId(cid, EVERYBODY) ? TITLE : undefined,
      choice: { id, name },
    }));
  }

  return <ChoiceList load={readCalendars} chosenId={value?.id} onDone={onDone} />;
}
