import { isOpen, onLocked } from '../../navigation/navigationRef';
import type { Play } from './types';

export type * from './types';

export const play: Play = (file, volume) => {
  const sound = new Audio(typeof file === 'object' ? file.uri : String(file));
  sound.volume = volume;
  const forget = onLocked(() => sound.pause());
  if (isOpen()) sound.play().catch(() => undefined);
  return {
    release: () => {
      forget();
      sound.pause();
      sound.removeAttribute('src');
    },
  };
};
