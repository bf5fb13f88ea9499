import type { ReactNode } from 'react';

export interface WindowLayerProps {
  /** What a screen reader calls the layer. */
  label?: string;
  /** The id of the text that names the layer without a label. */
  titleId?: string;
  /** The phone's back button, Escape, or the browser's way back. */
  onRequestClose?: () => void;
  /** Lies above everything but leaves the rest of the application within reach, as a passing message does. */
  passive?: boolean;
  children: ReactNode;
}
