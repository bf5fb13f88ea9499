import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { LotteryServices, type LotteryTicket, sendOrder, useBusy } from '../../../api';
import { openLotteryInstead } from '../../../features';
import { setToast, tellDone } from '../../../store';
import { NavigationEnumTypes as Route } from '../../../tables';

const { LOTTERY_TICKET_PICK, LOTTERY_TICKET_MANUAL, LOTTERY_TICKET_QUICK, LOTTERY_TICKET_COMPLETED } = Route;
const screens = [LOTTERY_TICKET_PICK, LOTTERY_TICKET_MANUAL, LOTTERY_TICKET_QUICK];

/** Saves the numbers of a group, once and for good. */
export function usePicking(ref: string, tickets: LotteryTicket[] | undefined, isReported: boolean) {
  const { busy, begin, setBusy } = useBusy();
  const navigation = useNavigation();
  /** An answer was lost: the numbers may be saved, and can't be changed then. */
  const isInDoubt = useRef(false);

  const goOn = () => {
    if (!navigation.isFocused()) return;
    openLotteryInstead(screens, LOTTERY_TICKET_COMPLETED, { ticketRef: ref, numTickets: tickets });
  };
  const isPicked = async () => (await LotteryServices.getPendingTickets(ref)).length === 0;
  const tell = (message: string) => setToast({ message, no_send_report: !isReported });

  /** The numbers of each ticket, in the group's order. */
  const confirm = async (numbers: readonly (readonly string[])[]) => {
    if (!begin()) return;
    try {
      if (!tickets) return tell('common.error');
      if (isInDoubt.current && (await isPicked())) return goOn();
      const picked = tickets.map(({ id }, index) => ({ ticket_id: id, number: (numbers[index] ?? []).join('') }));
      const outcome = await sendOrder(LotteryServices.pick(ref, picked));
      if (outcome.result === 'done') {
        tellDone();
        return goOn();
      }
      isInDoubt.current = outcome.result === 'unknown';
      if (isInDoubt.current && (await isPicked())) return goOn();
      tell(outcome.message);
      // Another device was first, or Sunday has passed: the numbers that count are shown.
      if (!isInDoubt.current && (await isPicked().catch(() => false))) goOn();
    } catch {
      return tell('common.error');
    } finally {
      setBusy(false);
    }
  };
  return { busy, confirm };
}
