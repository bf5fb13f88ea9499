import { LinearGradient } from 'expo-linear-gradient';
import { Animated, Pressable, type StyleProp, type ViewStyle } from 'react-native';
import { Text } from '../../../components/display/text';
import type { TextKey } from '../../../i18n';
import { type Scene, ScenePlayer } from '../../../platform/scenePlayer';
import { BrenmoorBottomMenuStyle as styles } from './BrenmoorBottomMenuStyle';

interface QuickActionProps {
  label: TextKey;
  scene: Scene;
  /** Of the moving picture. */
  size: number;
  /** From 0, hidden, to 1. */
  shown: Animated.Value;
  style: StyleProp<ViewStyle>;
  onPress: () => void;
}

/** It swells while it comes and goes. */
export function QuickAction({ label, scene, size, shown, style, onPress }: QuickActionProps) {
  const scale = shown.interpolate({ inputRange: [0, 0.6, 1], outputRange: [0.7, 1.08, 1] });
  return (
    <Animated.View style={[styles.entry, style, { opacity: shown, transform: [{ scale }] }]}>
      <Pressable role="button" onPress={onPress} style={({ pressed }) => [styles.entryButton, pressed && styles.down]}>
        <LinearGradient colors={['#3F56C9', '#151E63']} style={styles.circle}>
          <ScenePlayer source={scene} style={{ width: size, height: size }} />
        </LinearGradient>
        <Text value={label} style={styles.label} />
      </Pressable>
    </Animated.View>
  );
}
