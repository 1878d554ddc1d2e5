import { DicSelectList } from '../../../shared/pickers/selectLists';
import { useChoiceToTell } from './useChoiceToTell';

const CHINESE = { id: 'zh', name: '汉语' };

export default function DicSelectExample() {
  const [value, choose] = useChoiceToTell(CHINESE);
  return <DicSelectList tableName="dic_language" value={value} onSelect={choose} />;
}
