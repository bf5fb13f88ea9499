import type { AnimationItem } from 'lottie-web';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { View } from 'react-native';
import { usePlay } from './play';
import type { ScenePlayerProps } from './types';

export type { ColorFilter, Scene, ScenePlayerProps } from './types';

/** Plays an animated drawing. It tells nothing by itself: whoever shows a loader names what is loading. */
export function ScenePlayer(props: ScenePlayerProps) {
  const { autoPlay = true, style } = props;
  const { scene, speed, still, loop, size } = usePlay(props);
  const box = useRef<View>(null);
  const [animation, setAnimation] = useState<AnimationItem>();
  const ended = useEffectEvent(() => {
    if (!loop) props.onEnd?.();
  });

  useEffect(() => {
    let shown: AnimationItem | undefined;
    let gone = false;
    import('lottie-web/build/player/lottie_light').then(({ default: player }) => {
      if (gone) return;
      shown = player.loadAnimation({
        container: box.current as unknown as Element,
        // The player writes into what it plays.
        animationData: structuredClone(scene),
        renderer: 'svg',
        autoplay: false,
      });
      setAnimation(shown);
    }, ended);
    return () => {
      gone = true;
      shown?.destroy();
      setAnimation(undefined);
    };
  }, [scene]);

  useEffect(() => {
    if (!animation) return;
    animation.loop = loop;
    animation.setSpeed(speed);
    if (still !== undefined) {
      animation.goToAndStop(Math.min(still * animation.totalFrames, animation.totalFrames - 0.01), true);
      return;
    }
    if (!autoPlay) return;
    if (!loop) {
      animation.goToAndPlay(0, true);
      const forget = animation.addEventListener('complete', ended);
      // A player that has gone has no listeners left to forget.
      return () => animation.renderer && forget();
    }
    // A loader on a screen that lies below another costs nothing.
    const watcher = new IntersectionObserver(([entry]) =>
      entry?.isIntersecting ? animation.play() : animation.pause(),
    );
    watcher.observe(box.current as unknown as Element);
    return () => watcher.disconnect();
  }, [animation, autoPlay, loop, speed, still]);

  return <View ref={box} aria-hidden style={[size, style, { pointerEvents: 'none' }]} />;
}
