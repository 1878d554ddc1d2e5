import { act, defineModel, load } from '@vorund/korvo-util';
import { expApi } from '@vorund/korvo-ws-api';
import type { Receipt } from './records/receipt';

export const expReceipt = defineModel('expReceipt', '发票', {
  state: {
    receiptDetail: null as Receipt | null,
    receiptList: [] as Receipt[],
  },
  effects: {
    detailGet: load(expApi.receiptDetailGet, 'receiptDetail', { flag: 'loadingDetail' }),
    update: act(expApi.receiptUpdate),
    listGet: load(expApi.receiptListGet, 'receiptList', { otherwise: [] }),
  },
});
