import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadingView } from '../LoadingView';

interface Props {
  url: string;
  /** A browser does not tell where a page of another site leads. */
  onNavigate?(url: string): void;
}

/** A page of the web that fills the screen. */
export function WebView({ url }: Props) {
  const [isLoading, setLoading] = useState(true);
  return (
    <View style={{ flex: 1 }}>
      <iframe
        title={url}
        src={url}
        onLoad={() => setLoading(false)}
        style={{ flex: 1, width: '100%', border: 0 }}
      />
      <LoadingView loading={isLoading} style={StyleSheet.absoluteFill} />
    </View>
  );
}
