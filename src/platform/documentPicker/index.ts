import { getDocumentAsync } from 'expo-document-picker';
import { ownerOnly } from '../ownerOnly';

/** A document as the phone tells it. */
export interface PickedDocument {
  uri: string;
  name: string;
  /** MIME type. */
  type: string;
  size?: number;
  /** The browser's own handle of the file. */
  file?: Blob;
}

async function open(types: string[]): Promise<PickedDocument | undefined> {
  const result = await getDocumentAsync({ type: types, multiple: false, base64: false });
  const asset = result.assets?.[0];
  if (result.canceled || !asset) return undefined;
  return {
    uri: asset.uri,
    name: asset.name,
    type: asset.mimeType ?? 'application/octet-stream',
    size: asset.size,
    file: asset.file,
  };
}

/** One document of the given MIME types; nothing when the person changed their mind. */
export const pickDocument = (types: string[]) => ownerOnly(undefined, () => open(types));
