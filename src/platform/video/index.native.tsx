import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect, useEffectEvent } from 'react';
import type { VideoProps } from './types';

export type * from './types';

/** A video that begins anew at its end, cut to fill its place. What was seen once is kept on the phone. */
export function Video(props: VideoProps) {
  const { source, label, paused, controls = false, muted = false, style } = props;
  const player = useVideoPlayer({ uri: source, useCaching: true }, (made) => {
    made.loop = true;
  });
  const tell = useEffectEvent((status: string) => {
    if (status === 'readyToPlay') props.onLoaded?.();
    if (status === 'error') props.onFailed?.();
  });
  useEffect(() => {
    const listener = player.addListener('statusChange', ({ status }) => tell(status));
    return () => listener.remove();
  }, [player]);
  useEffect(() => {
    player.muted = muted;
    if (paused) player.pause();
    else player.play();
  }, [player, paused, muted]);
  return (
    <VideoView
      player={player}
      contentFit="cover"
      nativeControls={controls}
      accessible
      accessibilityLabel={label}
      style={style}
    />
  );
}
