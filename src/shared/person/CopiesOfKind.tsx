import type { Picture } from '@vorund/korvo-hr-model/lib/records/person';
import { StyleSheet, View } from 'react-native';
import { AppText } from '../../components/AppText';
import * as Icons from '../../components/icons';
import { Divider } from '../../components/Spacers';
import { color, space } from '../../components/theme';
import { fileAddress } from '../../helpers/fileAddress';
import { navigation } from '../../navigation/navigation';
import { AddTile, PictureGrid, PictureTile } from './PictureTile';

export const KINDS_OF_COPY = [
  { pictureTypeId: 1, title: '身份证件', Icon: Icons.IconCopiesId },
  { pictureTypeId: 10, title: '学历证书', Icon: Icons.IconCopiesAcademicCertificate },
  { pictureTypeId: 20, title: '资格证书', Icon: Icons.IconCopiesQualificationCertificate },
  { pictureTypeId: 41, title: '离职证明', Icon: Icons.IconCopiesResignationCertificate },
  { pictureTypeId: 42, title: '入职体检报告', Icon: Icons.IconCopiesMedicalExaminationReport },
  { pictureTypeId: 99, title: '其它', Icon: Icons.IconCopiesOther },
];

const view = (pictures: Picture[], index: number) =>
  navigation.navigate('ImageViewerModal', {
    urls: pictures.map(({ path, name }) => ({ url: fileAddress(path) ?? '', fileName: name })),
    index,
  });

interface Props {
  kind: (typeof KINDS_OF_COPY)[number];
  pictures: Picture[];
  /** Missing where nothing can be changed. */
  onAdd?(): void;
  onRemove?(picture: Picture): void;
}

/** The photographed papers of one kind. */
export const CopiesOfKind = ({ kind: { title, Icon }, pictures, onAdd, onRemove }: Props) => (
  <>
    <Divider />
    <View style={styles.kind}>
      <View style={styles.heading}>
        <Icon width={22} />
        <AppText style={styles.title}>{title}</AppText>
      </View>
      <PictureGrid>
        {pictures.map((picture, place) => (
          <PictureTile
            key={picture.id}
            picture={picture}
            onPress={() => view(pictures, place)}
            onRemove={onRemove && (() => onRemove(picture))}
          />
        ))}
        {onAdd && <AddTile what={title} onPress={onAdd} />}
      </PictureGrid>
    </View>
  </>
);

const styles = StyleSheet.create({
  kind: { padding: space(4), gap: space(3), backgroundColor: color.surface },
  heading: { flexDirection: 'row', alignItems: 'center', gap: space(2) },
  title: { fontWeight: '600' },
});
