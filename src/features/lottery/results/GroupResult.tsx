/*
 * Loads the summary of rewards for one week and shows a row for each class of matches: stars for
 * the matched numbers, the amount and the count. The class code goes through `rangeRewards`, which
 * splits it into regular numbers and bonus ball for the stars. Until there is data, a placeholder
 * or a failure with a retry stands in its place.
 */
import { StyleSheet, View } from 'react-native';
import { LotteryServices, useLoad } from '../../../api';
import { Images } from '../../../assets/images';
import { LoadingNumber } from '../../../components/display/loadingNumber';
import { Text } from '../../../components/display/text';
import { LoadFailed } from '../../../components/pages/loadFailed';
import { Colors, fontFamily } from '../../../theme';
import { Utils } from '../../../utils';
import { rangeRewards } from './rangeRewards';

const star = { width: 16, height: 16 } as const;
const bonusColor = '#FFB14E';

/**
 * Code 13 splits into 3 regular and 1 bonus: three white stars, a plus and an orange one, heard as
 * "3 + bonus". Code 10 shows the bonus star alone, without a plus.
 */
function Stars({ matched }: { matched: number }) {
  const { normal, ball } = rangeRewards(matched) ?? { normal: 0, ball: 0 };
  const name = [normal && String(normal), ball && 'bonus'].filter(Boolean).join(' + ');
  return (
    <View accessible role="img" aria-label={name} style={styles.stars}>
      {Array.from({ length: normal }, (_, index) => (
        <Images.icStar key={`n${String(index)}`} {...star} fill={Colors.white} />
      ))}
      {normal > 0 && ball > 0 && <Text originalValue=" +" style={styles.plus} />}
      {ball > 0 && <Images.icStar {...star} fill={bonusColor} />}
    </View>
  );
}

/** What a week has brought its winners, class by class. */
export function GroupResult({ id }: { id: string }) {
  const { data, loading, reload } = useLoad(id, () => LotteryServices.getRewardSummary(id));
  // Data is looked at first, so rows are shown whenever there is some, whether or not a load is
  // running.
  if (!data) return loading ? <LoadingNumber /> : <LoadFailed theme="dark" onRetry={reload} />;
  // An empty list is an answer, not a failure, so it gets its own text and no retry.
  if (data.length === 0) return <Text value="lottery.result_before.no_result" style={styles.none} />;
  // The class is the key, so it has to occur once in a summary. The rows come without a wrapper
  // and are laid out by the parent.
  return data.map(({ num_matched, reward_amount, reward_num }) => (
    <View key={num_matched} style={styles.row}>
      <View style={styles.column}>
        <Text value="lottery.result_before.matching_numbers" style={styles.label} />
        <Stars matched={num_matched} />
        <Text originalValue={Utils.formatDollars(reward_amount)} style={styles.value} />
      </View>
      <View style={styles.column}>
        <Text value="lottery.result_before.reward_count" style={styles.label} />
        <Text originalValue={Utils.formatMoneyByLocale(reward_num)} style={styles.value} />
      </View>
    </View>
  ));
}

const styles = StyleSheet.create({
  none: { marginTop: 15, textAlign: 'center', color: Colors.white },
  row: {
    flexDirection: 'row',
    columnGap: 12,
    marginTop: 15,
    paddingBottom: 10,
    borderBottomWidth: 1,
    borderBottomColor: '#FFFFFF40',
  },
  column: { flex: 1 },
  label: { fontSize: 12, lineHeight: 17, color: '#E6F5F0' },
  stars: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', minHeight: 22 },
  plus: { fontFamily: fontFamily.primary.bold, color: Colors.white, marginHorizontal: 3 },
  value: { fontFamily: fontFamily.primary.bold, fontSize: 16, lineHeight: 22, color: Colors.white },
});
