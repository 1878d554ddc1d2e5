import type { Attachment } from '@vorund/korvo-exp-model/lib/records/receipt';
import { Image, Pressable } from 'react-native';
import { color } from '../../../components/theme';
import { fileAddress } from '../../../helpers/fileAddress';
import { navigation } from '../../../navigation/navigation';

interface Props {
  /** On this device, or where the service keeps it. */
  uri?: string;
  path?: Attachment['filePath'];
  fileName?: string;
  /** Of its height to its width. */
  ratio?: number;
}

/** The photo of a receipt, which can be seen large. */
export function ReceiptPhoto({ uri, path, fileName, ratio = 0.75 }: Props) {
  const url = uri ?? fileAddress(path);
  if (!url) return null;
  const urls = [{ url, fileName, isLocal: Boolean(uri) }];
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel="查看发票图片"
      onPress={() => navigation.navigate('ImageViewerModal', { urls })}
    >
      <Image
        source={{ uri: url }}
        resizeMode="contain"
        style={{ width: '100%', aspectRatio: 1 / ratio, backgroundColor: color.surface }}
      />
    </Pressable>
  );
}
