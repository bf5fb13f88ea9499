import type { ReactNode } from 'react';
import { Pressable, StyleSheet } from 'react-native';

interface KeyButtonProps {
  label: string;
  onPress: () => void;
  children: ReactNode;
}

/** For those who have no finger to do the same with: it shows itself to the keyboard only. */
export const KeyButton = ({ label, onPress, children }: KeyButtonProps) => (
  <Pressable
    role="button"
    aria-label={label}
    onPress={onPress}
    style={(state) => [styles.button, 'focused' in state && Boolean(state.focused) && styles.shown]}
  >
    {children}
  </Pressable>
);

const styles = StyleSheet.create({
  button: { position: 'absolute', top: 0, right: 10, width: 1, height: 1, overflow: 'hidden' },
  shown: {
    zIndex: 1,
    width: 'auto',
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: '#33363F',
  },
});
