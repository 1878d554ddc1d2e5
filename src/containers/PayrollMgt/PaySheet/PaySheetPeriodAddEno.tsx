import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import type { Employee } from '@vorund/korvo-hr-model/lib/records/employee';
import { payrollModelActions as payroll } from '@vorund/korvo-payroll-model/lib/actions';
import type { Id } from '@vorund/korvo-util';
import { useCallback, useMemo, useState } from 'react';
import { HeaderTextButton } from '../../../components/HeaderButtons';
import { EmptyList } from '../../../components/list/EmptyList';
import { Loaded } from '../../../components/list/Loaded';
import { LongList } from '../../../components/list/LongList';
import { SearchField } from '../../../components/list/SearchField';
import { ListFooter } from '../../../components/Spacers';
import { showHint } from '../../../components/toast';
import { idString } from '../../../helpers/idString';
import { readList } from '../../../helpers/read';
import { listOf } from '../../../helpers/records';
import { useReadings } from '../../../helpers/useReadings';
import type { ScreenProps } from '../../../navigation/routes';
import { useHeader } from '../../../navigation/useHeader';
import { useLeave } from '../../../navigation/useLeave';
import { cacheAudit } from '../audit';
import { CANDIDATE_HEIGHT, CandidateRow } from './CandidateRow';
import { changeSheet } from './changeSheet';
import { inTurn } from './openSheet';
import { useSheet } from './shownSheet';

const nameOf = ({ fullname }: Employee) => fullname;

/** Adds employees to the open sheet. */
export default function PaySheetPeriodAddEno({ route }: ScreenProps<'PaySheetPeriodAddEno'>) {
  const { id } = route.params.paySheetPeriod;
  const { payRows } = useSheet();
  const present = useMemo(() => new Set(listOf(payRows).map(({ enoId }) => idString(enoId))), [payRows]);
  const [chosen, setChosen] = useState<Id[]>([]);
  const { leave } = useLeave({});

  async function add() {
    // They may have been added though the answer was lost.
    const enoIds = chosen.filter((enoId) => !present.has(idString(enoId)));
    if (enoIds.length === 0) return showHint('尚未选择员工');
    const isAdded = await changeSheet(id, {
      action: payroll.paySheetCacheEnosAdd({ paySheetPeriodId: id, enoIds }),
      audit: cacheAudit(2, '添加薪酬人员', `薪酬表 添加薪酬人员enoIds:${enoIds.join(',')}`),
      busy: '正在添入',
      enoIds,
    });
    if (isAdded) await leave();
  }
  useHeader({ right: <HeaderTextButton title="添入" isMain onPress={add} /> });

  async function load() {
    // A change that is still on its way may add some of those who would be offered.
    await inTurn(id, async () => {});
    return readList(hr.employeeList(), { kept: ({ employee }) => employee.employeeList });
  }

  const toggle = useCallback(
    (enoId: Id) =>
      setChosen((before) =>
        before.includes(enoId) ? before.filter((one) => one !== enoId) : [...before, enoId],
      ),
    [],
  );
  return <Loaded load={load}>{(people) => <Candidates {...{ people, present, chosen, toggle }} />}</Loaded>;
}

interface Props {
  people: Employee[];
  /** The ids of those on the sheet. */
  present: Set<unknown>;
  chosen: Id[];
  toggle(enoId: Id): void;
}

function Candidates({ people, present, chosen, toggle }: Props) {
  const [text, setText] = useState('');
  const [match, loadReadings] = useReadings();
  const find = useMemo(() => {
    const missing = people.filter(
      ({ primaryEnoId }) => primaryEnoId != null && !present.has(idString(primaryEnoId)),
    );
    return match(missing, nameOf);
  }, [match, people, present]);
  return (
    <>
      <SearchField value={text} onChange={setText} onFocus={loadReadings} />
      <LongList
        key={text}
        data={find(text)}
        extraData={chosen}
        keyExtractor={({ primaryEnoId }) => String(primaryEnoId)}
        getItemLayout={(_, index) => ({ index, length: CANDIDATE_HEIGHT, offset: index * CANDIDATE_HEIGHT })}
        renderItem={({ item }) => (
          <CandidateRow
            employee={item}
            isChosen={chosen.includes(item.primaryEnoId as Id)}
            onPress={toggle}
          />
        )}
        ListEmptyComponent={EmptyList}
        ListFooterComponent={ListFooter}
      />
    </>
  );
}
