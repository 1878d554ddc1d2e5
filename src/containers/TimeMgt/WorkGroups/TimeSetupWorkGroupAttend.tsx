import { StyleSheet, View } from 'react-native';
import { AppText } from '../../../components/AppText';
import { CheckBox } from '../../../components/form/CheckBox';
import type { FormTable } from '../../../components/form/formTable';
import { RecordForm } from '../../../components/form/RecordForm';
import { SaveButton } from '../../../components/form/SaveButton';
import { useRecordForm } from '../../../components/form/useRecordForm';
import { numbersUpTo } from '../../../components/form/wheelRows';
import { chooseOption } from '../../../components/form/wheels';
import { TextButton } from '../../../components/TextButton';
import { color, rowHeight, space } from '../../../components/theme';
import type { ScreenProps } from '../../../navigation/routes';
import { useFormLeave } from '../../../navigation/useFormLeave';
import { changedTimes, GRACES, type Grace, type Graces, gracesOf } from './grace';

const table = (): FormTable<Graces> =>
  GRACES.map(({ track, before, after }) => ({
    row: 'own',
    field: track,
    title: before,
    draw: ({ value, onChange }) => <GraceLine {...{ before, after, value, onChange }} />,
  }));

/** How late, and how early, does not count. */
export default function TimeSetupWorkGroupAttend({ route }: ScreenProps<'TimeSetupWorkGroupAttend'>) {
  const { value = {}, onDone } = route.params;
  const form = useRecordForm(gracesOf(value), table);
  const { saveAndLeave } = useFormLeave(form, (graces) => {
    if (form.isEdited) onDone?.(changedTimes(value, graces));
    return true;
  });
  return (
    <RecordForm form={form}>
      <SaveButton title="保存" onPress={saveAndLeave} />
    </RecordForm>
  );
}

const MINUTES = numbersUpTo(30);

interface LineProps {
  /** The words around the minutes. */
  before: string;
  after: string;
  value: Grace;
  onChange(grace: Grace): void;
}

function GraceLine({ before, after, value, onChange }: LineProps) {
  async function choose() {
    const [minutes] = await chooseOption({ title: '分钟', options: MINUTES, value: value.minutes });
    // Minutes of what is not forgiven would not be kept.
    onChange({ isOn: true, minutes: Number(minutes) });
  }

  return (
    <View style={styles.row}>
      <CheckBox label={before} checked={value.isOn} onChange={(isOn) => onChange({ ...value, isOn })} />
      <TextButton title={String(value.minutes)} onPress={choose} />
      <AppText style={styles.after}>{after}</AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: rowHeight,
    paddingHorizontal: space(4),
    backgroundColor: color.surface,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: color.line,
  },
  after: { flexShrink: 1, color: color.label },
});
