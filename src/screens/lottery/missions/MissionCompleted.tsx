import { StyleSheet, View } from 'react-native';
import type { MissionReward } from '../../../api';
import { Images } from '../../../assets/images';
import { ParsedText, Text } from '../../../components';
import { t, tText } from '../../../i18n';
import { Colors, fontFamily } from '../../../theme';
import { Utils } from '../../../utils';

interface MissionCompletedProps {
  data: MissionReward;
  /** Text keys. */
  title?: string;
  desc?: string;
}

/** A mission that is done, or waits for its review. */
export function MissionCompleted(props: MissionCompletedProps) {
  const { data, title = 'lottery.missions.submit_done_title', desc = 'lottery.missions.submit_done_desc' } = props;
  const num_tickets = t('lottery.missions.num_ticket', { num: data.tickets, s: data.tickets > 1 ? 's' : '' });
  const date = Utils.formatDate(data.at);
  const rules = [
    { pattern: num_tickets, style: styles.tickets },
    ...(date ? [{ pattern: date, style: styles.date }] : []),
  ];
  return (
    <View style={styles.row}>
      <Images.icGiftMissions.lottery_created width={72} height={72} />
      <View style={styles.column}>
        <Text role="heading" level={3} value={title} style={styles.title} />
        <ParsedText parse={rules} style={styles.desc}>
          {tText(desc, { num_tickets, date })}
        </ParsedText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 16, paddingVertical: 20 },
  column: { flex: 1 },
  title: { fontFamily: fontFamily.primary.bold, fontSize: 16, lineHeight: 22, color: Colors.primary },
  desc: { marginTop: 6, fontSize: 14, lineHeight: 21, color: Colors.doveGray2 },
  tickets: { fontFamily: fontFamily.primary.bold, color: '#006B47' },
  date: { fontFamily: fontFamily.primary.bold },
});
