import type { Drawing } from '../drawing';

/** A bitmap and how it comes about. */
export interface Picture {
  /** Where it goes, from the folder of all images. */
  file: string;
  /** Its box in layout units, and how many pixels one of them gets: 2 unless it has no fine lines. */
  size: [width: number, height: number];
  scale?: number;
  /** At most this many colours: 256 unless fewer do. */
  colors?: number;
  art: Drawing;
}
