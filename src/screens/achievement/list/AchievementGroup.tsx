/*
 * Draws a section of badges as a title with a help tip above a row that scrolls sideways. An entry
 * that is an array becomes one card for the whole group, and a single badge gets a card of its
 * own. The memo skips drawing while the same section object is passed.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { ScrollRow, Tooltips } from '../../../components';
import { Colors, fontFamily, MainHorizontal } from '../../../theme';
import { AchievementItem, AchievementItemGroup } from './AchievementItem';
import type { Section } from './rules';

/** A section of badges side by side. */
export const AchievementGroup = memo(({ group: { title, data } }: { group: Section }) => {
  // The section's title doubles as a translation key: "getting" needs both
  // "achievement.section.getting" and "achievement.section.getting_help".
  const label = `achievement.section.${title}`;
  return (
    <View style={styles.section}>
      <View style={styles.title}>
        <Tooltips label={label} des={`${label}_help`} labelStyle={styles.label} iconWidth={14} iconHeight={14} />
      </View>
      <ScrollRow contentContainerStyle={[styles.row, data.length === 1 && styles.centred]}>
        {data.map((entry, index) => {
          // The cards at the ends take the page margin. A lone entry is first and last at once, so
          // it gets both.
          const place = { isFirst: index === 0, isLast: index === data.length - 1 };
          return Array.isArray(entry) ? (
            <AchievementItemGroup key={entry[0]?.Type} items={entry} {...place} />
          ) : (
            <AchievementItem key={entry.Type} item={entry} {...place} />
          );
        })}
      </ScrollRow>
    </View>
  );
});

const styles = StyleSheet.create({
  section: { marginTop: 35 },
  title: { flexDirection: 'row', marginBottom: 14, paddingHorizontal: MainHorizontal },
  label: { fontFamily: fontFamily.primary.bold, fontSize: 18, lineHeight: 24, color: Colors.white },
  // The mark of a won badge reaches beyond its card.
  row: { flexGrow: 1, paddingTop: 8 },
  centred: { justifyContent: 'center' },
});
