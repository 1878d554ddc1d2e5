import { HeaderIconButton } from '../../../components/HeaderButtons';
import { IconCamera } from '../../../components/icons';
import type { ScreenProps } from '../../../navigation/routes';
import { useHeader } from '../../../navigation/useHeader';
import { photographReceipt } from '../photographReceipt';
import { showDrafts } from '../showDrafts';
import { OwnReceipts } from './OwnReceipts';

/** The employee's receipts alone. */
export default function SelfExpReceipts({ navigation }: ScreenProps<'SelfExpReceipts'>) {
  async function photograph() {
    const file = await photographReceipt();
    const onDone = (told: unknown) => told === 'draft' && showDrafts();
    if (file) navigation.navigate('SelfReceiptPhoto', { files: [file], onDone });
  }
  useHeader({ right: <HeaderIconButton icon={<IconCamera />} label="拍发票" onPress={photograph} /> });
  return <OwnReceipts onDraft={showDrafts} />;
}
