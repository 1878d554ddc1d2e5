import { useNavigation } from '@react-navigation/native';
import type { Id } from '@vorund/korvo-util';
import { useState } from 'react';
import { showAlert } from '../../../components/showAlert';

interface Choice {
  id: Id;
  name: string;
}

/** Leaves with the first choice, and shows what it is. */
export function useChoiceToTell(initial?: Choice) {
  const navigation = useNavigation();
  const [value, setValue] = useState(initial);

  function choose(row: Choice) {
    setValue(row);
    navigation.goBack();
    showAlert(JSON.stringify(row));
  }

  return [value, choose] as const;
}
