import type { PaySheetPeriod } from '@vorund/korvo-payroll-model/lib/records/paySheet';
import { useCallback, useEffect, useState } from 'react';
import { offer } from '../../../components/ask';
import { LoadingView } from '../../../components/LoadingView';
import { EmptyList } from '../../../components/list/EmptyList';
import { listOf } from '../../../helpers/records';
import type { ScreenProps } from '../../../navigation/routes';
import { useHeader } from '../../../navigation/useHeader';
import { useLeave } from '../../../navigation/useLeave';
import { MoreButton } from '../../../shared/records/RecordHeader';
import { useDefaultPaySheet } from '../payOptions';
import { closeSheet, forgetSheet, openSheet, saveSheet, useSheet } from './openSheet';
import { PayRowList } from './PayRowList';
import { isOpen, periodOffers } from './periodActions';
import { useGuide } from './useGuide';

const QUESTION = { title: '是否保存薪酬表？', message: '薪酬表缓存失效后将丢失编辑内容' };

const isWorthNothing = ({ grossEarn, payRows }: PaySheetPeriod) =>
  Number(grossEarn) === 0 ||
  !Array.isArray(payRows) ||
  listOf(payRows).reduce((sum, { payAmount }) => sum + Number(payAmount ?? 0), 0) === 0;

/** Everybody on one pay sheet of one month. The service holds it open for editing until the screen is left. */
export default function PaySheetPeriodDetail({ navigation, route }: ScreenProps<'PaySheetPeriodDetail'>) {
  const { paySheetPeriod: asked, paySheetName, selectedDate } = route.params;
  const sheet = useSheet();
  const [state, setState] = useState<'loading' | 'loaded' | 'failed' | 'gone'>('loading');
  const defaultPaySheetId = useDefaultPaySheet('approval_pay_enable');
  const offerGuide = useGuide();
  const period = (state === 'loaded' && sheet.paySheetPeriod) || asked;
  const isEditable = isOpen(period);
  const isEdited = isEditable && sheet.isEdited;

  const load = useCallback(async () => {
    const isRead = await openSheet(asked.id);
    // What was read before is still there.
    setState((before) => (isRead || before === 'loaded' ? 'loaded' : 'failed'));
    if (isRead) void offerGuide(load);
  }, [asked.id, offerGuide]);
  useEffect(() => void load(), [load]);
  useEffect(() => () => void forgetSheet(), []);

  const save = () => saveSheet(asked.id);

  async function setUp(readOnly: boolean) {
    // Only an open sheet can have anything to save.
    if (!readOnly && !(await save())) return;
    if (!navigation.isFocused()) return;
    navigation.navigate('PaySheetCols', { paySheetPeriod: period, readOnly, onDone: load });
  }

  async function close() {
    if (state === 'loaded') return closeSheet(asked.id);
    // Nobody has to wait for a sheet that is still opening. One that never did, or is no more, cannot be closed.
    if (state === 'loading') void closeSheet(asked.id).then(forgetSheet);
  }

  const leave = useLeave({ question: isEdited ? QUESTION : undefined, save, close });
  useEffect(() => {
    if (state === 'gone') void leave();
  });

  const more = () =>
    offer(
      ...periodOffers({
        ...{ period, selectedDate, defaultPaySheetId, setUp },
        isWorthNothing: isWorthNothing(period),
        // A frozen sheet takes nothing any more.
        prepare: async () => !isEdited || save(),
        onChanged: load,
        onRemoved: () => setState('gone'),
      }),
    );
  useHeader({ title: paySheetName, right: state === 'loaded' ? <MoreButton onPress={more} /> : undefined });

  if (state === 'failed') return <EmptyList text="未能读取" onRetry={load} />;
  if (state !== 'loaded') return <LoadingView loading />;
  return <PayRowList {...{ period: asked, selectedDate, isEditable }} again={load} />;
}
