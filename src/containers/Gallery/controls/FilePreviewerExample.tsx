import { ScrollView } from 'react-native';
import { MenuRow } from '../../../components/list/MenuRow';
import { Divider, ListFooter } from '../../../components/Spacers';
import { showAlert } from '../../../components/showAlert';
import { appConfig } from '../../../config/appConfig';
import { WEB_SITE_URL } from '../../../config/settings';
import { fileAddress } from '../../../helpers/fileAddress';
import { nameOfSession, useUser } from '../../../helpers/session';
import { download, previewFile } from '../../../platform/files';

const at = (folder: string, names: string[]) =>
  names.map((name) => ({ name, address: `${folder}/${encodeURIComponent(name)}` }));

const FILES = [
  ...at(`${appConfig.OSS_HOST}/file/down`, [
    '劳动合同.docx',
    '考勤汇总.xls',
    '入职培训.pptx',
    '员工手册.pdf',
  ]),
  ...at(`${WEB_SITE_URL}/samples`, ['samples.zip', 'readme.txt', 'screens.png', 'loading.gif']),
];

export default function FilePreviewerExample() {
  const session = nameOfSession(useUser().sessionId);

  async function open({ name, address }: (typeof FILES)[number]) {
    const file = { filePath: fileAddress(address), fileId: name.split('.')[0], fileName: name };
    try {
      const { status, uri } = await download(file, { session });
      if (status !== 200) throw new Error(`${status} 下载失败`);
      console.log(uri);
      await previewFile(uri, name);
    } catch (error) {
      showAlert(String(error));
    }
  }

  return (
    <ScrollView showsVerticalScrollIndicator={false}>
      <Divider />
      {FILES.map((file) => (
        <MenuRow
          key={file.name}
          title={file.name}
          note={decodeURI(file.address)}
          onPress={() => open(file)}
        />
      ))}
      <ListFooter />
    </ScrollView>
  );
}
