import { type AudioPlayer, createAudioPlayer, setAudioModeAsync } from 'expo-audio';
import { isOpen, onLocked } from '../../navigation/navigationRef';
import type { Play, SoundFile } from './types';

export type * from './types';

/** Heard also while the phone is set to silent, as music is. */
let isMode = false;
function setMode() {
  if (isMode) return;
  isMode = true;
  setAudioModeAsync({ playsInSilentMode: true }).catch(() => undefined);
}

function open(file: SoundFile, volume: number): AudioPlayer | undefined {
  try {
    setMode();
    const player = createAudioPlayer(file as number);
    player.volume = volume;
    if (isOpen()) player.play();
    return player;
  } catch {
    return undefined;
  }
}

export const play: Play = (file, volume) => {
  const player = open(file, volume);
  const forget = onLocked(() => player?.pause());
  let isOver = false;
  return {
    release: () => {
      if (isOver) return;
      isOver = true;
      forget();
      player?.remove();
    },
  };
};
