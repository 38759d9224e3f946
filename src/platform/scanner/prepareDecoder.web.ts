import { BarcodeDetector, prepareZXingModule } from 'barcode-detector/ponyfill';
import binary from 'zxing-wasm/reader/zxing_reader.wasm';

/** Adds a decoder to browsers without one. By default, expo-camera would fetch its binary from a public host. */
export function prepareDecoder() {
  if ('BarcodeDetector' in globalThis) return;
  prepareZXingModule({ overrides: { locateFile: () => binary } });
  Object.assign(globalThis, { BarcodeDetector });
}
