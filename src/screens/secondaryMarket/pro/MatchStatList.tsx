/*
 * Lays out the latest rate, its change, the high, the low and the volume in a row that scrolls
 * sideways. `MatchStatList` formats the figures and hands them as finished strings to
 * `MatchStatItem`, which only draws them.
 */
import { useWindowDimensions, View } from 'react-native';
import type { MatchStats } from '../../../api';
import { ScrollRow, Text } from '../../../components';
import type { TextKey } from '../../../i18n';
import { MainHorizontal } from '../../../theme';
import { Utils } from '../../../utils';
import { MatchStatItemStyle as styles } from './ProStyle';

interface MatchStatItemProps {
  label: TextKey;
  value: string;
}

function MatchStatItem({ label, value }: MatchStatItemProps) {
  // A third of the window, less four margins, is the least width. It is a minimum and no fixed
  // size: a long volume widens its item, and the row scrolls.
  const minWidth = (useWindowDimensions().width - 4 * MainHorizontal) / 3;
  return (
    <View style={[styles.item, { minWidth }]}>
      <Text value={label} style={styles.label} />
      <Text originalValue={value} style={styles.value} />
    </View>
  );
}

/** The last day of the market in five figures. Nobody has told them yet where there are no `stats`. */
export function MatchStatList({ stats }: { stats?: MatchStats }) {
  // Its argument may be undefined: without `stats` the labels stay in place, and the formatters
  // decide what stands for a missing figure.
  const percent = (rate: MatchStats['last_rate']) => Utils.formatPercent(rate, 2);
  return (
    <ScrollRow contentContainerStyle={styles.row} showsHorizontalScrollIndicator={false}>
      <MatchStatItem label="pro.latest_match" value={percent(stats?.last_rate)} />
      <MatchStatItem label="pro.24h_change" value={percent(stats?.diff_rate)} />
      <MatchStatItem label="pro.24h_high" value={percent(stats?.max_rate)} />
      <MatchStatItem label="pro.24h_low" value={percent(stats?.min_rate)} />
      <MatchStatItem label="pro.24h_volume" value={Utils.formatDollars(stats?.volume)} />
    </ScrollRow>
  );
}
