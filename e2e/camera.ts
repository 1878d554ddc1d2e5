import { readFileSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { prepareZXingModule, writeBarcode } from 'zxing-wasm/writer';

const WIDTH = 640;
const HEIGHT = 480;
const DOT = 8;
const WHITE = 235;
const BLACK = 16;
const GREY = 128;

const wasm = readFileSync(require.resolve('zxing-wasm/writer/zxing_writer.wasm'));

/** What to launch a browser with whose camera sees one QR code: a film of a single frame, which goes round. */
export async function cameraShowing(text: string): Promise<string[]> {
  prepareZXingModule({ overrides: { wasmBinary: new Uint8Array(wasm).buffer } });
  const { symbol } = await writeBarcode(text);
  const left = (WIDTH - symbol.width * DOT) >> 1;
  const top = (HEIGHT - symbol.height * DOT) >> 1;

  const light = Buffer.alloc(WIDTH * HEIGHT, WHITE);
  for (let y = 0; y < symbol.height * DOT; y++) {
    for (let x = 0; x < symbol.width * DOT; x++) {
      const isDark = symbol.data[Math.floor(y / DOT) * symbol.width + Math.floor(x / DOT)] === 0;
      if (isDark) light[(top + y) * WIDTH + left + x] = BLACK;
    }
  }
  const film = join(tmpdir(), `camera-${process.pid}.y4m`);
  const header = Buffer.from(`YUV4MPEG2 W${WIDTH} H${HEIGHT} F10:1 Ip C420jpeg\nFRAME\n`);
  writeFileSync(film, Buffer.concat([header, light, Buffer.alloc((WIDTH * HEIGHT) / 2, GREY)]));
  return [
    '--use-fake-ui-for-media-stream',
    '--use-fake-device-for-media-stream',
    `--use-file-for-fake-video-capture=${film}`,
  ];
}
