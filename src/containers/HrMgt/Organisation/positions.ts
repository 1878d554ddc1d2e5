import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import type { Pos } from '@vorund/korvo-hr-model/lib/records/pos';
import { idsAlone } from '../../../components/form/choices';
import { checkBy } from '../../../helpers/checkBy';
import { codeValidator, nameValidator } from '../../../helpers/validators';
import { fromUnits } from '../../../navigation/fromUnits';
import { type DatedKind, readVersions } from '../Dated/datedKind';
import { datedScreens } from '../Dated/datedScreens';

const positionKind: DatedKind<Pos> = {
  nameOf: () => '岗位',
  read: (posId) => readVersions(hr.posDetail({ posId }), hr.posHistory({ posId })),
  fieldsOf: () => [
    { title: '岗位名称', value: 'name' },
    { title: '岗位代码', value: 'code' },
    { title: '岗位简称', value: 'nameShort' },
    { title: '部门', value: 'orgName' },
  ],
  pastTitle: '停用的',
  changeBack: (posId) => hr.posChangeBack({ posId }),
  editRoute: 'PosEdit',
  table: (_, known) => [
    {
      row: 'text',
      field: 'name',
      title: '岗位名称',
      required: true,
      autoFocus: true,
      check: checkBy(nameValidator, { max: 10, known: known.name }),
    },
    {
      row: 'text',
      field: 'code',
      title: '岗位代码',
      required: true,
      check: checkBy(codeValidator, { max: 6, known: known.code }),
    },
    {
      row: 'text',
      field: 'nameShort',
      title: '岗位简称',
      required: true,
      check: checkBy(nameValidator, { max: 3, known: known.nameShort }),
    },
    { row: 'named', field: 'org', title: '部门', required: true, pick: fromUnits },
  ],
  send: {
    ADD: (values) => hr.posAdd({ posBasic: idsAlone(values) }),
    EDIT: (values, { id, posId }) => hr.posUpdate({ posBasic: { id, posId, ...idsAlone(values) } }),
    CHANGE: (values, { id, posId }) => hr.posChange({ posBasic: { id, posId, ...idsAlone(values) } }),
  },
  remove: { title: '删除', action: ({ posId }) => hr.posDelete({ posId }) },
};

export const positions = datedScreens(positionKind, 'posId');
