import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';

/** Asks what the company has settled, by the names of its options. */
export const companyOptionsGet = (...optionIds: string[]) =>
  hr.systemOptionValueBatchGet({
    optionItemList: optionIds.map((optionId) => ({ type: 'domain', optionId })),
  });
