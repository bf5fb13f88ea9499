import {
  CardPaperServices,
  DebitCardServices,
  keepCardRecord,
  type Order,
  readCardRecord,
  useCardRecord,
  useOrder,
  useRepeatable,
} from '../../../api';
import type { TextKey } from '../../../i18n';
import { tellDone, tellPlainly, type UserProfile, useProfile } from '../../../store';
import { MembershipLevel } from '../../../tables';

type State = 'none' | 'created' | 'active';

/** How far the plastic card has got. */
const stateOf = ({ has_physical, status } = readCardRecord('card_products') ?? {}): State =>
  has_physical && (status === 'created' || status === 'active') ? status : 'none';

/** Orders the plastic card and puts it to use. `onDone` follows a success. */
export function usePhysicalCard(onDone: () => void) {
  const profile: Partial<UserProfile> = useProfile() ?? {};
  const { id } = useCardRecord('issue_card') ?? {};
  const state = stateOf(useCardRecord('card_products') ?? {});
  const { busy, send } = useOrder();
  const { repeatable, settle } = useRepeatable();

  const take = (order: Order, next: State, noAnswer: TextKey) =>
    send(repeatable(order), async (outcome) => {
      settle(outcome);
      const isKnown = await DebitCardServices.getCardInfo(id ?? '').then(
        () => true,
        () => false,
      );
      const isDone = outcome.result === 'done' || (outcome.result === 'unknown' && isKnown && stateOf() === next);
      if (!isDone) {
        const message = outcome.result === 'refused' ? outcome.message : noAnswer;
        tellPlainly(message);
        return;
      }
      // Whoever can't read it anew is not offered the same thing again.
      if (!isKnown)
        keepCardRecord('card_products', { ...readCardRecord('card_products'), has_physical: true, status: next });
      tellDone();
      onDone();
    });

  return {
    isDiamond: profile.Membership === MembershipLevel.DIAMOND,
    state,
    busy,
    order: () => void take(CardPaperServices.orderPhysical(id ?? ''), 'created', 'debit_card.order_no_answer'),
    activate: (secret: string) =>
      void take(CardPaperServices.activatePhysical(id ?? '', secret), 'active', 'debit_card.activation_no_answer'),
  };
}
