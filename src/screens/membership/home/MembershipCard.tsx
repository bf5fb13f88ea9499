/*
 * Puts one CardItem for each entry of the settings into a horizontal row and scrolls to the
 * customer's level. The first scroll waits until the row reports its content size; after that, a
 * changed target moves it again.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { type ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { ScrollRow } from '../../../components';
import type { Membership } from '../../../store';
import { MainHorizontal } from '../../../theme';
import type { MembershipSettings } from '../../../utils';
import { CardItem } from './CardItem';

interface MembershipCardProps {
  membership: Membership;
  settings: MembershipSettings;
  /** The card that is brought into sight. */
  currentLevel: number;
  isExplained?: boolean;
}

/** The levels side by side, and the customer's own in sight. */
export function MembershipCard({ membership, settings, currentLevel, isExplained = false }: MembershipCardProps) {
  const row = useRef<ScrollView>(null);
  const width = useWindowDimensions().width - 2 * MainHorizontal - 10;
  const levels = Object.entries(settings);
  // Levels count from 1 here: with four entries, level 4 is the last.
  const isLast = currentLevel === levels.length;
  const target = (currentLevel - 1) * width + (isLast ? 2 * MainHorizontal : (2 * MainHorizontal) / 3);
  // Once the row knows how long it is.
  const isThere = useRef(false);
  // Level 0 gives a negative target, which is held at 0, the start of the row.
  const move = () => row.current?.scrollTo({ x: Math.max(target, 0), y: 0, animated: true });
  // Another level, or a phone that was turned.
  const moveAgain = useEffectEvent((_to: number) => isThere.current && move());
  useEffect(() => {
    moveAgain(target);
  }, [target]);
  return (
    <ScrollRow
      ref={row}
      onContentSizeChange={() => {
        // Later size changes must not pull the row back from where the customer has scrolled.
        if (isThere.current) return;
        isThere.current = true;
        move();
      }}
      style={styles.row}
      contentContainerStyle={styles.content}
    >
      {levels.map(([key, level]) => (
        <View key={key} style={[styles.item, { width }]}>
          <CardItem level={level} membership={membership} currentLevel={currentLevel} isExplained={isExplained} />
        </View>
      ))}
    </ScrollRow>
  );
}

const styles = StyleSheet.create({
  row: { marginTop: 30, marginHorizontal: -MainHorizontal },
  content: { paddingRight: MainHorizontal },
  item: { marginLeft: MainHorizontal },
});
