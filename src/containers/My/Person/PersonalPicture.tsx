import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import type { Picture } from '@vorund/korvo-hr-model/lib/records/person';
import { askToDelete } from '../../../components/ask';
import { perform } from '../../../helpers/perform';
import { readList } from '../../../helpers/read';
import type { ScreenProps } from '../../../navigation/routes';
import { addPhoto, DOCUMENT } from '../../../shared/files/addPhoto';
import { CopiesOfKind, KINDS_OF_COPY } from '../../../shared/person/CopiesOfKind';
import { RecordPage } from '../../../shared/records/RecordPage';
import { useIsOwn } from '../../../shared/records/useIsOwn';

/** Photographed copies of a person's papers. */
export default function PersonalPicture({ route }: ScreenProps<'PersonalPicture'>) {
  const { person, context } = route.params;
  const pid = person?.pid;
  const isOwn = useIsOwn();

  /** A kind that cannot be read is left out. */
  async function load() {
    const kinds = await Promise.all(
      KINDS_OF_COPY.map(async (kind) => {
        const { pictureTypeId } = kind;
        const pictures = await readList(hr.personPictureList({ pid, pictureTypeId, context }));
        return pictures ? [{ kind, pictures }] : [];
      }),
    );
    const found = kinds.flat();
    return found.length ? found : undefined;
  }

  async function add(pictureTypeId: number) {
    const stored = await addPhoto(DOCUMENT);
    if (!stored) return;
    const file = { ...stored, operation: 'ADD' };
    await perform({ action: hr.personPictureAdd({ pid, pictureTypeId, file }) });
  }

  function remove(picture: Picture) {
    const action = hr.personPictureDelete({ pid, file: { ...picture, operation: 'DELETE' } });
    askToDelete(picture.name, () => void perform({ busy: '正在删除', action }));
  }

  return (
    <RecordPage load={load}>
      {(kinds) =>
        kinds.map(({ kind, pictures }) => (
          <CopiesOfKind
            key={kind.pictureTypeId}
            kind={kind}
            pictures={pictures}
            onAdd={isOwn ? undefined : () => void add(kind.pictureTypeId)}
            onRemove={isOwn ? undefined : remove}
          />
        ))
      }
    </RecordPage>
  );
}
