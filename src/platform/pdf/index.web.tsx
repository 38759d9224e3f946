import type { Pdf } from './types';

export const pdf: Pdf = {
  // A browser without a PDF viewer would download the file at once.
  View: ({ url, title }) =>
    navigator.pdfViewerEnabled ? (
      <iframe src={url} title={title} style={{ flex: 1, width: '100%', border: 0 }} />
    ) : null,
  needsLink: true,
};
