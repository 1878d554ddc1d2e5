import { IconDefaultCompanyLogo } from '../components/icons';
import { StoredImage } from './StoredImage';

interface Props {
  logoFilePath?: string | null;
  size?: number;
}

export const CompanyLogo = ({ logoFilePath, size = 60 }: Props) => (
  <StoredImage
    path={logoFilePath}
    style={{ width: size, height: size }}
    fallback={<IconDefaultCompanyLogo width={60} height={60} />}
  />
);
