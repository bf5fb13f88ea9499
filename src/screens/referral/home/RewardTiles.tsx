import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '../../../components';
import { Colors, fontFamily } from '../../../theme';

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

/** What is to be earned, one thing plus another. */
export const RewardTiles = ({ tiles, width }: RewardTilesProps) => (
  <View style={[styles.row, width === undefined && styles.wide]}>
    {tiles.map(({ title, desc, ribbon }, index) => (
      <Fragment key={title}>
        {index > 0 && <Text originalValue="+" style={styles.plus} />}
        <View style={[styles.tile, width === undefined ? styles.share : { width }]}>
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
          <Text originalValue={desc} style={styles.desc} />
        </View>
      </Fragment>
    ))}
  </View>
);

const green = '#44D7B6';

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'stretch', gap: 4 },
  wide: { width: '100%' },
  tile: {
    alignItems: 'center',
    paddingVertical: 16,
    paddingHorizontal: 10,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: '#FFFFFF2E',
    backgroundColor: '#FFFFFF14',
  },
  share: { flex: 1, minWidth: 0 },
  plus: {
    alignSelf: 'center',
    width: 22,
    fontFamily: fontFamily.primary.medium,
    fontSize: 28,
    lineHeight: 34,
    textAlign: 'center',
    color: green,
  },
  title: { fontFamily: fontFamily.primary.bold, fontSize: 32, lineHeight: 40, textAlign: 'center', color: green },
  desc: { marginTop: 4, fontSize: 13, lineHeight: 18, textAlign: 'center', color: '#E3E7F1' },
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
