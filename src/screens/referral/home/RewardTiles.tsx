import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '../../../components';
import { Colors, fontFamily, useNarrow } from '../../../theme';

export interface RewardTile {
  title: string;
  desc: string;
  /** A text key: it stands on the corner. */
  ribbon?: string;
}

interface RewardTilesProps {
  tiles: RewardTile[];
  /** Of each tile, where they don't share the row's width. */
  width?: number;
}

/** “30-day” doesn't break after its number. */
const keptTogether = (text: string) => text.replace(/(\d)-/g, '$1\u2011');

/** What is to be earned, one thing plus another. */
export function RewardTiles({ tiles, width }: RewardTilesProps) {
  const isNarrow = useNarrow();
  const isTight = tiles.length > 2 && width === undefined && !isNarrow;
  const share = (index: number) => {
    if (isNarrow) return styles.below;
    // The first one has most to say.
    return isTight && index === 0 ? styles.first : styles.share;
  };
  return (
    <View style={[styles.row, width === undefined && styles.wide, isNarrow && styles.column]}>
      {tiles.map(({ title, desc, ribbon }, index) => (
        <Fragment key={title}>
          {index > 0 && <Text originalValue="+" style={[styles.plus, isTight && styles.tightPlus]} />}
          <View style={[styles.tile, isTight && styles.tight, width === undefined ? share(index) : { width }]}>
            {ribbon && (
              <View style={styles.ribbon}>
                <Text value={ribbon} maxFontSizeMultiplier={1.3} style={styles.ribbonText} />
              </View>
            )}
            <Text
              originalValue={title}
              numberOfLines={1}
              adjustsFontSizeToFit
              maxFontSizeMultiplier={1.6}
              style={styles.title}
            />
            <Text originalValue={keptTogether(desc)} style={[styles.desc, isTight && styles.tightDesc]} />
          </View>
        </Fragment>
      ))}
    </View>
  );
}

const green = '#44D7B6';

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'stretch', gap: 4 },
  wide: { width: '100%' },
  column: { flexDirection: 'column' },
  tile: {
    alignItems: 'center',
    paddingVertical: 16,
    paddingHorizontal: 10,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: '#FFFFFF2E',
    backgroundColor: '#FFFFFF14',
  },
  tight: { paddingHorizontal: 6 },
  share: { flex: 1, minWidth: 0 },
  first: { flex: 1.25, minWidth: 0 },
  below: { width: '100%' },
  plus: {
    alignSelf: 'center',
    width: 22,
    fontFamily: fontFamily.primary.medium,
    fontSize: 28,
    lineHeight: 34,
    textAlign: 'center',
    color: green,
  },
  tightPlus: { width: 14, fontSize: 22 },
  title: { fontFamily: fontFamily.primary.bold, fontSize: 32, lineHeight: 40, textAlign: 'center', color: green },
  desc: { marginTop: 4, fontSize: 13, lineHeight: 18, textAlign: 'center', color: '#E3E7F1' },
  tightDesc: { fontSize: 12, lineHeight: 16 },
  ribbon: {
    position: 'absolute',
    top: -9,
    right: -1,
    paddingVertical: 2,
    paddingHorizontal: 8,
    borderRadius: 10,
    backgroundColor: Colors.alizarinCrimson,
  },
  ribbonText: { fontFamily: fontFamily.primary.semiBold, fontSize: 11, lineHeight: 15, color: Colors.white },
});
