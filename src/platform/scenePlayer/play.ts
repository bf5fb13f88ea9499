import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import { useReducedMotion } from './reducedMotion';
import { tinted } from './tint';
import type { Scene, ScenePlayerProps } from './types';

/** The frame in which a drawing is whole; a loader has none. */
const stillOf = ({ markers }: Scene) => markers?.find((marker) => marker.cm === 'still');

/** The pace and, for a scene that doesn't move, the part of its length at which it stands. */
function paceOf(props: ScenePlayerProps, calm: boolean): { speed: number; still?: number } {
  const { source, duration, progress } = props;
  const frames = source.op - source.ip;
  const speed = duration ? ((frames / source.fr) * 1000) / duration : (props.speed ?? 1);
  if (progress !== undefined) return { speed, still: Math.min(Math.max(progress, 0), 1) };
  if (!calm) return { speed };
  const still = stillOf(source);
  // What has no such frame is a loader: it has to show that something is going on, but may do so slowly.
  return still ? { speed, still: (still.tm - source.ip) / frames } : { speed: speed / 2 };
}

/** What a style leaves open of a scene's size: the missing side, or the size in which it was drawn. */
function sizeOf({ w, h }: Scene, style: ScenePlayerProps['style']) {
  const { width, height, flex, position, left, right } = StyleSheet.flatten(style) ?? {};
  const wide = width !== undefined || (position === 'absolute' && left !== undefined && right !== undefined);
  if (flex !== undefined || (wide && height !== undefined)) return undefined;
  return wide || height !== undefined ? { aspectRatio: w / h } : { width: w, height: h };
}

/** What both players do alike: colours, pace, size, and the end of a scene that isn't let run. */
export function usePlay(props: ScenePlayerProps) {
  const { source, progress, colorFilters, style } = props;
  // A loader goes on while something does; a drawing that never rested would keep the whole phone awake.
  const { loop = !stillOf(source) } = props;
  const { speed, still } = paceOf(props, useReducedMotion());
  const ended = useEffectEvent(() => props.onEnd?.());
  const skipped = !loop && still !== undefined && progress === undefined;
  useEffect(() => {
    if (skipped) ended();
  }, [skipped]);
  return { scene: tinted(source, colorFilters), speed, still, loop, size: sizeOf(source, style) };
}
