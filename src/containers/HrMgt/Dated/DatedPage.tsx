import type { Id } from '@vorund/korvo-util';
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { offer } from '../../../components/ask';
import { Divider } from '../../../components/Spacers';
import { TextButton } from '../../../components/TextButton';
import { space } from '../../../components/theme';
import { isAhead } from '../../../helpers/dates';
import { orderBy } from '../../../helpers/records';
import { openRoute } from '../../../navigation/navigation';
import type { DatedEditor } from '../../../navigation/params/organisation';
import { type Field, FieldRows } from '../../../shared/records/FieldRows';
import { offerChanges, onlyEdits } from '../../../shared/records/offerChanges';
import { PastRecords } from '../../../shared/records/PastRecords';
import { MoreButton } from '../../../shared/records/RecordHeader';
import { RecordPage } from '../../../shared/records/RecordPage';
import { dayOf, sortedByToday, type Version } from '../../../shared/records/versions';
import type { DatedKind } from './datedKind';

interface Props<R extends Version> {
  kind: DatedKind<R>;
  /** The record's own, whatever its version. */
  id: Id | undefined;
  /** Shares its screen with others, so that what can be done stands above the record and not in the header. */
  isTab?: boolean;
}

/** A record that is kept by date: what is in force, what was before, and what can be done with it. */
export function DatedPage<R extends Version>({ kind, id, isTab }: Props<R>) {
  const open = (actionType: DatedEditor<R>['actionType'], record?: R) =>
    openRoute(kind.editRoute, { actionType, id, record });
  /** What stands above the others. The first is the one to correct, or to follow. */
  function shownOf(versions: R[]): R[] {
    const { inForce, ahead } = sortedByToday(versions);
    if (kind.begin || inForce.length + ahead.length > 0) return [...inForce, ...ahead];
    return orderBy(versions, 'dateFrom', 'desc').slice(0, 1);
  }
  /** What changes on a day to come is corrected for itself. */
  function edit([current, ...others]: R[]) {
    const ahead = others.filter(({ dateFrom }) => isAhead(dateFrom));
    if (!ahead.length) return open(current ? 'EDIT' : 'ADD', current);
    const offerOf = (one: R) => ({
      text: `${dayOf(one.dateFrom)} 开始的记录`,
      does: () => open('EDIT', one),
    });
    offer(...[current, ...ahead].map(offerOf));
  }
  const menu = (versions: R[], shown = shownOf(versions)) =>
    offerChanges(versions, {
      current: shown[0],
      read: () => kind.read(id),
      edit: () => edit(shown),
      change: () => open('CHANGE', shown[0]),
      changeBack: kind.changeBack(id),
    });

  const fieldsOf = (record: R): Field<R>[] => [
    ...kind.fieldsOf(record),
    { title: '启用日期', value: 'dateFrom', as: 'date' },
    ...(record.dateTo ? [{ title: '停用日期', value: 'dateTo', as: 'date' } as const] : []),
  ];

  return (
    <RecordPage
      load={() => kind.read(id)}
      control={isTab ? undefined : (versions) => <MoreButton onPress={() => menu(versions)} />}
      onAdd={kind.begin && (() => open('ADD'))}
    >
      {(versions) => {
        const shown = shownOf(versions);
        return (
          <>
            {isTab && (
              <View style={styles.bar}>
                {onlyEdits(versions, shown[0]) ? (
                  <TextButton title="编辑" onPress={() => edit(shown)} textStyle={styles.edit} />
                ) : (
                  <MoreButton onPress={() => menu(versions)} />
                )}
              </View>
            )}
            {shown.map((record, place) => (
              <Fragment key={record.id}>
                {(place > 0 || !isTab) && <Divider />}
                <FieldRows record={record} fields={fieldsOf(record)} />
              </Fragment>
            ))}
            <PastRecords title={kind.pastTitle} records={sortedByToday(versions).past} fields={fieldsOf} />
          </>
        );
      }}
    </RecordPage>
  );
}

const styles = StyleSheet.create({
  bar: { alignItems: 'flex-end' },
  edit: { marginHorizontal: space(4) },
});
