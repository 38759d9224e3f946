import { BarcodeDetector, prepareZXingModule } from 'barcode-detector/ponyfill';
import binary from 'zxing-wasm/reader/zxing_reader.wasm';

/** For browsers without a decoder. Left alone, expo-camera would fetch this one's binary from a public host. */
export function prepareDecoder() {
  if ('BarcodeDetector' in globalThis) return;
  prepareZXingModule({ overrides: { locateFile: () => binary } });
  Object.assign(globalThis, { BarcodeDetector });
}
