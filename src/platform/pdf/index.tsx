import PlatformPdf from 'react-native-pdf';
import type { Pdf } from './types';

const DAY = 24 * 60 * 60;

/** Whatever came is kept, even an error page: where it can't be shown, another try has to fetch it anew. */
const unreadable = new Set<string>();

export const pdf: Pdf = {
  View: ({ url, onError }) => (
    <PlatformPdf
      source={{ uri: url, cache: !unreadable.has(url), expiration: DAY }}
      // Left alone, the viewer trusts every certificate.
      trustAllCerts={false}
      onError={() => {
        unreadable.add(url);
        onError();
      }}
      style={{ flex: 1 }}
    />
  ),
  needsLink: false,
};
