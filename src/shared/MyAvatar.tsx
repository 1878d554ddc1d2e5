import { IconDefaultAvatar } from '../components/icons';
import { appConfig } from '../config/appConfig';
import { StoredImage } from './StoredImage';

interface Props {
  filePath?: string | null;
  size?: number;
}

/** The signed-in person's own picture. Its stored address names the service's own machine, which only the service reaches. */
export const MyAvatar = ({ filePath, size = 60 }: Props) => (
  <StoredImage
    path={filePath?.replace('http://localhost', appConfig.BASE_HOST)}
    style={{ width: size, height: size, borderRadius: size / 2 }}
    fallback={<IconDefaultAvatar width={60} height={60} />}
  />
);
