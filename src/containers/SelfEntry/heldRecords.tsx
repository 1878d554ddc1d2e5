import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { FormFieldRow } from '../../components/form/FormFieldRow';
import type { FormTable } from '../../components/form/formTable';
import { RecordForm } from '../../components/form/RecordForm';
import { useRecordForm } from '../../components/form/useRecordForm';
import { HeaderIconButton, HeaderTextButton } from '../../components/HeaderButtons';
import { IconAdd } from '../../components/icons';
import { EmptyList } from '../../components/list/EmptyList';
import { Divider, ListFooter } from '../../components/Spacers';
import { TextButton } from '../../components/TextButton';
import { color, space } from '../../components/theme';
import { navigation } from '../../navigation/navigation';
import type { HeldList, HeldRecord } from '../../navigation/params/selfEntry';
import type { RouteName } from '../../navigation/routes';
import { useHeader } from '../../navigation/useHeader';

interface Kind<T extends object> {
  editRoute: RouteName;
  /** What one of them is called. */
  what: string;
  table(values: T): FormTable<T>;
  /** What a new one begins with. */
  initial: T;
  /** How one is shown in the list. */
  rows(record: T): [title: string, value: string | null | undefined][];
}

interface Opened<P> {
  route: { params: P };
}

/** The two screens of a list that another screen holds until it is saved. Each change is handed back at once. */
export const heldRecords = <T extends object>(kind: Kind<T>) => ({
  list: (props: Opened<HeldList<T>>) => <List kind={kind} {...props.route.params} />,
  edit: (props: Opened<HeldRecord<T>>) => <Edit kind={kind} {...props.route.params} />,
});

function List<T extends object>({ kind, records, onChange }: { kind: Kind<T> } & HeldList<T>) {
  const [list, setList] = useState(records);
  const keep = (changed: T[]) => {
    setList(changed);
    onChange(changed);
  };
  const edit = (record: T | undefined, onDone: HeldRecord<T>['onDone']) =>
    navigation.navigate(...([kind.editRoute, { record, onDone }] as never));
  const add = () => edit(undefined, (added) => keep([added, ...list]));
  useHeader({ right: <HeaderIconButton icon={<IconAdd width={22} />} label="添加" onPress={add} /> });

  if (!list.length) return <EmptyList onAdd={add} />;
  return (
    <ScrollView>
      {list.map((record, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: new ones have no id yet
        <View key={place}>
          <Divider />
          {kind.rows(record).map(([title, value]) => (
            <FormFieldRow key={title} title={title} value={value ?? ''} />
          ))}
          <View style={styles.actions}>
            <TextButton title="编辑" onPress={() => edit(record, (one) => keep(list.with(place, one)))} />
            <TextButton
              title="删除"
              textStyle={{ color: color.red }}
              onPress={() => keep(list.toSpliced(place, 1))}
            />
          </View>
        </View>
      ))}
      <ListFooter />
    </ScrollView>
  );
}

function Edit<T extends object>({ kind, record, onDone }: { kind: Kind<T> } & HeldRecord<T>) {
  const form = useRecordForm({ ...kind.initial, ...record }, kind.table);
  function save() {
    const values = form.validate();
    if (!values) return;
    navigation.goBack();
    onDone({ ...record, ...values });
  }
  const right = <HeaderTextButton title="保存" onPress={save} />;
  useHeader({ title: `${record ? '编辑' : '添加'}${kind.what}`, right });
  return <RecordForm form={form} />;
}

const styles = StyleSheet.create({
  actions: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    gap: space(6),
    paddingHorizontal: space(4),
    backgroundColor: color.surface,
  },
});
