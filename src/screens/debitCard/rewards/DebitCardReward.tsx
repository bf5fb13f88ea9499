import { BigNumber } from 'bignumber.js';
import { Pressable, StyleSheet, View } from 'react-native';
import { type CardReward, DebitCardServices, useCardRecord, useOrder } from '../../../api';
import { ActivityIndicator, Text, Tooltips } from '../../../components';
import { tellFailedOrder } from '../../../features';
import { tText } from '../../../i18n';
import { navigate } from '../../../navigation/navigationRef';
import { tellDone } from '../../../store';
import { DATE_FORMAT, NavigationEnumTypes as Route } from '../../../tables';
import { Colors, fontFamily, MainHorizontal, readable, useNarrow } from '../../../theme';
import { Utils } from '../../../utils';

/** The tickets of these entries. */
const countTickets = (entries: CardReward[]): number =>
  BigNumber.sum(0, ...entries.map(({ total }) => Number(total) || 0)).toNumber();

/** Purchases earn tickets of the lottery: how many there are, and how to claim them. */
export function DebitCardReward() {
  const stored = useCardRecord('ticket_reward');
  const { busy, send } = useOrder();
  const isNarrow = useNarrow();
  const tickets = Array.isArray(stored) ? stored : [];
  if (tickets.length === 0) return null;

  const of = (status: string) => tickets.filter((ticket) => ticket.status === status);
  const pending = of('pending');
  const claimed = countTickets(of('claimed'));
  const hasPending = countTickets(pending) > 0;

  const claim = () =>
    send(DebitCardServices.claimRewards(), async (outcome) => {
      await DebitCardServices.getRewards().catch(() => undefined);
      outcome.result === 'done' ? tellDone() : tellFailedOrder(outcome);
    });

  const cells = [
    { label: 'apto.reward.total_reward', value: countTickets(tickets) },
    { label: 'apto.reward.redeemable_reward', value: countTickets(pending) },
    {
      label: 'apto.reward.redeemed_reward',
      value: claimed,
      onPress: () => navigate(Route.LOTTERY, { screen: Route.LOTTERY_TICKET_PENDING, params: { num: claimed } }),
    },
    { label: 'apto.reward.expired_reward', value: countTickets(of('expired')) },
  ];

  return (
    <View style={styles.panel}>
      <View style={[styles.header, isNarrow && styles.stacked]}>
        <View style={styles.heading}>
          <Tooltips theme="dark" label="apto.reward.title" labelStyle={styles.title} des="apto.reward.title_desc" />
          {hasPending && (
            <Text
              value="apto.reward.desc"
              i18nParams={{ date: Utils.formatDate(pending[0]?.expired_at, `${DATE_FORMAT} hh:mm A`) }}
              style={styles.desc}
            />
          )}
        </View>
        {hasPending && (
          <Pressable
            role="button"
            aria-busy={busy}
            disabled={busy}
            onPress={() => void claim()}
            style={({ pressed }) => [styles.claim, pressed && styles.pressed]}
          >
            {busy ? (
              <ActivityIndicator color={Colors.white} />
            ) : (
              <Text value="apto.reward.btn_redeem_all" style={styles.claimText} />
            )}
          </Pressable>
        )}
      </View>
      <View style={styles.box}>
        {cells.map(({ label, value, onPress }) => (
          <View key={label} style={[styles.cell, isNarrow && styles.whole]}>
            <Text value={label} style={styles.label} />
            <Text
              originalValue={value}
              aria-label={`${tText(label)}: ${value}`}
              onPress={onPress}
              style={[styles.value, onPress && styles.link]}
            />
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { paddingHorizontal: MainHorizontal, marginTop: 20 },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', columnGap: 12 },
  stacked: { flexDirection: 'column', alignItems: 'stretch', rowGap: 12 },
  heading: { flexShrink: 1 },
  title: { fontFamily: fontFamily.primary.semiBold, fontSize: 13, textTransform: 'uppercase', color: '#8F92A1' },
  desc: { marginTop: 4, fontSize: 12, lineHeight: 17, color: Colors.cadetBlue },
  claim: {
    minWidth: 130,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderRadius: 22,
    backgroundColor: readable(Colors.blueRibbon),
  },
  pressed: { opacity: 0.7 },
  claimText: { fontFamily: fontFamily.primary.semiBold, fontSize: 13, color: Colors.white },
  box: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    marginTop: 14,
    paddingVertical: 8,
    borderRadius: 10,
    backgroundColor: '#1F2021',
  },
  cell: { width: '50%', paddingVertical: 10, paddingHorizontal: 16 },
  whole: { width: '100%' },
  label: { fontSize: 10, lineHeight: 14, textTransform: 'uppercase', color: '#8F92A1' },
  value: { marginTop: 4, fontFamily: fontFamily.primary.bold, fontSize: 18, lineHeight: 22, color: Colors.white },
  link: { color: Colors.malibu },
});
