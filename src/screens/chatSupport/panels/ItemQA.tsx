/*
 * Draws one question as a pressable row with its answer below, which is mounted only while open.
 * Head and answer are siblings in a fragment, so they take part directly in the parent's layout.
 */
import { useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { Text } from '../../../components';
import { moveNextLayout } from '../../../components/display/layoutMotion';
import { TurningPlus } from '../../../components/lists/faqs';
import { fontFamily } from '../../../theme';

/** A question that opens its answer. Both are text keys. */
export function ItemQA({ label, desc }: { label: string; desc: string }) {
  // Each question keeps its own state: it starts closed, and opening one doesn't close another.
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <Pressable
        role="button"
        aria-expanded={isOpen}
        onPress={() => {
          // Comes before the state change, because it is meant for the next layout, and that
          // change is what causes it.
          moveNextLayout();
          setOpen(!isOpen);
        }}
        style={({ pressed }) => [styles.head, pressed && styles.pressed]}
      >
        <Text value={label} style={styles.label} />
        <TurningPlus isOpen={isOpen} color="#A3A7B5" />
      </Pressable>
      {isOpen && <Text value={desc} style={styles.text} />}
    </>
  );
}

/**
 * The line on top belongs to the head, so it parts a question from the answer above it too.
 */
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
