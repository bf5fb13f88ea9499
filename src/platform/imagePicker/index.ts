import * as picker from 'expo-image-picker';
import { ownerOnly } from '../ownerOnly';
import type { ImagePicker, PickOptions, PickResult } from './types';

export type * from './types';

const cancelled: PickResult = { cancelled: true };
const typeOf = (kind: string | null | undefined) => (kind === 'video' ? 'video/mp4' : 'image/jpeg');

function read(result: picker.ImagePickerResult): PickResult {
  const asset = result.assets?.[0];
  if (result.canceled || !asset) return cancelled;
  return {
    asset: {
      uri: asset.uri,
      type: asset.mimeType ?? typeOf(asset.type),
      fileName: asset.fileName ?? undefined,
      fileSize: asset.fileSize ?? 0,
      base64: asset.base64 ?? undefined,
      file: asset.file,
    },
  };
}

async function open(source: 'library' | 'camera', options: PickOptions = {}): Promise<PickResult> {
  const wanted = {
    quality: 1,
    base64: options.base64 ?? true,
    mediaTypes: options.mediaType === 'video' ? ('videos' as const) : ('images' as const),
    cameraType: options.cameraType === 'front' ? picker.CameraType.front : picker.CameraType.back,
    // An iPhone's own kind of picture can't be seen on most other devices: it hands over a JPEG instead.
    preferredAssetRepresentationMode: picker.UIImagePickerPreferredAssetRepresentationMode.Compatible,
  };
  try {
    if (source === 'library') return read(await picker.launchImageLibraryAsync(wanted));
    const { granted } = await picker.requestCameraPermissionsAsync();
    return granted ? read(await picker.launchCameraAsync(wanted)) : { failed: true };
  } catch {
    return { failed: true };
  }
}

/** The phone's own windows for photos; a browser opens its file window. What is taken stays in the cache folder. */
export const imagePicker: ImagePicker = {
  library: (options) => ownerOnly<PickResult>(cancelled, () => open('library', options)),
  camera: (options) => ownerOnly<PickResult>(cancelled, () => open('camera', options)),
};
