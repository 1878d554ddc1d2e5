import { StyleSheet } from 'react-native';
import { PersonAvatar } from '../../components/PersonAvatar';
import { space } from '../../components/theme';
import { StoredImage } from '../StoredImage';

interface Props {
  path?: string | null;
  /** Chooses what stands for a person without a picture. */
  genderId?: string | number | null;
}

/** The picture of a personnel file. */
export const PersonPhoto = ({ path, genderId }: Props) => (
  <StoredImage
    path={path}
    style={styles.picture}
    fallback={<PersonAvatar genderId={genderId ?? undefined} width={styles.picture.width} />}
  />
);

const styles = StyleSheet.create({
  picture: { width: 53.5, height: 75, marginVertical: space(2), resizeMode: 'contain' },
});
