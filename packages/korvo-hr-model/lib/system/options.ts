/*
 * Reads and writes single settings, and reads a batch of them together with the default pay sheet.
 * The simple effects pair one operation with a `store` action for a reducer of the system model.
 * The two written out with `own` need several requests in order: the batch collects its answers
 * locally and puts them at the end, while setting a domain option saves first and then looks up
 * the pay sheet it may name.
 */
import { act, type Json, type Operation, own, SUCCESS, succeeded } from '@vorund/korvo-util';
import { basicApi, payrollApi } from '@vorund/korvo-ws-api';

type Values = Record<string, Json>;

/** The domain option that names a pay sheet, which is loaded along with it. */
const DEFAULT_PAY_SHEET = 'default_pay_sheet_id';

/**
 * Doubles as the list of known types: a batch item of another type, such as 'user', is skipped
 * without a request.
 */
const READS: Record<string, Operation> = {
  sys: basicApi.sysOptionValueGet,
  domain: basicApi.sysDomainOptionValueGet,
};

/** Settings by their id: the system's own, and those of the company's domain. */
export const options = {
  state: {
    domainOptions: {} as Values,
    sysOptions: {} as Values,
    defaultPaySheet: null as Json,
  },
  effects: {
    optionValueBatchGet: own(
      'sessionId optionItemList',
      async ({ payload: { sessionId, optionItemList }, put, call, settle }) => {
        // Nothing reaches the store until each read has succeeded, so a refusal halfway leaves the
        // stored options as they were.
        const values: Record<string, Values> = { sys: {}, domain: {} };
        for (const { optionId, type } of optionItemList ?? []) {
          if (!READS[type]) continue;
          const answer = await call(READS[type], { sessionId, optionId });
          if (!succeeded(answer)) return settle(answer);
          // An option that is not set is known too: undefined means that it has not been read.
          values[type][optionId] = answer.data ?? null;
        }

        let defaultPaySheet = null;
        const paySheetObjectId = values.domain[DEFAULT_PAY_SHEET];
        if (paySheetObjectId) {
          const answer = await call(payrollApi.paySheetGet, { sessionId, paySheetObjectId });
          if (!succeeded(answer)) return settle(answer);
          defaultPaySheet = answer.data;
        }

        const data = { domainOptions: values.domain, sysOptions: values.sys, defaultPaySheet };
        put({ type: 'mergeOptions', payload: data });
        // The flag goes down before `settle`, so a success callback already finds the merged
        // options and loadingOptions false.
        put({ type: 'updateState', payload: { loadingOptions: false } });
        settle({ code: SUCCESS, description: null, data });
      },
      { flag: 'loadingOptions' },
    ),
    domainOption: act(basicApi.sysDomainOptionValueGet, {
      store: (value, { optionId }) => ({ type: 'updateDomainOptions', payload: { key: optionId, value } }),
    }),
    domainOptionSet: own(
      'sessionId optionId value',
      async ({ payload: { sessionId, optionId, value }, put, select, call, settle }) => {
        const answer = await call(basicApi.sysDomainOptionValueSet);
        if (!succeeded(answer)) return settle(answer);
        // By now the option is saved, so a refused pay sheet must not turn the whole effect into a
        // failure: the value is stored and the older sheet stays.
        const paySheet =
          optionId === DEFAULT_PAY_SHEET &&
          (await call(payrollApi.paySheetGet, { sessionId, paySheetObjectId: value }, { unchecked: true }));
        // The map is selected here, after the requests, so that options stored in the meantime are
        // not lost.
        put({
          type: 'updateState',
          payload: {
            domainOptions: { ...select(({ system }) => system.domainOptions), [optionId]: value },
            ...(paySheet && succeeded(paySheet) && { defaultPaySheet: paySheet.data }),
          },
        });
        settle(answer);
      },
    ),
    sysOption: act(basicApi.sysOptionValueGet, {
      store: (value, { optionId }) => ({ type: 'updateSysOptions', payload: { key: optionId, value } }),
    }),
    sysOptionSet: act(basicApi.sysOpionValueSet, {
      // Stores the value that was sent; the answer to the write is ignored.
      store: (_, { optionId, value }) => ({ type: 'updateSysOptions', payload: { key: optionId, value } }),
    }),
  },
};
