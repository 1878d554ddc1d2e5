import type { EnteredPicture } from '@vorund/korvo-hr-model/lib/records/person';
import { useRef, useState } from 'react';
import { ScrollView } from 'react-native';
import { ListFooter } from '../../components/Spacers';
import { TapCover } from '../../components/TapCover';
import { isSameId } from '../../helpers/idString';
import type { ScreenProps } from '../../navigation/routes';
import { addPhoto, DOCUMENT } from '../../shared/files/addPhoto';
import { CopiesOfKind, KINDS_OF_COPY } from '../../shared/person/CopiesOfKind';

/** Photographed copies of one's papers. */
export default function SelfPersonPictureEntry({ route }: ScreenProps<'SelfPersonPictureEntry'>) {
  const { records, onChange } = route.params;
  const [pictures, setPictures] = useState(records);
  // A photo is kept by the service long after the drawing that its button belongs to.
  const latest = useRef(records);

  function keep(changed: EnteredPicture[]) {
    latest.current = changed;
    setPictures(changed);
    onChange(changed);
  }

  async function add(pictureTypeId: number) {
    const file = await addPhoto(DOCUMENT);
    if (file) keep([{ fileId: file.id, pictureTypeId, file }, ...latest.current]);
  }

  return (
    <>
      <ScrollView>
        {KINDS_OF_COPY.map((kind) => (
          <CopiesOfKind
            key={kind.pictureTypeId}
            kind={kind}
            pictures={pictures
              .filter(({ pictureTypeId, file }) => file && Number(pictureTypeId) === kind.pictureTypeId)
              .map(({ file }) => file)}
            onAdd={() => void add(kind.pictureTypeId)}
            onRemove={({ id }) => keep(latest.current.filter(({ fileId }) => !isSameId(fileId, id)))}
          />
        ))}
        <ListFooter />
      </ScrollView>
      <TapCover top={pictures} />
    </>
  );
}
