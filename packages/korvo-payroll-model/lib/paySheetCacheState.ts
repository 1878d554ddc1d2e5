import type { Id, Json } from '@vorund/korvo-util';
import type { CacheSnapshot, Column, GridRow } from './records/paySheet';

/**
 * Whose pay was changed and is not saved yet: the values that were entered, by name; none for who was added, and nothing for who
 * was removed.
 */
type UnsavedPay = Record<string, Record<string, unknown> | undefined>;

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
  /**
   * The sheet that is open for editing, whether closing it would lose something, and whether it could not be read after its
   * last change.
   */
  openData: {} as CacheSnapshot & { isEdited?: boolean; isOutdated?: boolean; unsaved?: UnsavedPay },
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
