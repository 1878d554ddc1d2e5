import { CommonActions } from '@react-navigation/native';
import { navigation } from '../../navigation/navigation';

/** Shows the reports that are being written, right behind the tabs: what led there is done. */
export const showDrafts = () =>
  navigation.dispatch((state) => {
    const drafts = { name: 'SelfExp', params: { switchToKey: 'draft', switchToDraftList: true } };
    return CommonActions.reset({ ...state, index: 1, routes: [state.routes[0], drafts] } as never);
  });
