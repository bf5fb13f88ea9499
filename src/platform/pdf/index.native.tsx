import Pdf from 'react-native-pdf';
import type { PdfViewProps } from './types';

export type * from './types';

/** A PDF document, page by page. */
export const PdfView = ({ path, gap, label, onPage, onFailed, style }: PdfViewProps) => (
  <Pdf
    source={{ uri: `file://${path}` }}
    // Nothing is fetched here, and nobody's word would be enough if it were.
    trustAllCerts={false}
    spacing={gap}
    fitPolicy={0}
    onPageChanged={onPage}
    onError={onFailed}
    {...{ accessibilityLabel: label }}
    style={style}
  />
);
