import type { ReactNode } from 'react';

export interface PastedFile {
  name: string;
  /** Bytes; phones don't tell. */
  size: number;
  /** MIME type. */
  type: string;
  uri: string;
  /** The browser's own handle of the file. */
  file?: Blob;
}

/** What was pasted: texts go into the field by themselves, and are not told. */
export interface Pasted {
  error?: boolean;
  files: PastedFile[];
}

export interface PasteAreaProps {
  onPaste: (pasted: Pasted) => void;
  /** A text field. */
  children: ReactNode;
}
