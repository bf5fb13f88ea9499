export interface PickOptions {
  /** "photo" when nothing is said. */
  mediaType?: 'photo' | 'video';
  /** The lens that the camera opens with. */
  cameraType?: 'front' | 'back';
  /** The content in Base64 comes with a picture; true when nothing is said. */
  base64?: boolean;
}

/** What was picked, as the phone tells it. */
export interface PickedAsset {
  uri: string;
  /** MIME type. */
  type: string;
  fileName?: string;
  fileSize: number;
  base64?: string;
  /** The browser's own handle of the file. */
  file?: Blob;
}

/** A picture, nothing (the person changed their mind), or a picker that could not open. */
export type PickResult = { asset: PickedAsset } | { cancelled: true } | { failed: true };

export interface ImagePicker {
  library(options?: PickOptions): Promise<PickResult>;
  camera(options?: PickOptions): Promise<PickResult>;
}
