/** What `require` gives for a sound of the application. */
export type SoundFile = number | string | { uri: string };

export interface PlayingSound {
  /** It ends, and its memory is free again. */
  release(): void;
}

/** Plays a sound once, from 0 (silent) to 1. Whatever fails is not heard, and nothing is heard once the lock closes. */
export type Play = (file: SoundFile, volume: number) => PlayingSound;
