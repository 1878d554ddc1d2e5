import { useState } from 'react';
import { HeaderIconButton } from '../../../components/HeaderButtons';
import { IconCamera } from '../../../components/icons';
import { SegmentedFilter } from '../../../components/list/SegmentedFilter';
import type { ScreenProps } from '../../../navigation/routes';
import { useHeader } from '../../../navigation/useHeader';
import { photographReceipt } from '../photographReceipt';
import { OwnDrafts } from './OwnDrafts';
import { OwnReceipts } from './OwnReceipts';
import { OwnReports } from './OwnReports';

const TABS = [
  { key: 'receipt', title: '发票' },
  { key: 'draft', title: '报销单' },
  { key: 'report', title: '已提交' },
];

/** Where an employee's expenses begin: their receipts, and the reports made of them. */
export default function SelfExp({ navigation, route }: ScreenProps<'SelfExp'>) {
  const { switchToKey, switchToDraftList } = route.params;
  const [tab, setTab] = useState<string>(switchToKey);

  const photograph = () =>
    photographReceipt({
      isAudited: true,
      onDone(told) {
        if (told === 'draft') setTab('draft');
        // Back here before the receipt was kept, the person may have chosen another tab.
        else if (!navigation.isFocused()) setTab('receipt');
      },
    });
  useHeader({ right: <HeaderIconButton icon={<IconCamera />} label="拍发票" onPress={photograph} /> });

  // A tab that is left is read anew when it is shown again.
  return (
    <SegmentedFilter tabs={TABS} activeKey={tab} onChange={setTab}>
      {tab === 'receipt' && (
        <OwnReceipts
          switchToDraftList={switchToDraftList}
          photograph={photograph}
          onDraft={() => setTab('draft')}
        />
      )}
      {tab === 'draft' && <OwnDrafts onSubmitted={() => setTab('report')} />}
      {tab === 'report' && <OwnReports />}
    </SegmentedFilter>
  );
}
