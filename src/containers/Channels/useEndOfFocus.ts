import { useNavigation } from '@react-navigation/native';
import { basicModelActions as basic } from '@vorund/korvo-basic-model/lib/actions';
import { useEffect } from 'react';
import { dispatch } from '../../helpers/store';

/**
 * Once its screen is left, a conversation's new messages count as unread again. Told when the leaving begins, since the
 * next conversation may open before the screen has slid away.
 */
export function useEndOfFocus() {
  const navigation = useNavigation();
  useEffect(
    () => navigation.addListener('beforeRemove', () => dispatch(basic.imUpdateState({ focusChat: null }))),
    [navigation],
  );
}
