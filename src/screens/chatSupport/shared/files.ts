import { isStoredFile } from '../../../api';
import { unturned } from '../../../api/answers';
import { Utils } from '../../../utils';

/** It still lies on this device, or the platform keeps it. */
const isOurs = (address: string) => /^(blob|file|content|ph|assets-library):/.test(address) || isStoredFile(address);

/** Whether a file is shown as a picture. One from elsewhere is a link: drawing it would tell its host who reads. */
export const isPicture = (address: string): boolean =>
  /\.(jpe?g|png|gif)$/i.test(Utils.fileNameOf(address)) && isOurs(address);

/** What a row says of a file: its name, and where it leads when that is away from the platform. */
export function fileLabelOf(address: string): string {
  const name = unturned(Utils.fileNameOf(address));
  if (isOurs(address)) return name;
  // Browsers forgive more than it seems: what they will open is asked for its host.
  const host = /^https?:\/\/(?:[^/]*@)?([^/?#]+)/.exec(Utils.webAddress(address) ?? '')?.[1] ?? '';
  return [host !== name.toLowerCase() && host, name].filter(Boolean).join(': ');
}

/** The address of a picture that is still in the browser, without the name that it carries. */
export const sourceOf = (address: string): string =>
  address.startsWith('blob:') ? (address.split('#')[0] ?? '') : address;
