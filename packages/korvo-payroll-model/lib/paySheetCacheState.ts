import type { Id, Json } from '@vorund/korvo-util';
import type { CacheSnapshot, Column, GridRow } from './records/paySheet';

export const paySheetCacheState = {
  paySheetPeriod: {} as Json,
  paySheet: {} as Json,
  pcDisplayStyle: [] as Column[],
  serverDisplayStyle: [] as Column[],
  payRows: [] as GridRow[],
  enoIds: [] as (Id | undefined)[],
  editPayRow: {} as Partial<GridRow>,
  loadingPaySheetCacheOpen: false,
  loadingPaySheetCacheRefresh: false,
  loadingPaySheetCachePaySheetGet: false,
  loadingPaySheetCacheElementPipeFormulaSet: false,
  loadingPaySheetCacheSave: false,
  loadingPaySheetCacheCalulate: false,
  loadingPaySheetCacheEnosAdd: false,
  loadingPaySheetCacheEmployeeListGet: false,
  selectElement: {},
  /** The sheet that is open for editing, and whether leaving it asks to save it. */
  openData: {} as CacheSnapshot & { isEdited?: boolean },
  headerColumns: [],
  negativeWithNetpayPayRow: [],
  refreshPaySheet: [],
  enoPaySetLoading: false,
  showElementListGetLoading: false,
  payRowsGetLoading: false,
  showElementsAddLoading: false,
  paySheetSetLoading: false,
  showElementsDeleteLoading: false,
  loadElementVarAdd: false,
  loadElementVarSet: false,
  loadShowElementAdd: false,
  commentUpdateLoading: false,
  loadingCalcCErnByNetPay: false,
  isErrorCalulateValue: false,
  isNegativeWithNetpay: false,
  isAllZeroWithGrossEarn: true,
  errMsg: '',
};

export type PaySheetCache = typeof paySheetCacheState;
