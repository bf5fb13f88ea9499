import { type CSSProperties, useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { VideoProps } from './types';

export type * from './types';

/** A video that begins anew at its end, cut to fill its place. It rests while it is out of sight. */
export function Video(props: VideoProps) {
  const { source, label, paused, controls = false, muted = false, onLoaded, onFailed, style } = props;
  const video = useRef<HTMLVideoElement>(null);
  const [isSeen, setSeen] = useState(false);
  useEffect(() => {
    const watcher = new IntersectionObserver(([entry]) => setSeen(entry?.isIntersecting ?? false));
    if (video.current) watcher.observe(video.current);
    return () => watcher.disconnect();
  }, []);
  useEffect(() => {
    if (paused || !isSeen) video.current?.pause();
    else video.current?.play().catch(() => undefined);
  }, [paused, isSeen]);
  return (
    <video
      ref={video}
      src={source}
      aria-label={label}
      loop
      muted={muted}
      playsInline
      controls={controls}
      preload="metadata"
      onLoadedData={onLoaded}
      onError={onFailed}
      style={{ ...(StyleSheet.flatten(style) as CSSProperties), objectFit: 'cover' }}
    />
  );
}
