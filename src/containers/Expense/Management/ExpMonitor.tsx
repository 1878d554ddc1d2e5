import type { ScreenProps } from '../../../navigation/routes';
import { useHeader } from '../../../navigation/useHeader';
import { ExpDashboard } from './ExpDashboard';

export default function ExpMonitor({ route }: ScreenProps<'ExpMonitor'>) {
  useHeader({ title: route.params.title });
  return <ExpDashboard />;
}
