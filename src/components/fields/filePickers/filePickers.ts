import type { ChosenFile } from '../../../api';
import { t } from '../../../i18n';
import { showSystemAlert } from '../../../platform/alert';
import { pickDocument } from '../../../platform/documentPicker';
import { imagePicker, type PickedAsset, type PickOptions, type PickResult } from '../../../platform/imagePicker';
import { type PermissionKind, permissions } from '../../../platform/permissions';
import { setToast } from '../../../store';
import { LIMIT_FILE_SIZE } from '../../../tables';

/** A picture or film that was picked, as the platform takes it. */
export interface PickedFile {
  name: string;
  /** Bytes. */
  size: number;
  /** MIME type. */
  type: string;
  uri: string;
  /** The content, of pictures. */
  base64?: string;
  /** What the phone told of it. */
  original?: PickedAsset;
}

const nameOf = ({ type }: PickedAsset) => `${Date.now()}.${type.split('/')[1]}`;
/** A browser's address of a file doesn't end in its name. */
const ownNameOf = (asset: PickedAsset) => asset.fileName ?? asset.uri.split('/').pop() ?? nameOf(asset);

/** A picture is named by the moment. */
export const toFile = (asset: PickedAsset): PickedFile => ({
  name: nameOf(asset),
  size: asset.fileSize,
  type: asset.type,
  uri: asset.uri,
  base64: asset.base64,
});

/** Asks for a permission; where it was refused before, offers the way to the phone's settings. */
export async function getPermissionAsync(kind: PermissionKind): Promise<void> {
  try {
    const before = await permissions.check(kind);
    await permissions.request(kind);
    if (before !== 'denied' && before !== 'blocked') return;
    await showSystemAlert({
      title: t('upload_files.refused.title'),
      message: t('upload_files.refused.des', { permission: t(`upload_files.refused.${kind}`) }),
      buttons: [
        { text: t('upload_files.refused.go'), onPress: () => void permissions.openSettings() },
        { text: t('common.button.cancel'), style: 'cancel' },
      ],
      cancelable: true,
    });
  } catch {
    // The person stays where they are.
  }
}

/** Whether a file of so many bytes may be sent; if not, the customer is told. */
export function checkSize(bytes = 0): boolean {
  if (bytes <= LIMIT_FILE_SIZE) return true;
  const message_props = { value: `${LIMIT_FILE_SIZE / 1024 / 1024}MB` };
  const message = 'account_activity_detail.deposit.zendesk.file_large_too';
  setToast({ message, message_props, no_send_report: true });
  return false;
}

async function take(
  picking: Promise<PickResult>,
  kind: PermissionKind,
  callback: (file: PickedFile) => unknown,
  read: (asset: PickedAsset) => PickedFile,
) {
  const result = await picking;
  if ('failed' in result) await getPermissionAsync(kind);
  if ('asset' in result) callback(read(result.asset));
}

/** One picture or film from the photo library. Nothing is called when the person changes their mind. */
export const pickImageAsync = (callback: (file: PickedFile) => unknown, options: PickOptions = {}) =>
  take(imagePicker.library(options), 'photos', callback, (asset) => ({
    ...toFile(asset),
    name: options.mediaType === 'video' ? ownNameOf(asset) : nameOf(asset),
    original: asset,
  }));

export const takePictureAsync = (callback: (file: PickedFile) => unknown, options: PickOptions = {}) =>
  take(imagePicker.camera(options), 'camera', callback, (asset) => ({ ...toFile(asset), original: asset }));

/** One picture from the photo library, as a file: without its content. */
export async function chooseImage(): Promise<ChosenFile | undefined> {
  const result = await imagePicker.library({ base64: false });
  if ('failed' in result) await getPermissionAsync('photos');
  if (!('asset' in result)) return undefined;
  const { uri, type, fileName, fileSize, file } = result.asset;
  return { uri, type, name: fileName ?? uri.split('/').at(-1) ?? '', size: fileSize, file };
}

/** One picture or PDF from the phone's documents. */
export async function chooseDocument(
  callback: (document: Awaited<ReturnType<typeof pickDocument>> & object) => unknown,
) {
  const document = await pickDocument(['image/*', 'application/pdf']).catch(() => undefined);
  if (document) callback(document);
}
