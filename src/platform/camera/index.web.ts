import { prepareZXingModule } from 'barcode-detector';
import readerCode from 'zxing-wasm/reader/zxing_reader.wasm';

// Left to itself the reader of codes fetches its own code from the net.
prepareZXingModule({ overrides: { locateFile: () => readerCode } });

export { CameraView } from 'expo-camera';
