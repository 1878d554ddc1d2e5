import { ScrollView } from 'react-native';
import { HeadingRow } from '../../components/form/HeadingRow';
import { Divider, ListFooter } from '../../components/Spacers';
import { TextButton } from '../../components/TextButton';
import type { ScreenProps } from '../../navigation/routes';
import { colourFields } from '../../shared/person/identityFields';
import { measurementFields } from '../../shared/person/measurementFields';
import { FieldRows } from '../../shared/records/FieldRows';
import { useHeldParts } from './Held/useHeldParts';

/** A person's colours, which belong to the birth record, and measurements. */
export default function SelfPersonPhysiologyEntry({
  navigation,
  route,
}: ScreenProps<'SelfPersonPhysiologyEntry'>) {
  const { record = {}, onDone } = route.params;
  const [parts, change] = useHeldParts(record, onDone);
  const birth = parts.birth ?? {};
  const physiology = parts.physiology ?? {};

  const editColours = () =>
    navigation.navigate('SelfPersonPhysiologyEntryEdit', {
      actionType: 'Color',
      record: birth,
      onDone: (birth) => change({ birth }),
    });
  const editMeasures = () =>
    navigation.navigate('SelfPersonPhysiologyEntryEdit', {
      actionType: 'BWH',
      record: physiology,
      onDone: (physiology) => change({ physiology }),
    });

  return (
    <ScrollView>
      <Divider />
      <HeadingRow title="先天生理信息">
        <TextButton title="编辑" onPress={editColours} />
      </HeadingRow>
      <FieldRows record={birth} fields={colourFields} />
      <Divider />
      <HeadingRow title="后天生理信息">
        <TextButton title="编辑" onPress={editMeasures} />
      </HeadingRow>
      <FieldRows record={physiology} fields={measurementFields} />
      <ListFooter />
    </ScrollView>
  );
}
