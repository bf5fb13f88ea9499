import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { LotteryServices, type LotteryTerm, type Order, useLotteryTerm } from '../../../api';
import { askYes, ConfirmOrderItem, ConfirmOrderItem1, FilledButton, Shown, Text, Toggle } from '../../../components';
import { useReturn } from '../../../components/pages/hooks';
import {
  AccountActivityDetailItem,
  change,
  openLottery,
  tellNoAnswer,
  useChangeUnderway,
  useQuestion,
} from '../../../features';
import { type TextKey, t, tText } from '../../../i18n';
import { setToast, tellDone } from '../../../store';
import { COLOR_TYPE, DATE_FORMAT, NavigationEnumTypes as Route } from '../../../tables';
import { Colors, getHeightBottomSpace, MainHorizontal } from '../../../theme';
import { Utils } from '../../../utils';
import { daysOf, percentOf } from '../lend/amount';
import { TicketCount } from '../parts/TicketCount';

const group = 'lottery.history.detail';
const colors: Partial<Record<string, string>> = {
  created: COLOR_TYPE.DONE,
  pending: COLOR_TYPE.IN_PROGRESS,
  closed: COLOR_TYPE.DONE,
  voided: COLOR_TYPE.DONE,
};
const at = (time?: string) => Utils.formatDate(time, `${DATE_FORMAT} HH:mm`);

interface TermDetailProps {
  id: string;
  /** Closes the sheet that this stands in. */
  onClose?: () => void;
}

/** One investment: what it is, its tickets, and what can be done with it. */
export function TermDetail({ id, onClose }: TermDetailProps) {
  const loaded = useLotteryTerm(id);
  useReturn(() => void loaded.reload());
  return (
    <Shown of={loaded} minHeight={420}>
      {(term) => <Detail term={term} loading={loaded.loading} reload={loaded.reload} onClose={onClose} />}
    </Shown>
  );
}

interface DetailProps extends Pick<TermDetailProps, 'onClose'> {
  term: LotteryTerm;
  /** It is being read anew. */
  loading: boolean;
  reload: () => Promise<void>;
}

function Detail({ term, loading, reload, onClose }: DetailProps) {
  const { id, status = '', amount, interest_amount, rate, term: months, tickets, re_invest_enabled } = term;
  /** What the switch shows while its question is open or its answer on its way. */
  const [wanted, setWanted] = useState<boolean>();
  const askOnce = useQuestion();
  const key = `lottery-${id}`;
  const running = useChangeUnderway(key);
  const busy = loading || running !== undefined;
  const isRunning = status === 'created';
  const isUnpicked = tickets.some(({ number }) => !number);

  const ask = (des: string, yes: string, isGrave: boolean) => {
    const no = isGrave && des === `${group}.message_cancel` ? `${group}.btn_keep` : 'common.button.cancel';
    return askOnce(() => askYes({ des, yes, no, isGrave }));
  };
  const send = async (action: 'cancel' | 'reinvest', order: Order) => {
    const outcome = await change(key, action, order);
    if (outcome?.result === 'done') tellDone();
    if (outcome?.result === 'refused') setToast({ message: outcome.message });
    // What is shown is asked for anew, and tells whether it went through.
    if (outcome?.result === 'unknown') tellNoAnswer(`${group}.no_answer`);
    await reload();
  };

  const cancel = async () => {
    const isSure = await ask(`${group}.message_cancel`, `${group}.btn_cancel`, true);
    if (isSure) await send('cancel', LotteryServices.cancelTerm(id));
  };
  const showReInvest = async (isOn: boolean) => {
    setWanted(isOn);
    const question = `${group}.${isOn ? 'enable' : 'disable'}_auto_reinvest_question`;
    if (await ask(question, isOn ? 'common.button.yes' : 'common.button.confirm', !isOn)) {
      await send('reinvest', LotteryServices.switchReinvesting(id, isOn));
    }
    setWanted(undefined);
  };

  const pick = () => {
    onClose?.();
    openLottery(Route.LOTTERY_TICKET_PICK, { ticket: term });
  };
  const onNavigateTicket = () => {
    if (isUnpicked) return pick();
    onClose?.();
    openLottery(Route.LOTTERY_TICKET_COMPLETED, { ticketID: id, numTickets: tickets, fromHistory: true });
  };

  const label = `${group}.status.${status}.label`;
  const rows: [name: string, value: string][] = [
    ['date', at(term.from_date)],
    ['amount', Utils.formatCoins(amount, 'USD')],
    ['total_interest', Utils.formatCoins(interest_amount, 'USD')],
    ['you_get', `${percentOf(rate ?? 0)}% APR`],
    ['term', t('lottery.history.detail.days', { count: daysOf(months ?? 0) })],
    ['term_end', at(term.to_date)],
  ];
  return (
    <View style={styles.page}>
      <AccountActivityDetailItem
        statusItem={{ label: tText(label, { defaultValue: '' }) as TextKey, color: colors[status] }}
      />
      {rows.map(([name, value]) => (
        <ConfirmOrderItem key={name} item={{ label: `${group}.${name}`, value }} />
      ))}
      {(isRunning || status === 'pending') && (
        <ConfirmOrderItem1
          label={
            <Toggle
              label={`${group}.auto_reinvest`}
              value={wanted ?? re_invest_enabled}
              disabled={busy || wanted !== undefined}
              onValueChange={(isOn) => void showReInvest(isOn)}
            />
          }
        />
      )}
      <Pressable role="button" disabled={status === 'voided'} onPress={onNavigateTicket} style={styles.tickets}>
        <Text value={`${group}.ticket_number`} style={styles.label} />
        <TicketCount count={tickets.length} />
      </Pressable>
      {isRunning && (
        <View style={styles.buttons}>
          {isUnpicked && (
            <FilledButton title={`${group}.btn_pick`} disabled={busy} onPress={pick} style={styles.button} />
          )}
          <FilledButton
            title="common.button.cancel"
            btnType="danger"
            loading={running === 'cancel'}
            disabled={busy}
            onPress={() => void cancel()}
            style={styles.button}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: MainHorizontal },
  tickets: { paddingVertical: 12, gap: 8 },
  label: { fontSize: 13, lineHeight: 20, color: Colors.fuscousGray },
  buttons: { flexDirection: 'row', columnGap: 12, paddingTop: 8, paddingBottom: getHeightBottomSpace() },
  button: { flex: 1, width: undefined },
});
