import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import type { EnoBasic } from '@vorund/korvo-hr-model/lib/records/eno';
import { HeaderTextButton } from '../../../components/HeaderButtons';
import { MenuRow } from '../../../components/list/MenuRow';
import { Divider } from '../../../components/Spacers';
import { readRecordSoFar } from '../../../helpers/read';
import type { ScreenProps } from '../../../navigation/routes';
import { generalFields } from '../../../shared/employment/generalFields';
import { RecordPage } from '../../../shared/records/RecordPage';
import { type FieldGroup, RecordView } from '../../../shared/records/RecordView';

const GROUPS: FieldGroup<EnoBasic>[] = [
  { fields: [...generalFields, { title: '启用日期', value: 'dateFrom', as: 'date' }] },
];

/** How a person works, and whether. */
export default function EnoGeneral({ navigation, route }: ScreenProps<'EnoGeneral'>) {
  const { person, eno, context } = route.params;
  return (
    <RecordPage
      load={() => readRecordSoFar(hr.enoBasic({ enoId: eno?.id, context }))}
      control={(enoBasic) => (
        <HeaderTextButton
          title="编辑"
          onPress={() => navigation.navigate('EnoGeneralEdit', { person, eno, enoBasic, context })}
        />
      )}
    >
      {(basic) => (
        <>
          <RecordView record={basic} groups={GROUPS} />
          {context !== 'self' && (
            <>
              <Divider />
              <MenuRow
                title="变更与历史"
                onPress={() => navigation.navigate('EnoGeneralHistory', { person, eno })}
              />
            </>
          )}
        </>
      )}
    </RecordPage>
  );
}
