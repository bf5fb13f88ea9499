import Plus from 'lucide-react-native/icons/plus';
import { useEffect, useState } from 'react';
import { Animated, Easing, Pressable, StyleSheet } from 'react-native';
import { nativeDriver, Text } from '../../../components';
import { moveNextLayout } from '../../../components/display/layoutMotion';
import { fontFamily } from '../../../theme';

/** A question that opens its answer. Both are text keys. */
export function ItemQA({ label, desc }: { label: string; desc: string }) {
  const [isOpen, setOpen] = useState(false);
  const [turn] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const toValue = isOpen ? 1 : 0;
    Animated.timing(turn, { toValue, duration: 200, easing: Easing.linear, useNativeDriver: nativeDriver }).start();
  }, [isOpen, turn]);
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '45deg'] });
  return (
    <>
      <Pressable
        role="button"
        aria-expanded={isOpen}
        onPress={() => {
          moveNextLayout();
          setOpen(!isOpen);
        }}
        style={({ pressed }) => [styles.head, pressed && styles.pressed]}
      >
        <Text value={label} style={styles.label} />
        <Animated.View style={{ transform: [{ rotate }] }}>
          <Plus size={20} color="#A3A7B5" />
        </Animated.View>
      </Pressable>
      {isOpen && <Text value={desc} style={styles.text} />}
    </>
  );
}

const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    minHeight: 52,
    borderTopWidth: 1,
    borderTopColor: '#26282F',
  },
  pressed: { opacity: 0.6 },
  label: { flex: 1, fontFamily: fontFamily.primary.semiBold, fontSize: 15, lineHeight: 20, color: '#E6E8EE' },
  text: { paddingBottom: 16, fontSize: 14, lineHeight: 21, color: '#B9BDC9' },
});
