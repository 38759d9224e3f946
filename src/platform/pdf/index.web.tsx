import type { Pdf } from './types';

export const pdf: Pdf = {
  // Without a viewer of its own a browser would download the file at once.
  View: ({ url, title }) =>
    navigator.pdfViewerEnabled ? (
      <iframe src={url} title={title} style={{ flex: 1, width: '100%', border: 0 }} />
    ) : null,
  needsLink: true,
};
