import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import type { NFTItem } from '../../../api';
import { Text } from '../../../components';
import { useProfile } from '../../../store';
import { Colors, fontFamily } from '../../../theme';
import { Utils } from '../../../utils';
import { uniqueNumber } from '../parts/rewards';

interface InfoUniqueInfoProps {
  /** A text key. */
  label: string;
  /** A ready text. */
  value?: string;
  valueStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
}

export const InfoUniqueInfo = ({ label, value = '-', valueStyle, containerStyle }: InfoUniqueInfoProps) => (
  <View style={[styles.info, containerStyle]}>
    <Text value={label} style={[styles.label, valueStyle]} />
    <Text originalValue={value} style={[styles.value, valueStyle]} />
  </View>
);

/** The number of an NFT, and whose it is. */
export function InfoUnique({ item }: { item: NFTItem }) {
  const profile = useProfile();
  return (
    <View style={styles.row}>
      <InfoUniqueInfo label="nft_reward.your_unique" value={uniqueNumber(item)} />
      <InfoUniqueInfo
        label="nft_reward.owner"
        value={Utils.getUserName(profile)}
        valueStyle={styles.right}
        containerStyle={styles.end}
      />
    </View>
  );
}

export const Separator = () => <View style={styles.line} />;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 10 },
  info: { flexShrink: 1, rowGap: 4 },
  end: { flexGrow: 1, alignItems: 'flex-end' },
  label: { fontSize: 11, lineHeight: 15, textTransform: 'uppercase', color: Colors.doveGray2 },
  value: { fontFamily: fontFamily.primary.bold, fontSize: 15, lineHeight: 21 },
  right: { textAlign: 'right' },
  line: { height: 0.5, backgroundColor: '#B0B0B0' },
});
