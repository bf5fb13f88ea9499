import { uploadFile } from '../../../api';
import { chooseImage } from '../../../components/fields/filePickers';
import { setToast } from '../../../store';
import { LIMIT_FILE_SIZE } from '../../../tables';
import { type ErrorRecord, Utils } from '../../../utils';

/** Asks for a picture and stores it. Gives its address; nothing when there is none, which has been told by then. */
export async function storePicture(onUpload: () => void): Promise<string | undefined> {
  const file = await chooseImage();
  if (!file) return undefined;
  const refuse = (message: string, message_props?: object) => {
    setToast({ message, message_props: { ...message_props }, no_send_report: true });
    return undefined;
  };
  if (!/\.(jpg|jpeg|png)$/.test(file.name)) return refuse('community.file_invalid');
  if ((file.size ?? 0) > LIMIT_FILE_SIZE)
    return refuse('community.file_large_too', { size: LIMIT_FILE_SIZE / 1024 / 1024 });
  onUpload();
  try {
    return await uploadFile(file);
  } catch (error) {
    return refuse(Utils.getErrorRequestMessage(error as ErrorRecord));
  }
}
