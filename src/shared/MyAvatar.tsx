import { IconDefaultAvatar } from '../components/icons';
import { StoredImage } from './StoredImage';

interface Props {
  filePath?: string | null;
  size?: number;
}

/** The signed-in person's own picture. */
export const MyAvatar = ({ filePath, size = 60 }: Props) => (
  <StoredImage
    path={filePath}
    style={{ width: size, height: size, borderRadius: size / 2 }}
    fallback={<IconDefaultAvatar width={60} height={60} />}
  />
);
