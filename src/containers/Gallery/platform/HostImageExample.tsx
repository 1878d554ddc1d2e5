import { Image } from 'react-native';
import { ICON } from '../samples';

export default function HostImageExample() {
  return <Image source={{ uri: ICON }} accessibilityLabel="图片" style={{ width: 50, height: 50 }} />;
}
