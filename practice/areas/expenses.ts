import type { expApi } from '@vorund/korvo-ws-api';
import { play } from '../play';
import { expenseTypes } from '../world/expenseTypes';
import { applications } from './applications';
import { receipts } from './receipts';
import { reportDraft } from './reportDraft';
import { reports } from './reports';

export const expenses = {
  ...play<typeof expApi>({
    expenseSetupExpTypeListGet: () => expenseTypes,
  }),
  ...applications,
  ...receipts,
  ...reportDraft,
  ...reports,
};
