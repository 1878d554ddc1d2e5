import { succeeded } from '@vorund/korvo-util';
import { useState } from 'react';
import { Image, ScrollView } from 'react-native';
import { v4 as uuid } from 'uuid';
import { FormFieldRow } from '../../../components/form/FormFieldRow';
import { ReadRows } from '../../../components/form/ReadRows';
import { SaveButton } from '../../../components/form/SaveButton';
import { TextInputRow } from '../../../components/form/TextInputRow';
import { HeaderIconButton } from '../../../components/HeaderButtons';
import { IconCamera } from '../../../components/icons';
import { KeyboardAwareContainer } from '../../../components/KeyboardAwareContainer';
import { Divider, ListFooter } from '../../../components/Spacers';
import { showAlert } from '../../../components/showAlert';
import { whileBusy } from '../../../components/toast';
import { run } from '../../../helpers/store';
import { useHeader } from '../../../navigation/useHeader';
import type { Photo } from '../../../platform/photos';
import { uploadOf } from '../../../shared/files/addPhoto';
import { choosePhoto } from '../../../shared/files/choosePhoto';
import { sizeText } from './sizeText';

const LIMITS = ['quality', 'maxWidth', 'maxHeight'] as const;

type Limits = Record<(typeof LIMITS)[number], string | null>;

export default function ImagePickerExample() {
  const [limits, setLimits] = useState<Limits>({ quality: '1.0', maxWidth: '800', maxHeight: '' });
  const [photo, setPhoto] = useState<Photo>();
  const [ossUrl, setOssUrl] = useState<string | null>(null);

  async function choose() {
    const { quality, maxWidth, maxHeight } = limits;
    const chosen = await choosePhoto({
      title: '选择图片',
      quality: Number(quality) || 1,
      maxWidth: Number(maxWidth) || undefined,
      maxHeight: Number(maxHeight) || undefined,
    });
    if (chosen) setPhoto(chosen);
  }

  async function upload(picked: Photo) {
    const answer = await whileBusy('请稍候', () => run(uploadOf({ ...picked, fileName: uuid() })));
    if (succeeded(answer)) setOssUrl(answer.data?.path ?? null);
    else showAlert('文件上传失败', answer.description ?? undefined);
  }

  useHeader({
    right: (
      <HeaderIconButton icon={<IconCamera width={25} height={25} />} label="选择图片" onPress={choose} />
    ),
  });

  return (
    <KeyboardAwareContainer>
      <ScrollView>
        <Divider />
        {LIMITS.map((name) => (
          <TextInputRow
            key={name}
            title={name}
            value={limits[name]}
            onChange={(text) => setLimits((now) => ({ ...now, [name]: text }))}
          />
        ))}
        <Divider />
        <ReadRows
          rows={[
            ['fileName', photo?.fileName],
            ['fileSize', photo && sizeText(photo.fileSize)],
            ['type', photo?.type],
            ['width', photo?.width],
            ['height', photo?.height],
            // No platform tells where in the album the picture lies.
            ['origURL', undefined],
            ['uri', photo?.uri],
          ]}
        />
        {photo && (
          <Image
            source={{ uri: photo.uri }}
            accessibilityLabel={photo.fileName}
            style={{ width: photo.width, height: photo.height }}
          />
        )}
        <Divider />
        <FormFieldRow title="ossUrl" value={ossUrl ?? ''} />
        <SaveButton title="上传至 OSS 服务器" disabled={!photo} onPress={() => photo && upload(photo)} />
        <ListFooter />
      </ScrollView>
    </KeyboardAwareContainer>
  );
}
