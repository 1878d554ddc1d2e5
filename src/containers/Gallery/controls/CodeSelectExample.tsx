import { CodeSelectList } from '../../../shared/pickers/selectLists';
import { useChoiceToTell } from './useChoiceToTell';

export default function CodeSelectExample() {
  const [value, choose] = useChoiceToTell();
  return <CodeSelectList tableName="code_tm_type" value={value} onSelect={choose} />;
}
