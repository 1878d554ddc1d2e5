import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import type { Picture } from '@vorund/korvo-hr-model/lib/records/person';
import { StyleSheet, View } from 'react-native';
import { AppText } from '../../../components/AppText';
import { askToDelete } from '../../../components/ask';
import * as Icons from '../../../components/icons';
import { Divider } from '../../../components/Spacers';
import { color, space } from '../../../components/theme';
import { fileAddress } from '../../../helpers/fileAddress';
import { perform } from '../../../helpers/perform';
import { readList } from '../../../helpers/read';
import type { ScreenProps } from '../../../navigation/routes';
import { addPhoto, DOCUMENT } from '../../../shared/files/addPhoto';
import { RecordPage } from '../../../shared/records/RecordPage';
import { useIsOwn } from '../../../shared/records/useIsOwn';
import { AddTile, PictureTile } from './PictureTile';

const KINDS = [
  { pictureTypeId: 1, title: '身份证件', Icon: Icons.IconCopiesId },
  { pictureTypeId: 10, title: '学历证书', Icon: Icons.IconCopiesAcademicCertificate },
  { pictureTypeId: 20, title: '资格证书', Icon: Icons.IconCopiesQualificationCertificate },
  { pictureTypeId: 41, title: '离职证明', Icon: Icons.IconCopiesResignationCertificate },
  { pictureTypeId: 42, title: '入职体检报告', Icon: Icons.IconCopiesMedicalExaminationReport },
  { pictureTypeId: 99, title: '其它', Icon: Icons.IconCopiesOther },
];

/** Photographed copies of a person's papers. */
export default function PersonalPicture({ navigation, route }: ScreenProps<'PersonalPicture'>) {
  const { person, context } = route.params;
  const pid = person?.pid;
  const isOwn = useIsOwn();

  /** A kind that cannot be read is left out. */
  async function load() {
    const kinds = await Promise.all(
      KINDS.map(async (kind) => {
        const { pictureTypeId } = kind;
        const pictures = await readList(hr.personPictureList({ pid, pictureTypeId, context }));
        return pictures ? [{ ...kind, pictures }] : [];
      }),
    );
    const found = kinds.flat();
    return found.length ? found : undefined;
  }

  const view = (pictures: Picture[], index: number) =>
    navigation.navigate('ImageViewerModal', {
      urls: pictures.map(({ path, name }) => ({ url: fileAddress(path) ?? '', fileName: name })),
      index,
    });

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
        kinds.map(({ pictureTypeId, title, Icon, pictures }) => (
          <View key={pictureTypeId}>
            <Divider />
            <View style={styles.kind}>
              <View style={styles.heading}>
                <Icon width={22} />
                <AppText style={styles.title}>{title}</AppText>
              </View>
              <View style={styles.grid}>
                {pictures.map((picture, place) => (
                  <PictureTile
                    key={picture.id}
                    picture={picture}
                    onPress={() => view(pictures, place)}
                    onRemove={isOwn ? undefined : () => remove(picture)}
                  />
                ))}
                {!isOwn && <AddTile what={title} onPress={() => void add(pictureTypeId)} />}
              </View>
            </View>
          </View>
        ))
      }
    </RecordPage>
  );
}

const styles = StyleSheet.create({
  kind: { padding: space(4), gap: space(3), backgroundColor: color.surface },
  heading: { flexDirection: 'row', alignItems: 'center', gap: space(2) },
  title: { fontWeight: '600' },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: space(3) },
});
