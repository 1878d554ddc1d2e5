import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import type { EnoAssignment } from '@vorund/korvo-hr-model/lib/records/eno';
import type { Id } from '@vorund/korvo-util';
import { askToDelete, offer } from '../../../components/ask';
import { isOn } from '../../../components/form/flags';
import { showHint } from '../../../components/toast';
import { today } from '../../../helpers/dates';
import { isSameId } from '../../../helpers/idString';
import { perform } from '../../../helpers/perform';
import { readList } from '../../../helpers/read';
import type { ScreenProps } from '../../../navigation/routes';
import { chooseAndAdd, type EnoFacet, enoFacets, findSame } from '../../../shared/employment/enoFacets';
import { PastRecords } from '../../../shared/records/PastRecords';
import { RecordCard } from '../../../shared/records/RecordCard';
import { AddButton, MoreButton } from '../../../shared/records/RecordHeader';
import { RecordPage } from '../../../shared/records/RecordPage';
import { isInUse } from '../../../shared/records/versions';
import { fieldsOf, headingOf, pastFieldsOf } from './assignmentFields';

type Props = ScreenProps<`Eno${EnoFacet['word']}`>;

/** One of the things that an employment is assigned to, today and before. The route says which. */
export default function EnoAssignments({ navigation, route }: Props) {
  const { person, eno, context } = route.params;
  const facet = Object.values(enoFacets).find(({ word }) => route.name === `Eno${word}`) ?? enoFacets.org;
  const { word, primary, shares, busy, key, sentAs = key } = facet;

  function add(assignments: EnoAssignment[]) {
    if (word === 'Org' || word === 'ReportTo') void chooseAndAdd(facet, eno?.id, assignments);
    else navigation.navigate(`Eno${word}Add`, { person, eno, assignments });
  }

  const share = (assignments: EnoAssignment[]) =>
    word !== 'ReportTo' &&
    word !== 'PayMethod' &&
    navigation.navigate(`Eno${word}ProportionsUpdate`, { person, eno, assignments });

  async function replace(row: EnoAssignment, inUse: EnoAssignment[]) {
    const current = row[key] as Id;
    const id = (await facet.choose({ id: current, name: facet.nameOf(row) }))?.id;
    if (id == null || isSameId(id, current)) return;
    if (findSame(facet, inUse, id)) return showHint(facet.sameAdded);
    const action = hr[`eno${word}Change`]({ enoId: eno?.id, recId: row.id, [sentAs]: id });
    await perform({ busy: '正在更换', action });
  }

  function actionsOf(row: EnoAssignment, inUse: EnoAssignment[]) {
    const act = (what: keyof typeof busy) => () =>
      void perform({
        busy: busy[what],
        action: hr[`eno${word}${what}`]({ id: row.id, enoId: eno?.id, effectDate: today() }),
      });
    const remove = {
      text: '删除',
      isDanger: true,
      does: () => askToDelete(facet.nameOf(row), act('Delete')),
    };
    if (isInUse(row)) {
      return [
        isOn(row.isPrimary)
          ? { text: '更换', does: () => void replace(row, inUse) }
          : { text: `置为${primary}`, does: act('PrimarySet') },
        { text: '停用', does: act('Inactive') },
        remove,
      ];
    }
    const refuse = () => {
      showHint(facet.sameActive);
      if (facet.leavesWhenSame) navigation.goBack();
    };
    return [{ text: '启用', does: findSame(facet, inUse, row[key]) ? refuse : act('Active') }, remove];
  }

  return (
    <RecordPage
      load={() => readList(hr[`eno${word}List`]({ enoId: eno?.id, context }))}
      onAdd={() => add([])}
      control={(rows) => {
        const addOne = () => add(rows);
        if (!shares) return <AddButton what={facet.title} onPress={addOne} />;
        const shareOut = () => void share(rows.filter(isInUse));
        return (
          <MoreButton
            onPress={() =>
              offer({ text: '添加', does: addOne }, rows.some(isInUse) && { text: shares, does: shareOut })
            }
          />
        );
      }}
    >
      {(rows) => {
        const inUse = rows.filter(isInUse);
        return (
          <>
            {inUse.map((row) => (
              <RecordCard
                key={row.id}
                record={row}
                heading={headingOf(facet, row)}
                isPrimary={isOn(row.isPrimary)}
                fields={fieldsOf(facet)}
                actions={actionsOf(row, inUse)}
              />
            ))}
            <PastRecords
              title="停用的"
              records={rows}
              fields={pastFieldsOf(facet)}
              headingOf={(row) => headingOf(facet, row)}
              actionsOf={(row) => actionsOf(row, inUse)}
            />
          </>
        );
      }}
    </RecordPage>
  );
}
