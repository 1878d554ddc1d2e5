import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import type { Org } from '@vorund/korvo-hr-model/lib/records/org';
import { checkBy } from '../../../helpers/checkBy';
import { codeValidator, nameValidator } from '../../../helpers/validators';
import { type DatedKind, readVersions } from '../Dated/datedKind';
import { datedScreens } from '../Dated/datedScreens';

export const unitKind: DatedKind<Org> = {
  nameOf: () => '部门',
  read: (orgId) => readVersions(hr.orgDetail({ orgId }), hr.orgHistory({ orgId })),
  fieldsOf: () => [
    { title: '部门名称', value: 'name' },
    { title: '部门代码', value: 'code' },
    { title: '部门简称', value: 'nameShort' },
  ],
  pastTitle: '停用的',
  changeBack: (orgId) => hr.orgChangeBack({ orgId }),
  editRoute: 'OrgEdit',
  table: (actionType, known) => [
    {
      row: 'text',
      field: 'name',
      title: '部门名称',
      required: true,
      autoFocus: true,
      check: checkBy(nameValidator, { max: 30, known: known.name }),
    },
    // A new unit needs a name alone.
    actionType !== 'ADD' && {
      row: 'text',
      field: 'code',
      title: '部门代码',
      required: true,
      check: checkBy(codeValidator, { max: 6, known: known.code }),
    },
    actionType !== 'ADD' && {
      row: 'text',
      field: 'nameShort',
      title: '部门简称',
      required: true,
      check: checkBy(nameValidator, { max: 3, known: known.nameShort }),
    },
  ],
  send: {
    ADD: (orgNode) => hr.orgAdd({ orgNode }),
    EDIT: (values, { id, orgId, dateFrom }) => hr.orgUpdate({ orgBasic: { id, orgId, ...values, dateFrom } }),
    CHANGE: (values, { id, orgId }) => hr.orgChange({ orgBasic: { id, orgId, ...values } }),
  },
  remove: { title: '彻底删除该部门', action: ({ orgId }) => hr.orgDelete({ orgId }) },
};

export const units = datedScreens(unitKind, 'orgId');
