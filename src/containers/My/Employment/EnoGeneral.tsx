import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import type { EnoBasic } from '@vorund/korvo-hr-model/lib/records/eno';
import { HeaderTextButton } from '../../../components/HeaderButtons';
import { readRecord } from '../../../helpers/read';
import type { ScreenProps } from '../../../navigation/routes';
import { statusText } from '../../../shared/employment/statusText';
import { RecordPage } from '../../../shared/records/RecordPage';
import { type FieldGroup, RecordView } from '../../../shared/records/RecordView';

const GROUPS: FieldGroup<EnoBasic>[] = [
  {
    fields: [
      { title: '工时类型', value: 'workTimeTypeName' },
      { title: '在职状态', value: ({ statusId }) => statusText(statusId) },
      { title: '工伤等级', value: 'jobInjuryGradeName' },
      { title: '工伤日期', value: 'jobInjuryDate', as: 'date' },
      { title: '启用日期', value: 'dateFrom', as: 'date' },
    ],
  },
];

/** How a person works, and whether. */
export default function EnoGeneral({ navigation, route }: ScreenProps<'EnoGeneral'>) {
  const { person, eno, context } = route.params;
  return (
    <RecordPage
      load={() => readRecord(hr.enoBasic({ enoId: eno?.id, context }))}
      control={(enoBasic) => (
        <HeaderTextButton
          title="编辑"
          onPress={() => navigation.navigate('EnoGeneralEdit', { person, eno, enoBasic, context })}
        />
      )}
    >
      {(basic) => <RecordView record={basic} groups={GROUPS} />}
    </RecordPage>
  );
}
