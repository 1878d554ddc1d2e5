import { StyleSheet, View } from 'react-native';
import { FormFieldRow } from '../../components/form/FormFieldRow';
import type { Bound } from '../../components/form/formTable';
import { PersonAvatar } from '../../components/PersonAvatar';
import { space } from '../../components/theme';
import { StoredImage } from '../StoredImage';
import { addPhoto, PORTRAIT } from './addPhoto';

/** A picture that the service keeps. */
interface Kept {
  id?: string | null;
  path?: string | null;
}

interface Props extends Bound<Kept | null> {
  /** Chooses what stands for a person without a picture. */
  genderId?: string | number;
}

/** A field that holds the picture of a person. A new one is kept at once, and is the person's when the form is saved. */
export const PhotoRow = ({ value, onChange, genderId, ...row }: Props) => (
  <FormFieldRow
    {...row}
    renderValue={() => (
      <View style={{ flex: 1 }}>
        <StoredImage
          path={value?.path}
          style={styles.picture}
          fallback={<PersonAvatar genderId={genderId} width={styles.picture.width} />}
        />
      </View>
    )}
    onPress={async () => {
      const stored = await addPhoto(PORTRAIT, '上传失败');
      if (stored) onChange(stored);
    }}
  />
);

const styles = StyleSheet.create({
  picture: { width: 53.5, height: 75, marginVertical: space(2), resizeMode: 'contain' },
});
