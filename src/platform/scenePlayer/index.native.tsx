import LottieView from 'lottie-react-native';
import { StyleSheet, View } from 'react-native';
import { usePlay } from './play';
import type { ScenePlayerProps } from './types';

export type { ColorFilter, Scene, ScenePlayerProps } from './types';

/** Plays an animated drawing. It tells nothing by itself: whoever shows a loader names what is loading. */
export function ScenePlayer(props: ScenePlayerProps) {
  const { autoPlay = true, onEnd, style } = props;
  const { scene, speed, still, loop, size } = usePlay(props);
  return (
    <View
      style={[size, style]}
      pointerEvents="none"
      importantForAccessibility="no-hide-descendants"
      accessibilityElementsHidden
    >
      <LottieView
        // The phone's player reads `autoPlay` once.
        key={still === undefined ? 'runs' : 'stands'}
        source={scene}
        autoPlay={autoPlay && still === undefined}
        loop={loop}
        speed={speed}
        progress={still}
        onAnimationFinish={(cancelled) => {
          if (!cancelled) onEnd?.();
        }}
        style={StyleSheet.absoluteFill}
      />
    </View>
  );
}
