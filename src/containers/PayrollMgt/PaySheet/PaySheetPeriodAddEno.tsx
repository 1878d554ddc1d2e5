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
import { useReadings } from '../../../helpers/useReadings';
import type { ScreenProps } from '../../../navigation/routes';
import { useHeader } from '../../../navigation/useHeader';
import { CANDIDATE_HEIGHT, CandidateRow } from './CandidateRow';
import { cacheAudit, changeSheet } from './openSheet';

const nameOf = ({ fullname }: Employee) => fullname;

/** Puts people on the open sheet who are not there yet. */
export default function PaySheetPeriodAddEno({ navigation, route }: ScreenProps<'PaySheetPeriodAddEno'>) {
  const { payRows, paySheetPeriod } = route.params;
  const [enoIds, setEnoIds] = useState<Id[]>([]);

  async function add() {
    if (enoIds.length === 0) return showHint('尚未选择员工');
    const isAdded = await changeSheet(paySheetPeriod.id, {
      action: payroll.paySheetCacheEnosAdd({ paySheetPeriodId: paySheetPeriod.id, enoIds }),
      audit: cacheAudit(2, '添加薪酬人员', `薪酬表 添加薪酬人员enoIds:${enoIds.join(',')}`),
      busy: '正在添入',
    });
    if (isAdded) navigation.goBack();
  }
  useHeader({ right: <HeaderTextButton title="添入" isMain onPress={add} /> });

  async function load() {
    const present = new Set(payRows.map(({ enoId }) => idString(enoId)));
    const employees = await readList(hr.employeeList(), { kept: ({ employee }) => employee.employeeList });
    return employees?.filter(
      ({ primaryEnoId }) => primaryEnoId != null && !present.has(idString(primaryEnoId)),
    );
  }

  const toggle = useCallback(
    (id: Id) =>
      setEnoIds((chosen) => (chosen.includes(id) ? chosen.filter((one) => one !== id) : [...chosen, id])),
    [],
  );
  return <Loaded load={load}>{(people) => <Candidates {...{ people, enoIds, toggle }} />}</Loaded>;
}

interface Props {
  people: Employee[];
  enoIds: Id[];
  toggle(enoId: Id): void;
}

function Candidates({ people, enoIds, toggle }: Props) {
  const [text, setText] = useState('');
  const [match, loadReadings] = useReadings();
  const find = useMemo(() => match(people, nameOf), [match, people]);
  return (
    <>
      <SearchField value={text} onChange={setText} onFocus={loadReadings} />
      <LongList
        data={find(text)}
        extraData={enoIds}
        keyExtractor={({ primaryEnoId }) => String(primaryEnoId)}
        keyboardShouldPersistTaps="handled"
        getItemLayout={(_, index) => ({
          ...{ index, length: CANDIDATE_HEIGHT, offset: index * CANDIDATE_HEIGHT },
        })}
        renderItem={({ item }) => (
          <CandidateRow
            employee={item}
            isChosen={enoIds.includes(item.primaryEnoId as Id)}
            onPress={toggle}
          />
        )}
        ListEmptyComponent={EmptyList}
        ListFooterComponent={ListFooter}
      />
    </>
  );
}
