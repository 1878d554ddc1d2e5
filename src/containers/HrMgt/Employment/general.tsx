import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import type { EnoBasic } from '@vorund/korvo-hr-model/lib/records/eno';
import { idsAlone } from '../../../components/form/choices';
import { readList } from '../../../helpers/read';
import type { ScreenProps } from '../../../navigation/routes';
import { generalFields } from '../../../shared/employment/generalFields';
import { DatedPage } from '../Dated/DatedPage';
import type { DatedKind } from '../Dated/datedKind';
import { datedScreens } from '../Dated/datedScreens';
import { generalRows, withStatus } from './generalRows';

const sent = (values: EnoBasic, { id, enoId, pid, name, payOrgId }: EnoBasic) => ({
  enoBasic: { id, enoId, pid, name, payOrgId, ...idsAlone(values) },
});

const generalKind: DatedKind<EnoBasic> = {
  nameOf: () => '通用信息',
  read: (enoId) => readList(hr.enoBasicList({ enoId })),
  fieldsOf: () => generalFields,
  pastTitle: '以前的',
  changeBack: (enoId) => hr.enoBasicChangeCancel({ enoId }),
  editRoute: 'EnoGeneralHistoryEdit',
  begin: (enoId, basic) => ({ ...withStatus(basic), enoId }),
  table: generalRows,
  send: {
    ADD: (values, basic) => hr.enoBasicChange(sent(values, basic)),
    EDIT: (values, basic) => hr.enoBasicUpdate(sent(values, basic)),
    CHANGE: (values, basic) => hr.enoBasicChange(sent(values, basic)),
  },
};

/** How a person works, and whether, today and before. */
export const history = ({ route }: ScreenProps<'EnoGeneralHistory'>) => (
  <DatedPage kind={generalKind} id={route.params.eno?.id} />
);

export const { edit } = datedScreens(generalKind);
