import type { ScreenProps } from '../../navigation/routes';
import { WebView } from '../../platform/webView';

export default function WebViewer({ route }: ScreenProps<'WebViewer'>) {
  return <WebView url={route.params.url} />;
}
