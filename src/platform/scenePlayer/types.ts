import type { StyleProp, ViewStyle } from 'react-native';

export type SceneLayer = { nm?: string; ty: number; ip: number; op: number; [field: string]: unknown };

/** A vector scene in the Lottie format: as much of it as the application reads itself. */
export type Scene = {
  v: string;
  fr: number;
  ip: number;
  op: number;
  w: number;
  h: number;
  nm?: string;
  ddd?: number;
  assets: unknown[];
  layers: SceneLayer[];
  /** The marker "still" names the frame that stands for the whole scene where motion is unwelcome. */
  markers?: { cm: string; tm: number; dr: number }[];
};

export type ColorFilter = {
  /** The name of a layer, or a way into it: "layer.group.fill". */
  keypath: string;
  color: string;
};

export type ScenePlayerProps = {
  source: Scene;
  /** On unless switched off: the scene starts as soon as it is shown. */
  autoPlay?: boolean;
  /** The scene repeats until its view goes: on for loaders, which have no still frame, off for all others. */
  loop?: boolean;
  /** Length of one run in milliseconds; without it the scene keeps its own pace. */
  duration?: number;
  /** Times its own pace; `duration` goes before it. */
  speed?: number;
  /** From 0 to 1: the scene stands still at this part of its length. */
  progress?: number;
  colorFilters?: ColorFilter[];
  /** Told once the scene has run to its end, when it doesn't loop. */
  onEnd?: () => void;
  /** A side that the style leaves open follows from the scene's proportions. */
  style?: StyleProp<ViewStyle>;
};
