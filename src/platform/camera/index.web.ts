import readerCode from 'zxing-wasm/reader/zxing_reader.wasm';

// Left to itself the reader of codes fetches its own code from the net. The camera loads the reader in the same way, later.
void import('barcode-detector').then(({ prepareZXingModule }) =>
  prepareZXingModule({ overrides: { locateFile: () => readerCode } }),
);

export { CameraView } from 'expo-camera';
