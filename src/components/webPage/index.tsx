import { StyleSheet, View } from 'react-native';
import { WebView as NativeWebView } from 'react-native-webview';
import { LoadingView } from '../LoadingView';
import { EmptyList } from '../list/EmptyList';
import { color } from '../theme';

interface Props {
  url: string;
  /** Called with every address that the page leads to. */
  onNavigate?(url: string): void;
}

/** A page of the web that fills the screen. */
export const WebView = ({ url, onNavigate }: Props) => (
  <NativeWebView
    source={{ uri: url }}
    onNavigationStateChange={(state) => onNavigate?.(state.url)}
    startInLoadingState
    renderLoading={() => <LoadingView loading style={StyleSheet.absoluteFill} />}
    renderError={() => (
      <View style={[StyleSheet.absoluteFill, { backgroundColor: color.ground }]}>
        <EmptyList text="加载错误请重试" />
      </View>
    )}
  />
);
