import { HeaderIconButton } from '../../../components/HeaderButtons';
import { IconCamera } from '../../../components/icons';
import { useHeader } from '../../../navigation/useHeader';
import { photographReceipt } from '../photographReceipt';
import { showDrafts } from '../showDrafts';
import { OwnReceipts } from './OwnReceipts';

/** The employee's receipts alone. */
export default function SelfExpReceipts() {
  const photograph = () => photographReceipt({ onDone: (told) => void (told === 'draft' && showDrafts()) });
  useHeader({ right: <HeaderIconButton icon={<IconCamera />} label="拍发票" onPress={photograph} /> });
  return <OwnReceipts photograph={photograph} onDraft={showDrafts} />;
}
