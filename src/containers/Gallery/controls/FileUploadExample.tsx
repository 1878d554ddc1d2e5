import type { StoredFile } from '@vorund/korvo-basic-model/lib/uploadFile';
import { type Envelope, succeeded } from '@vorund/korvo-util';
import { useState } from 'react';
import { Button, ScrollView, View } from 'react-native';
import { v4 as uuid } from 'uuid';
import { AppText } from '../../../components/AppText';
import { space } from '../../../components/theme';
import { run } from '../../../helpers/store';
import { uploadOf } from '../../../shared/files/addPhoto';
import { choosePhoto } from '../../../shared/files/choosePhoto';

export default function FileUploadExample() {
  const [uploadState, setUploadState] = useState('');
  const [result, setResult] = useState<StoredFile | null>();
  const [failure, setFailure] = useState<Envelope>();

  async function upload() {
    const photo = await choosePhoto({ title: '选择图片' });
    if (!photo) return console.log('User cancelled image picker');
    setUploadState('正在上传');
    const answer = await run(uploadOf({ ...photo, fileName: uuid() }));
    if (succeeded(answer)) {
      setUploadState('上传成功');
      setResult(answer.data);
    } else {
      setUploadState('上传失败');
      setFailure(answer);
    }
  }

  return (
    <ScrollView>
      <Button title="上传文件" onPress={upload} />
      <View style={{ padding: space(4) }}>
        <AppText>{uploadState}</AppText>
        <AppText>id: {result?.id}</AppText>
        <AppText>path: {result?.path}</AppText>
        <AppText>name: {result?.name}</AppText>
        <AppText>size: {result?.size}</AppText>
        <AppText>
          error: {failure?.code} {failure?.description}
        </AppText>
      </View>
    </ScrollView>
  );
}
