import type { StyleProp, ViewStyle } from 'react-native';

export interface PdfViewProps {
  /** Of a downloaded document, as `files` gives it. */
  path: string;
  /** Between the pages, which lie one under the other. */
  gap: number;
  /** Names the document to a screen reader. */
  label?: string;
  /** Told at the start and whenever another page is in sight. Pages count from 1. */
  onPage: (page: number, pages: number) => void;
  /** The file is no document that can be drawn. */
  onFailed: () => void;
  style?: StyleProp<ViewStyle>;
}
