import PlatformPdf from 'react-native-pdf';
import type { Pdf } from './types';

const DAY = 24 * 60 * 60;

/** The viewer caches every response, even an error page. If one can't be shown, a retry has to bypass the cache. */
const failedUrls = new Set<string>();

export const pdf: Pdf = {
  View: ({ url, onError }) => (
    <PlatformPdf
      source={{ uri: url, cache: !failedUrls.has(url), expiration: DAY }}
      // By default, the viewer trusts every certificate.
      trustAllCerts={false}
      onError={() => {
        failedUrls.add(url);
        onError();
      }}
      style={{ flex: 1 }}
    />
  ),
  needsLink: false,
};
