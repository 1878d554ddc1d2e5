import type { PersonBasic } from '@vorund/korvo-hr-model/lib/records/person';
import { StyleSheet } from 'react-native';
import { IconDefaultPhotoFemale, IconDefaultPhotoMale } from '../../components/icons';
import { radius, space } from '../../components/theme';
import { StoredImage } from '../StoredImage';

const FEMALE = '1';

/** The picture of a personnel file. */
export const PersonPhoto = ({ avatarFilePath, genderId }: PersonBasic) => (
  <StoredImage
    path={avatarFilePath}
    style={styles.photo}
    fallback={String(genderId) === FEMALE ? <IconDefaultPhotoFemale /> : <IconDefaultPhotoMale />}
  />
);

const styles = StyleSheet.create({
  photo: { width: 54, height: 75, marginVertical: space(2), borderRadius: radius / 2 },
});
