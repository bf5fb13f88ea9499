import { Platform } from 'react-native';
import { writable } from './fileName';
import type { Download, Files } from './types';

export type * from './types';

const load = async () => (await import('react-native-blob-util')).default;

async function keepOnAndroid({ path, mimeType }: Download, name: string) {
  const blobs = await load();
  const target = `${blobs.fs.dirs.LegacyDownloadDir}/${name}`;
  if (Number(Platform.Version) >= 29) {
    await blobs.MediaCollection.copyToMediaStore({ name, parentFolder: '', mimeType }, 'Download', path);
  } else {
    await blobs.fs.cp(path, target);
  }
  // The file is saved; without a notification the person finds it in the Downloads folder all the same.
  await blobs.android
    .addCompleteDownload({
      title: name,
      description: 'Downloading file.',
      mime: mimeType,
      path: target,
      showNotification: true,
    })
    .catch(() => undefined);
}

async function keepOnIOS({ path }: Download, name: string) {
  const blobs = await load();
  const target = `${blobs.fs.dirs.DocumentDir}/${name}`;
  await blobs.fs.cp(path, target);
  blobs.ios.previewDocument(target);
}

const papers = 'Papers';
let count = 0;
/**
 * Below the phone's cache: ours, those of the camera and of the phone's own windows, and the pictures that Android has
 * drawn from an address: identity papers are among them, and it keeps them whatever the server says.
 */
const passing = [papers, 'Camera', 'ImagePicker', 'DocumentPicker', 'image_cache'];

export const files: Files = {
  async download(url, headers, extension) {
    const blobs = await load();
    const path = `${blobs.fs.dirs.CacheDir}/${papers}/${Date.now()}-${count++}.${extension}`;
    const answer = await blobs.config({ path }).fetch('GET', url, headers);
    const { status, headers: given } = answer.info();
    const type = given['content-type'] ?? given['Content-Type'];
    return { status, mimeType: typeof type === 'string' ? type : 'application/octet-stream', path: answer.path() };
  },
  keep: (download, name) => (Platform.OS === 'android' ? keepOnAndroid : keepOnIOS)(download, writable(name)),
  async clear() {
    const { fs } = await load();
    // One that was never made can't be deleted.
    await Promise.all(passing.map((folder) => fs.unlink(`${fs.dirs.CacheDir}/${folder}`).catch(() => undefined)));
  },
};
