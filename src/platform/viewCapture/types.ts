import type { ReactNode, Ref } from 'react';

export interface ViewCaptureHandle {
  /** A picture of what is shown, as base64 text of a JPEG; nothing when none came. */
  capture(): Promise<string | undefined>;
}

export interface ViewCaptureProps {
  ref: Ref<ViewCaptureHandle>;
  /** The picture's size. */
  width: number;
  height: number;
  children: ReactNode;
}
