import { type ReactElement, useState } from 'react';
import { Image, type ImageStyle, type StyleProp } from 'react-native';
import { fileAddress } from '../helpers/fileAddress';

interface Props {
  /** The address under which the service keeps the image. */
  path?: string | null;
  style: StyleProp<ImageStyle>;
  /** Stands in for an image that is missing or cannot be read. */
  fallback: ReactElement;
}

/** An image that the service shows to the signed-in only. */
export function StoredImage({ path, style, fallback }: Props) {
  const [unreadable, setUnreadable] = useState<string | null>();
  const uri = fileAddress(path);
  if (!uri || path === unreadable) return fallback;
  // An Android phone would else hold every picture as large as a camera took it.
  return <Image source={{ uri }} resizeMethod="resize" style={style} onError={() => setUnreadable(path)} />;
}
