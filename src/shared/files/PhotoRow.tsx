import { View } from 'react-native';
import { FormFieldRow } from '../../components/form/FormFieldRow';
import type { Bound } from '../../components/form/formTable';
import { PersonPhoto } from '../person/PersonPhoto';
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
        <PersonPhoto path={value?.path} genderId={genderId} />
      </View>
    )}
    onPress={async () => {
      const stored = await addPhoto(PORTRAIT, '上传失败');
      if (stored) onChange(stored);
    }}
  />
);
