import { scanFromURLAsync } from 'expo-camera';
import { prepareReader } from './prepareReader';

prepareReader();

export const readPicture = async (uri: string): Promise<string[]> =>
  (await scanFromURLAsync(uri, ['qr'])).map(({ data }) => data);
