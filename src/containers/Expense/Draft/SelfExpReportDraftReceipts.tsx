import type { Receipt } from '@vorund/korvo-exp-model/lib/records/receipt';
import { offer } from '../../../components/ask';
import { BottomBar } from '../../../components/BottomBar';
import { Button } from '../../../components/Button';
import { Loaded } from '../../../components/list/Loaded';
import { LongList } from '../../../components/list/LongList';
import { OpensForms } from '../../../components/list/OpensForms';
import { SwipeRow } from '../../../components/list/SwipeRow';
import { showFailure } from '../../../components/toast';
import type { ScreenProps } from '../../../navigation/routes';
import { photographReceipt } from '../photographReceipt';
import { receiptTitle } from '../Receipt/ownReceipts';
import { ReceiptChoice } from '../Receipt/ReceiptChoice';
import { ReceiptRow } from '../Receipt/ReceiptRow';
import { useReceiptChoice } from '../Receipt/useReceiptChoice';
import { putReceipts, readCandidates, readDraftReceipts, takeOut } from './draftReceipts';

type Props = ScreenProps<'SelfExpReportDraftReceipts'>;

const half = { flex: 1 };

/** The receipts of the open draft, and where further ones are chosen for it. */
export default function SelfExpReportDraftReceipts({ navigation, route }: Props) {
  if (route.params?.isChoosing) {
    return (
      <Loaded load={readCandidates}>
        {(candidates) => <Choosing candidates={candidates} onDone={navigation.goBack} />}
      </Loaded>
    );
  }

  const openReport = () =>
    navigation.getState().routes.find(({ name }) => name === 'SelfExpReportDraftModify')?.key;

  function photograph() {
    const report = openReport();
    return photographReceipt({
      context: 'draft',
      onDone(told) {
        if (told === 'draft') return;
        // Another report may have been opened while this receipt was being kept.
        if (openReport() === report) void putReceipts(told);
        else showFailure('发票已添加，但未放入报销单');
      },
    });
  }

  return (
    <>
      <Loaded load={readDraftReceipts}>
        {(receipts, again) => (
          <LongList
            data={receipts}
            again={again}
            keyExtractor={({ head }) => String(head?.uid)}
            renderItem={({ item }) => {
              const drop = { text: '删除', isDanger: true, does: () => void takeOut(item.head?.uid) };
              return (
                <SwipeRow actions={[drop]}>
                  <OpensForms>
                    <ReceiptRow
                      receipt={item}
                      title={receiptTitle({ lines: item.lines })}
                      summary={item.head?.abstractDatabase}
                      onPress={() =>
                        navigation.navigate('SelfExpReportDraftReceiptEdit', { draftReceipt: item })
                      }
                      onLongPress={() => offer(drop)}
                    />
                  </OpensForms>
                </SwipeRow>
              );
            }}
          />
        )}
      </Loaded>
      <BottomBar>
        <Button
          title="选入发票"
          kind="plain"
          style={half}
          onPress={() => navigation.push('SelfExpReportDraftReceipts', { isChoosing: true })}
        />
        <Button title="+ 拍发票" style={half} onPress={photograph} />
      </BottomBar>
    </>
  );
}

function Choosing({ candidates, onDone }: { candidates: Receipt[]; onDone(): void }) {
  const choice = useReceiptChoice(candidates);
  const { chosenIds } = choice;

  async function save() {
    if (chosenIds.length === 0 || (await putReceipts(chosenIds))) onDone();
  }

  return (
    <>
      <ReceiptChoice receipts={candidates} choice={choice} />
      <BottomBar>
        <Button title="保存" style={half} onPress={save} />
      </BottomBar>
    </>
  );
}
