import type { PropertyCell, PropertyColumn } from '@vorund/korvo-exp-model/lib/records/property';
import type { expApi } from '@vorund/korvo-ws-api';
import { play } from '../play';
import { nameIn } from '../world/company';
import { expenseTypes } from '../world/expenseTypes';
import { applications } from './applications';
import { receipts } from './receipts';
import { reportDraft } from './reportDraft';
import { reports } from './reports';

export const expenses = {
  ...play<typeof expApi>({
    expenseSetupExpTypeListGet: () => expenseTypes,
    expenseSetupPropertyColsGet: (): PropertyColumn[] => [
      { colId: 'org', nameConcept: '部门', datatypeName: 'org', enable: 1, reporterOptionId: '2' },
    ],
    /** Whoever has named no department spends for their own. */
    expenseSetupPropertyFormulaCalculate: ({ property }, { company, me }): PropertyCell[] =>
      property.map((cell: PropertyCell) =>
        cell.colId === 'org' && !cell.value
          ? { ...cell, value: me.orgId, valueName: nameIn(company.orgs, me.orgId) }
          : cell,
      ),
  }),
  ...applications,
  ...receipts,
  ...reportDraft,
  ...reports,
};
