import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Boundary } from '../components/Boundary';
import { Button } from '../components/Button';
import { Coverable } from '../components/busy';
import { EmptyList } from '../components/list/EmptyList';
import { AwaitedGuard } from '../navigation/awaitHere';

/** Stands round every screen: neither a fault of its own nor the work that it waits for reaches beyond it. */
export const ScreenFrame = ({ children }: { children: ReactNode }) => (
  <Coverable>
    <Boundary instead={(retry) => <Broken retry={retry} />}>{children}</Boundary>
    <AwaitedGuard />
  </Coverable>
);

function Broken({ retry }: { retry(): void }) {
  const navigation = useNavigation();
  return (
    <SafeAreaView style={{ flex: 1, alignItems: 'center' }}>
      <EmptyList text="这个页面未能显示" onRetry={retry}>
        {navigation.canGoBack() && <Button title="返回" kind="plain" onPress={() => navigation.goBack()} />}
      </EmptyList>
    </SafeAreaView>
  );
}
