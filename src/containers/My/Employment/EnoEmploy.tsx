import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import type { EnoInstance } from '@vorund/korvo-hr-model/lib/records/eno';
import { HeaderTextButton } from '../../../components/HeaderButtons';
import { isSameId } from '../../../helpers/idString';
import { readRecordSoFar } from '../../../helpers/read';
import type { ScreenProps } from '../../../navigation/routes';
import type { Field } from '../../../shared/records/FieldRows';
import { RecordPage } from '../../../shared/records/RecordPage';
import { RecordView } from '../../../shared/records/RecordView';

const OF_INTEREST = '6';

const number = (title: string, key: keyof EnoInstance, unit: string): Field<EnoInstance> => ({
  title,
  value: (terms) => (terms[key] == null ? '' : `${terms[key]}${unit}`),
});

const fieldsOf = ({ employTypeId }: EnoInstance): Field<EnoInstance>[] => [
  { title: '入职日期', value: 'employDate', as: 'date' },
  { title: '雇佣类型', value: 'employTypeName' },
  { title: '首次就业类型', value: 'firstEmploymentTypeName' },
  { title: '非全日制', value: 'nonFullTime', as: 'flag' },
  number('合同期限', 'contractMonthes', '个月'),
  ...(isSameId(employTypeId, OF_INTEREST)
    ? [{ title: '攸关人员类型', value: 'poiTypeName' } satisfies Field<EnoInstance>]
    : []),
  number('合同工资', 'contractSalary', '元/月'),
  number('试用期', 'probationMonthes', '个月'),
  number('试用期工资', 'probationSalary', '元/月'),
];

/** The terms of a person's employment. */
export default function EnoEmploy({ navigation, route }: ScreenProps<'EnoEmploy'>) {
  const { person, context } = route.params;
  return (
    <RecordPage
      load={() => readRecordSoFar(hr.enoInstanceGet({ pid: person?.pid, context }))}
      control={(enoInstance) => (
        <HeaderTextButton
          title="编辑"
          onPress={() => navigation.navigate('EnoEmployEdit', { person, enoInstance })}
        />
      )}
    >
      {(terms) => <RecordView record={terms} groups={[{ fields: fieldsOf(terms) }]} />}
    </RecordPage>
  );
}
