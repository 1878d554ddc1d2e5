import { WebView } from '../../components/webPage';
import type { ScreenProps } from '../../navigation/routes';

export default function WebViewer({ route }: ScreenProps<'WebViewer'>) {
  return <WebView url={route.params.url} />;
}
