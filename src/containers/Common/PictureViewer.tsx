import { handleError } from '@vorund/korvo-util';
import { type RefObject, useRef, useState } from 'react';
import {
  ActivityIndicator,
  type GestureResponderEvent,
  Image,
  type ImageProps,
  StyleSheet,
  View,
} from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { GestureViewer } from 'react-native-gesture-image-viewer';
import { AppText } from '../../components/AppText';
import { offer } from '../../components/ask';
import { showAlert } from '../../components/showAlert';
import { color } from '../../components/theme';
import { showErrorToast, showHint, showSuccess } from '../../components/toast';
import { mayUse } from '../../helpers/mayUse';
import { savePicture } from '../../platform/album';
import type { Picture } from '../../platform/album/types';

interface Props {
  pictures: Picture[];
  /** Of the picture that is shown first. */
  index?: number;
  onDismiss(): void;
}

const ZOOM = 4;

/**
 * Left to itself, Android halves each picture of more than 2048 pixels, and the small print of a document can't be read. The
 * types don't know the second of them.
 */
const SHARP = { resizeMethod: 'resize', resizeMultiplier: ZOOM } as ImageProps;

/** Pictures side by side, to zoom into and to keep. A tap or a swipe down dismisses them. */
export function PictureViewer({ pictures, index, onDismiss }: Props) {
  const [size, setSize] = useState({ width: 0, height: 0 });
  const isHeld = useRef(false);
  return (
    <View style={styles.viewer} onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}>
      {size.height > 0 && (
        <GestureViewer
          {...size}
          data={pictures}
          initialIndex={index}
          maxZoomScale={ZOOM}
          backdropStyle={styles.viewer}
          renderItem={(picture) => <Page picture={picture} isHeld={isHeld} />}
          // A browser takes the end of a mouse's long press for a tap.
          onSingleTap={() => isHeld.current || onDismiss()}
          onDismiss={onDismiss}
        />
      )}
    </View>
  );
}

function Page({ picture, isHeld }: { picture: Picture; isHeld: RefObject<boolean> }) {
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading');
  const hold = Gesture.LongPress()
    .runOnJS(true)
    .onBegin(() => {
      isHeld.current = false;
    })
    .onStart(() => {
      isHeld.current = true;
      offerToSave(picture);
    });

  /** A browser would take the end of the long press for a click beside the menu, and close it. */
  function release(event: GestureResponderEvent) {
    if (isHeld.current) event.preventDefault();
  }

  return (
    <GestureDetector gesture={hold}>
      <View style={styles.page} onTouchEnd={release}>
        <Image
          {...SHARP}
          source={{ uri: picture.url }}
          accessibilityLabel={picture.fileName}
          resizeMode="contain"
          style={StyleSheet.absoluteFill}
          onLoad={() => setState('shown')}
          onError={() => setState('failed')}
        />
        {state === 'loading' && <ActivityIndicator size="large" color={color.surface} />}
        {state === 'failed' && <AppText style={styles.failure}>图片没能打开</AppText>}
      </View>
    </GestureDetector>
  );
}

const offerToSave = (picture: Picture) =>
  offer({
    text: '保存到相册',
    does: () => void save(picture).catch((error) => handleError(error, showErrorToast)),
  });

async function save(picture: Picture) {
  if (!(await mayUse('album'))) return;
  // Nobody has to wait for it: a cover would lie over the button that closes the pictures.
  showHint('正在保存');
  const status = await savePicture(picture);
  if (status === 200) showSuccess('已保存');
  else showAlert('下载失败');
}

const styles = StyleSheet.create({
  viewer: { flex: 1, backgroundColor: color.text },
  page: { width: '100%', height: '100%', justifyContent: 'center' },
  failure: { textAlign: 'center', color: color.surface },
});
