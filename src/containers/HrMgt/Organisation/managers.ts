import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import type { OrgManager } from '@vorund/korvo-hr-model/lib/records/org';
import { type ChosenRow, membersOf } from '../../../components/form/choices';
import { companyOptionsGet } from '../../../helpers/companyOptions';
import { today } from '../../../helpers/dates';
import { readList, readRecord } from '../../../helpers/read';
import { getState } from '../../../helpers/store';
import { fromPositions } from '../../../navigation/fromPositions';
import { pick } from '../../../navigation/pick';
import type { DatedKind } from '../Dated/datedKind';
import { datedScreens } from '../Dated/datedScreens';

/** Whether positions are in charge of units, or persons. */
export const readManagement = () => companyOptionsGet('pos_management_model');

const WORDS = { pos: '负责岗位', person: '负责人' };
const KIND_IN_MODEL: Record<number, OrgManager['objectTypeId']> = { 0: 'person', 1: 'pos' };

const nameOf = ({ objectTypeId }: OrgManager) => WORDS[objectTypeId === 'pos' ? 'pos' : 'person'];

async function pickPerson(value: ChosenRow | null): Promise<ChosenRow> {
  const { pid, fullname } = await pick('EmployeeSelectModal', {
    value: value && { pid: value.id ?? undefined, fullname: value.name ?? undefined },
  });
  return { id: pid ?? null, name: fullname };
}

/** Who is in charge of a unit. */
export const managerKind: DatedKind<OrgManager> = {
  nameOf,
  async read(orgId) {
    const [all, management] = await Promise.all([
      readList(hr.orgManagerHistoryGet({ orgId })),
      readRecord(readManagement()),
    ]);
    return management && all;
  },
  fieldsOf: (manager) => [{ title: nameOf(manager), value: 'objectName' }],
  pastTitle: '以前的',
  changeBack: (orgId) => hr.orgManagerChangeBack({ orgId }),
  editRoute: 'OrgManagerEdit',
  begin(orgId, manager) {
    const model = getState().system.domainOptions.pos_management_model;
    return {
      ...manager,
      orgId,
      // A person cannot stay where the company has gone over to positions, nor the other way round.
      ...(manager?.objectTypeId !== KIND_IN_MODEL[model] && membersOf('object')),
      objectTypeId: KIND_IN_MODEL[model] ?? 'person',
    };
  },
  table: (_, { objectTypeId }) => [
    objectTypeId === 'pos'
      ? { row: 'named', field: 'object', title: '岗位', required: true, pick: fromPositions }
      : { row: 'named', field: 'object', title: '负责人', required: true, pick: pickPerson },
  ],
  send: {
    ADD: (chosen, { orgId, objectTypeId }) =>
      hr.orgManagerUpdate({ manager: { orgId, ...chosen, objectTypeId, dateFrom: today() } }),
    EDIT: (chosen, { id, orgId, objectTypeId, dateFrom }) =>
      hr.orgManagerUpdate({ manager: { id, orgId, ...chosen, objectTypeId, dateFrom } }),
    CHANGE: (chosen, { id, orgId, objectTypeId }) =>
      hr.orgManagerChange({ manager: { id, orgId, ...chosen, objectTypeId } }),
  },
};

export const managers = datedScreens(managerKind, 'orgId');
