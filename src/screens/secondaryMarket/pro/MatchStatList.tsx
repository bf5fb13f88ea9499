import { useWindowDimensions, View } from 'react-native';
import type { MatchStats } from '../../../api';
import { ScrollRow, Text } from '../../../components';
import type { TextKey } from '../../../i18n';
import { MainHorizontal } from '../../../theme';
import { Utils } from '../../../utils';
import { MatchStatItemStyle as styles } from './ProStyle';

interface MatchStatItemProps {
  label: TextKey;
  value: MatchStats['last_rate'];
  before?: string;
  after?: string;
}

function MatchStatItem({ label, value, before = '', after = '%' }: MatchStatItemProps) {
  const minWidth = (useWindowDimensions().width - 4 * MainHorizontal) / 3;
  return (
    <View style={[styles.item, { minWidth }]}>
      <Text value={label} style={styles.label} />
      <Text
        originalValue={`${before}${Utils.formatMoneyByLocale(value || '0.0')} ${after}`.trim()}
        style={styles.value}
      />
    </View>
  );
}

/** The last day of the market in five figures. */
export const MatchStatList = ({ stats = {} }: { stats?: MatchStats }) => (
  <ScrollRow contentContainerStyle={styles.row} showsHorizontalScrollIndicator={false}>
    <MatchStatItem label="pro.latest_match" value={stats.last_rate} />
    <MatchStatItem label="pro.24h_change" value={stats.diff_rate} />
    <MatchStatItem label="pro.24h_high" value={stats.max_rate} />
    <MatchStatItem label="pro.24h_low" value={stats.min_rate} />
    <MatchStatItem label="pro.24h_volume" value={stats.volume} before="$" after="" />
  </ScrollRow>
);
