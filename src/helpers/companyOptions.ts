import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import { read } from './read';
import { getState } from './store';

/** Asks what the company has settled, by the names of its options. */
export const companyOptionsGet = (...optionIds: string[]) =>
  hr.systemOptionValueBatchGet({
    optionItemList: optionIds.map((optionId) => ({ type: 'domain', optionId })),
  });

/** What the company has settled. Without an answer what was read before serves. */
export async function readCompanyOptions(...optionIds: string[]) {
  const answer = await read(companyOptionsGet(...optionIds), { isQuiet: true });
  return (answer?.data ?? getState().system).domainOptions;
}
