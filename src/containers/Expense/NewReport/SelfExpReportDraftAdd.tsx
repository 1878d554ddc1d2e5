import { expModelActions as exp } from '@vorund/korvo-exp-model/lib/actions';
import type { Receipt } from '@vorund/korvo-exp-model/lib/records/receipt';
import type { Id } from '@vorund/korvo-util';
import { useId, useRef, useState } from 'react';
import { BottomBar } from '../../../components/BottomBar';
import { Button } from '../../../components/Button';
import { RecordForm } from '../../../components/form/RecordForm';
import { useRecordForm } from '../../../components/form/useRecordForm';
import { Loaded } from '../../../components/list/Loaded';
import { OpensForms } from '../../../components/list/OpensForms';
import { TapCover } from '../../../components/TapCover';
import { sumOf, yuan } from '../../../helpers/money';
import { perform } from '../../../helpers/perform';
import { useUser } from '../../../helpers/session';
import type { ScreenProps } from '../../../navigation/routes';
import { useLeave } from '../../../navigation/useLeave';
import { completeScheduleLines } from '../../../shared/travel/scheduleLines';
import { ADD, audit } from '../audit';
import { photographReceipt } from '../photographReceipt';
import { readUnreported } from '../Receipt/ownReceipts';
import { ReceiptChoice } from '../Receipt/ReceiptChoice';
import { useReceiptChoice } from '../Receipt/useReceiptChoice';
import { showDrafts } from '../showDrafts';
import { newestDraft } from './newestDraft';
import { type NewReportFields, newReportRows, purposeOf } from './newReportRows';
import { Review } from './Review';
import { type Step, stepsOf } from './steps';

type Props = ScreenProps<'SelfExpReportDraftAdd'>;

/** Without room of its own, a button is as wide as one in `OpensForms`. */
const half = { flex: 1, paddingHorizontal: 0 };

/** Makes a report of receipts, step by step. */
export default function SelfExpReportDraftAdd(props: Props) {
  async function load() {
    const receipts = await readUnreported();
    return receipts && { receipts };
  }
  return <Loaded load={load}>{({ receipts }) => <NewReport {...props} receipts={receipts} />}</Loaded>;
}

function NewReport({ navigation, route, receipts }: Props & { receipts: Receipt[] }) {
  const { selectedIds, switchToDraftList, onDone } = route.params ?? {};
  const { session } = useUser();
  const screen = useId();
  const isMade = useRef(false);
  const choice = useReceiptChoice(receipts, selectedIds);
  const amount = sumOf(choice.chosen.map(({ head }) => head?.amount));
  const total = yuan(amount);

  const [step, setStep] = useState<Step>(receipts.length > 0 ? 'receipts' : 'review');
  const [initial] = useState<NewReportFields>(() => ({
    trip: 'noSchedule',
    travellers: 'self',
    attendeeList: [],
    scheduleLines: [{ id: 1 }],
    payee: {
      pid: session?.pid,
      fullname: session?.fullname,
      primaryEnoId: session?.enoId,
    } as NewReportFields['payee'],
  }));
  const form = useRecordForm<NewReportFields>(
    initial,
    (fields) => (step === 'receipts' || step === 'review' ? [] : newReportRows(step, fields, total, session)),
    { isQuiet: true },
  );
  const { trip, travellers, attendeeList = [], scheduleLines = [], payee } = form.values;
  const hasTrip = trip === 'hasSchedule';

  const steps = stepsOf({ hasReceipts: receipts.length > 0, hasTrip });
  const place = steps.indexOf(step);
  const previous = steps[place - 1];

  /** Goes back step by step, so that a slip costs nothing. */
  const { leave } = useLeave({
    async close() {
      if (isMade.current || !previous) return;
      setStep(previous);
      return false;
    },
  });

  function goOn() {
    if (step === 'receipts' || step === 'review' || form.validate()) setStep(steps[place + 1]);
  }

  function photograph() {
    const selectedIds = choice.chosenIds;
    return photographReceipt({
      isAudited: true,
      context: 'draft-add',
      selectedIds,
      // Some of the others may have been taken out while this one was being kept.
      onDone: (ids) => choice.add((ids as Id[]).slice(selectedIds.length)),
    });
  }

  async function save() {
    if (!form.validate()) return;
    const purpose = purposeOf(form.values);
    const schedule = {
      head: { purpose },
      attendees: travellers === 'self' ? [] : attendeeList.map(({ pid }) => ({ attendeeId: pid })),
      lines: completeScheduleLines(scheduleLines, session?.company),
    };
    const made = await perform(
      {
        action: exp.myExpReportAdd({
          report: { purpose, grossAmount: amount, reimbursement: amount, payeeEnoId: payee?.primaryEnoId },
          receiptIdList: choice.chosenIds,
          schedule: hasTrip ? schedule : null,
        }),
        audit: audit(ADD, '增加报销单'),
        busy: '正在保存...',
        done: '已保存',
        arrived: newestDraft,
      },
      screen,
    );
    if (!made) return;
    isMade.current = true;
    // Another screen may be in sight by now, with something half entered.
    if (!navigation.isFocused()) return;
    if (switchToDraftList) return showDrafts();
    await leave();
    onDone?.();
  }

  const isLast = step === 'report';
  const buttons = (
    <BottomBar>
      {previous && <Button title="上一步" kind="plain" style={half} onPress={() => setStep(previous)} />}
      {step === 'review' && <Button title="+ 拍发票" kind="plain" style={half} onPress={photograph} />}
      <OpensForms style={half}>
        <Button
          title={isLast ? '保存' : '下一步'}
          disabled={step === 'review' && choice.chosen.length === 0}
          onPress={isLast ? save : goOn}
        />
      </OpensForms>
    </BottomBar>
  );

  return (
    <>
      {step === 'receipts' && <ReceiptChoice receipts={receipts} choice={choice} />}
      {step === 'review' && <Review receipts={choice.chosen} total={total} onRemove={choice.toggle} />}
      {step === 'receipts' || step === 'review' ? (
        buttons
      ) : (
        <RecordForm key={step} form={form} footer={buttons} />
      )}
      {/* The second of two taps on "下一步" would pass the next question unread. */}
      <TapCover top={step} />
    </>
  );
}
