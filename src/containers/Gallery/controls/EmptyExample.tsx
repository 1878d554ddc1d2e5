import { EmptyList } from '../../../components/list/EmptyList';

export default function EmptyExample() {
  return <EmptyList />;
}
