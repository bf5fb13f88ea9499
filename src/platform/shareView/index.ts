import { orRenew } from '../lateScripts';
import type { ShareView } from './types';

/** Most browsers share nothing: the picture is kept as a file. */
export const shareView: ShareView = async (view, name) => {
  const { captureRef } = await orRenew(() => import('react-native-view-shot'));
  const link = document.createElement('a');
  link.href = await captureRef(view, { format: 'png', quality: 0.9, result: 'data-uri' });
  link.download = name;
  link.click();
};
