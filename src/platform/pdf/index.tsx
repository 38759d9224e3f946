import PlatformPdf from 'react-native-pdf';
import type { Pdf } from './types';

export const pdf: Pdf = {
  View: ({ url, onError }) => (
    // Left alone, the viewer trusts every certificate.
    <PlatformPdf source={{ uri: url, cache: true }} trustAllCerts={false} onError={onError} style={{ flex: 1 }} />
  ),
  needsLink: false,
};
