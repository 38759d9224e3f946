import { CameraView, type BarcodeScanningResult, type BarcodeSettings } from 'expo-camera';
import { useLayoutEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { prepareDecoder } from './prepareDecoder';

prepareDecoder();

const settings: BarcodeSettings = { barcodeTypes: ['ean13', 'ean8', 'itf14', 'upc_a', 'upc_e'] };

/** iOS drops an EAN-13's leading 0. */
const codeOf = ({ type, data }: BarcodeScanningResult) => (type === 'ean13' ? data.padStart(13, '0') : data);

/** The back camera's preview, filling its parent. A product's code is reported repeatedly while it's in view. */
export function Scanner({ onCode }: { onCode: (code: string) => void }) {
  // In browsers expo-camera keeps the first callback that it was given.
  const latest = useRef(onCode);
  useLayoutEffect(() => {
    latest.current = onCode;
  });
  return (
    <CameraView
      testID="camera"
      facing="back"
      style={StyleSheet.absoluteFill}
      barcodeScannerSettings={settings}
      onBarcodeScanned={(result) => result.data && latest.current(codeOf(result))}
    />
  );
}
