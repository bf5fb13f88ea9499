import type { Order } from './sendOrder';
import type { CaptchaHandle } from './withCaptcha';

/** A file that somebody chose. */
export interface ChosenFile {
  name: string;
  /** Bytes; phones don't always tell. */
  size?: number;
  /** MIME type. */
  type: string;
  uri: string;
  /** The browser's own handle of the file: an address alone is not enough there. */
  file?: Blob;
}

/** Hands a file in, to be sent by `useOrder`. */
export function fileOrder(url: string, { name, type, uri, file }: ChosenFile, captcha: CaptchaHandle | null): Order {
  const data = new FormData();
  if (file) data.append('file', file, name);
  // A phone reads the file itself while it is sent.
  else data.append('file', { uri, name, type } as unknown as Blob);
  return { url, method: 'PUT', data, captcha };
}
