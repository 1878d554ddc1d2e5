import type { PayRow } from '@vorund/korvo-payroll-model/lib/records/paySheet';
import { useCallback, useEffect, useRef, useState } from 'react';
import { offer } from '../../../components/ask';
import { LoadingView } from '../../../components/LoadingView';
import { EmptyList } from '../../../components/list/EmptyList';
import { sumOf } from '../../../helpers/money';
import { listOf } from '../../../helpers/records';
import type { ScreenProps } from '../../../navigation/routes';
import { useHeader } from '../../../navigation/useHeader';
import { useLeave } from '../../../navigation/useLeave';
import { MoreButton } from '../../../shared/records/RecordHeader';
import { useDefaultPaySheet } from '../useDefaultPaySheet';
import { closeSheet, closeUnlessEdited, isWorkedOn, openSheet, saveAndCloseSheet } from './openSheet';
import { type Arrangement, PayRowList } from './PayRowList';
import { totalOf } from './payRows';
import { isOpen, periodOffers } from './periodActions';
import { isShown, showSheet, useSheet } from './shownSheet';
import { useGuide } from './useGuide';
import { useSetUp } from './useSetUp';

const QUESTION = { title: '是否保存薪酬表？', message: '薪酬表缓存失效后将丢失编辑内容' };
const CLOSING = { title: '正在退出薪酬表', message: '现在返回，保存和关闭会继续，完成前请不要退出登录' };

/** Added up here: the sheet's own sums are older when single rows have been read since. */
const isWorthNothing = (rows: PayRow[]) =>
  sumOf(rows.map((row) => totalOf(row, 'gross_earn'))) === 0 ||
  sumOf(rows.map(({ payAmount }) => payAmount)) === 0;

/** Everybody on one pay sheet of one month. The service holds it open for editing until the screen is left. */
export default function PaySheetPeriodDetail({ route }: ScreenProps<'PaySheetPeriodDetail'>) {
  const { paySheetPeriod: asked, paySheetName, selectedDate } = route.params;
  const sheet = useSheet();
  const [state, setState] = useState<'loading' | 'loaded' | 'failed' | 'gone'>('loading');
  // The list goes each time that the whole sheet is read anew.
  const [arrangement, arrange] = useState<Arrangement>({ order: 'pno', typed: '' });
  const defaultPaySheetId = useDefaultPaySheet('approval_pay_enable');
  const offerGuide = useGuide();
  const hasTriedToClose = useRef(false);
  const isToBeSaved = useRef(false);
  const period = (state === 'loaded' && sheet.paySheetPeriod) || asked;
  const isEditable = isOpen(period);
  const isEdited = isEditable && sheet.isEdited;

  const load = useCallback(async () => {
    const isRead = await openSheet(asked.id);
    // After a failure, what was read before is still shown.
    setState((before) => (isRead || before === 'loaded' ? 'loaded' : 'failed'));
    if (isRead) void offerGuide(load);
  }, [asked.id, offerGuide]);
  function begin() {
    setState('loading');
    void load();
  }
  useEffect(() => showSheet(asked.id), [asked.id]);
  useEffect(() => void load(), [load]);

  const setUp = useSetUp(period, begin);

  async function close() {
    if (isToBeSaved.current) {
      isToBeSaved.current = false;
      return saveAndCloseSheet(asked.id);
    }
    // A sheet that is still opening or being worked on closes later.
    if (state === 'loading' || isWorkedOn(asked.id)) return void closeUnlessEdited(asked.id);
    // One that never opened, or has been removed, cannot be closed.
    if (state !== 'loaded') return;
    const closeNow = isEditable && !isEdited ? closeUnlessEdited : closeSheet;
    if (await closeNow(asked.id)) return;
    // The first failure keeps the person here, the second does not: the service keeps the changes.
    const isSecondTry = hasTriedToClose.current;
    hasTriedToClose.current = true;
    return isSecondTry;
  }

  const { leave } = useLeave({
    question: () => (isEdited && !isWorkedOn(asked.id) ? QUESTION : undefined),
    // Saved together with closing, which goes on when the person does not wait for it.
    save: async () => {
      isToBeSaved.current = true;
      return true;
    },
    close,
    closing: CLOSING,
  });
  useEffect(() => {
    if (state === 'gone') void leave();
  });

  const more = () =>
    offer(
      ...periodOffers({
        period,
        selectedDate,
        defaultPaySheetId,
        setUp,
        isWorthNothing: isWorthNothing(listOf(sheet.payRows)),
        // What is shown, and offered, was true before.
        onChanged: () => isShown(asked.id) && begin(),
        onRemoved: () => setState('gone'),
      }),
    );
  useHeader({ title: paySheetName, right: state === 'loaded' ? <MoreButton onPress={more} /> : undefined });

  if (state === 'failed' || (state === 'loaded' && !sheet.paySheetPeriod))
    return <EmptyList text="未能读取" onRetry={begin} />;
  if (state !== 'loaded') return <LoadingView loading />;
  return (
    <PayRowList
      {...{ period: asked, selectedDate, isEditable, arrangement }}
      onArrange={arrange}
      again={load}
    />
  );
}
