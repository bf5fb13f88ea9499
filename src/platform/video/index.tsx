import { type CSSProperties, useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { VideoProps } from './types';

export type * from './types';

/** A video that begins anew at its end, cut to fill its place. It rests while it is out of sight. */
export function Video(props: VideoProps) {
  const { source, label, paused, controls = false, muted = false, onLoaded, onFailed, style } = props;
  const video = useRef<HTMLVideoElement>(null);
  const [isSeen, setSeen] = useState(false);
  // An iPhone that saves its battery lets no video begin by itself: whoever wants to see it presses the player's button.
  const [isHeld, setHeld] = useState(false);
  const onHeld = useEffectEvent((reason: unknown) => {
    if (!(reason instanceof DOMException && reason.name === 'NotAllowedError')) return;
    setHeld(true);
    onLoaded?.();
  });
  useEffect(() => {
    const watcher = new IntersectionObserver(([entry]) => setSeen(entry?.isIntersecting ?? false));
    if (video.current) watcher.observe(video.current);
    return () => watcher.disconnect();
  }, []);
  useEffect(() => {
    if (paused || !isSeen) video.current?.pause();
    else video.current?.play().catch(onHeld);
  }, [paused, isSeen]);
  return (
    <video
      ref={video}
      src={source}
      aria-label={label}
      loop
      muted={muted}
      playsInline
      controls={controls || isHeld}
      preload="metadata"
      onLoadedData={onLoaded}
      onError={onFailed}
      style={{ ...(StyleSheet.flatten(style) as CSSProperties), objectFit: 'cover' }}
    />
  );
}
