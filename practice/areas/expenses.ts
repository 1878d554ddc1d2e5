import type { PropertyCell, PropertyColumn } from '@vorund/korvo-exp-model/lib/records/property';
import type { expApi } from '@vorund/korvo-ws-api';
import { play } from '../play';
import { expenseTypes } from '../world/expenseTypes';
import { inAnotherOrder } from '../world/inAnotherOrder';
import { UNIT_COLUMN, unitOf } from '../world/reports';
import { applications } from './applications';
import { loans } from './loans';
import { receipts } from './receipts';
import { reportAudits } from './reportAudits';
import { reportDraft } from './reportDraft';
import { reports } from './reports';

const column = (colId: string, nameConcept: string, more: Partial<PropertyColumn>): PropertyColumn => ({
  colId,
  nameConcept,
  enable: 1,
  reporterOptionId: '2',
  approverOptionId: '2',
  auditorOptionId: '2',
  ...more,
});

const COLUMNS = [
  column(UNIT_COLUMN, '部门', { datatypeName: 'org' }),
  column('200404', '成本中心', {
    tableName: 'code_cost_center',
    reporterOptionId: '0',
    auditorOptionId: '3',
  }),
  column('200406', '项目', { tableName: 'code_project' }),
];

export const expenses = {
  ...play<typeof expApi>({
    expenseSetupExpTypeListGet: () => expenseTypes,
    expenseSetupPropertyColsGet: () => COLUMNS,
    expenseSetupPropertyFormulaCalculate: ({ property }, { company, me }): PropertyCell[] =>
      inAnotherOrder(company, COLUMNS).map(({ colId }) => {
        const cell = property.find((one: PropertyCell) => one.colId === colId) ?? { colId };
        return colId === UNIT_COLUMN && !cell.value ? unitOf(company, me) : cell;
      }),
  }),
  ...applications,
  ...loans,
  ...receipts,
  ...reportDraft,
  ...reports,
  ...reportAudits,
};
