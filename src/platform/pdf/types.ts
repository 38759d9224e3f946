import type { ReactNode } from 'react';

export interface PdfViewProps {
  /** An http or https URL. */
  url: string;
  /** The accessible name. */
  title: string;
  /** Never called in browsers. */
  onError: () => void;
}

export interface Pdf {
  /** Fills its parent. */
  View: (props: PdfViewProps) => ReactNode;
  /** The viewer may stay blank, as in phones' browsers: offer the URL as a link, too. */
  needsLink: boolean;
}
