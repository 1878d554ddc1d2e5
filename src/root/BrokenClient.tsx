import { SafeAreaView } from 'react-native-safe-area-context';
import { Button } from '../components/Button';
import { EmptyList } from '../components/list/EmptyList';
import { signOut } from '../session/signOut';

/** What is left where not even the screens' frame can be drawn. */
export const BrokenClient = ({ retry }: { retry(): void }) => (
  <SafeAreaView style={{ flex: 1, alignItems: 'center' }}>
    <EmptyList text="出了点问题" onRetry={retry}>
      <Button title="退出登录" kind="danger" onPress={() => void signOut().then(retry)} />
    </EmptyList>
  </SafeAreaView>
);
