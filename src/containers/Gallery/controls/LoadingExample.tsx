import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { AppText } from '../../../components/AppText';
import { LoadingView } from '../../../components/LoadingView';

export default function LoadingExample() {
  const [isLoading, setLoading] = useState(true);

  useEffect(() => {
    const timer = setTimeout(() => setLoading(false), 3000);
    return () => clearTimeout(timer);
  }, []);

  return (
    <LoadingView loading={isLoading}>
      <View style={{ flex: 1, alignItems: 'center', justifyContent: 'center' }}>
        <AppText>Content</AppText>
      </View>
    </LoadingView>
  );
}
