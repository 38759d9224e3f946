import type { ReactNode } from 'react';

export interface PdfViewProps {
  /** An http or https address. */
  url: string;
  /** What a screen reader calls it. */
  title: string;
  /** Browsers don't tell. */
  onError: () => void;
}

export interface Pdf {
  /** Fills its parent. */
  View: (props: PdfViewProps) => ReactNode;
  /** The viewer may stay blank, as in the browsers of phones: offer the address as a link too. */
  needsLink: boolean;
}
