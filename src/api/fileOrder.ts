import { settings } from '../settings';
import { recordOf, textOf } from './answers';
import { fetchTool, uploadPatience } from './fetchTool';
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

function formOf({ name, type, uri, file }: ChosenFile): FormData {
  const data = new FormData();
  if (file) data.append('file', file, name);
  // A phone reads the file itself while it is sent.
  else data.append('file', { uri, name, type } as unknown as Blob);
  return data;
}

/** Hands a file in, to be sent by `useOrder`. */
export const fileOrder = (url: string, file: ChosenFile, captcha: CaptchaHandle | null): Order => ({
  url,
  method: 'PUT',
  data: formOf(file),
  captcha,
});

/** A form that is handed in, with or without a file. */
export function formOrder(url: string, fields: Record<string, string>, file?: ChosenFile): Order {
  const data = file ? formOf(file) : new FormData();
  for (const [name, value] of Object.entries(fields)) data.append(name, value);
  return { url, data };
}

/** Stores a file with the platform; `type` says what it is. A picture whose content is at hand needs no form. */
export function uploadOrder(file: ChosenFile & { base64?: string }, type: string): Order {
  if (file.base64) {
    const data = { Base64Data: file.base64, FileName: file.name, Type: type };
    return { url: 'api/storage/upload-base64', data, timeout: uploadPatience };
  }
  const data = formOf(file);
  data.append('type', type);
  return { url: 'api/storage/upload', data };
}

/**
 * Stores a picture or another file that goes into a message, and gives its address. It fails as a request does, also
 * where the platform tells no address.
 */
export async function uploadFile(file: ChosenFile & { base64?: string }): Promise<string> {
  const { name, base64 } = file;
  const answer = base64
    ? await fetchTool.post(
        'api/auth/upload-files-base64',
        { FileName: name, Base64Data: base64 },
        { timeout: uploadPatience },
      )
    : recordOf(await fetchTool.put('api/auth/upload-files', formOf(file))).Url;
  const address = textOf(answer);
  if (!address) throw new Error('The file was stored without an address.');
  return address;
}

/** Whether the platform keeps a file: a picture from elsewhere would tell its owner who looks at it, and when. */
export const isStoredFile = (address: string): boolean => settings.FILE_URLS.some((place) => address.startsWith(place));
