import { act, defineModel, load } from '@vorund/korvo-util';
import { expApi } from '@vorund/korvo-ws-api';
import type { Receipt } from './records/receipt';

const state = {
  loadingDetail: false,
  loadingReceiptList: false,
  receiptDetail: null as Receipt | null,
  receiptList: [] as Receipt[],
};

export const expReceipt = defineModel('expReceipt', '发票', {
  state,
  effects: {
    detailGet: load(expApi.receiptDetailGet, 'receiptDetail', 'loadingDetail'),
    update: act(expApi.receiptUpdate),
    listGet: load(expApi.receiptListGet, 'receiptList', 'loadingReceiptList', { otherwise: [] }),
  },
});
