import type { PickedFile } from '../../../components/fields/filePickers';
import { checkSize, chooseDocument, pickImageAsync, takePictureAsync } from '../../../components/fields/filePickers';
import type { PastedFile } from '../../../platform/pasteArea';

/** A file that waits to go out with a message. */
export type Attachment = PickedFile & { file?: Blob };

/** An address inside the browser doesn't say what it leads to: the name goes behind it. */
const withName = (uri: string, name: string) => (uri.startsWith('blob:') ? `${uri}#${encodeURIComponent(name)}` : uri);

const taking = (take: (file: Attachment) => void) => (file: PickedFile | PastedFile) => {
  if (!checkSize(file.size)) return;
  const { name, size, type, uri } = file;
  const handle = 'original' in file ? file.original?.file : 'file' in file ? file.file : undefined;
  take({ name, size, type, uri: withName(uri, name), file: handle });
};

/** A photo is many megabytes as text: it goes out as the file that it is. */
const asFile = { base64: false };
export const takePhoto = (take: (file: Attachment) => void) => takePictureAsync(taking(take), asFile);
export const choosePhoto = (take: (file: Attachment) => void) => pickImageAsync(taking(take), asFile);
export const chooseFile = (take: (file: Attachment) => void) =>
  chooseDocument((document) => taking(take)({ ...document, size: document.size ?? 0 }));
export const takePasted = (file: PastedFile, take: (file: Attachment) => void) => taking(take)(file);

/** Two files can have one name, by which they are told apart: the second is given another. */
export function withFile(files: Attachment[], file: Attachment): Attachment[] {
  const isTaken = (name: string) => files.some((one) => one.name === name);
  let { name } = file;
  for (let count = 2; isTaken(name); count += 1) name = `${count}-${file.name}`;
  return [...files, { ...file, name }];
}
