import { useEffect, useState } from 'react';
import {
  type CardApplication,
  CardApplicationServices,
  type DebitCard,
  DebitCardServices,
  forgetCardRecords,
  HEADER_ORDER_KEY,
  keepCardRecord,
  type Order,
  type OrderOutcome,
  ofSession,
  orderKey,
  type PhoneVerification,
  useCardRecord,
  useOrder,
} from '../../../api';
import { moveNextLayout } from '../../../components/display/layoutMotion';
import { tellDone, tellPlainly, type UserProfile, useProfile } from '../../../store';
import { Utils } from '../../../utils';
import { APTO_VERIFICATION_STATUS } from '../records';
import { applicantOf, viewOf } from './steps';

/** How far the card programme has got with the customer, or nothing when it can't be asked. */
async function checkStep(): Promise<CardApplication | undefined> {
  const found = await CardApplicationServices.getStep().catch(() => undefined);
  if (found?.step === 1) forgetCardRecords('account_apply', 'verification');
  if (found?.step !== 2) return undefined;
  keepCardRecord('account_apply', found);
  return found;
}

const findCards = () => DebitCardServices.getCards().catch(() => undefined);

/** Back to the start, or to where the card programme stands. */
async function startAgain(message: string) {
  forgetCardRecords('account_apply', 'verification');
  tellPlainly(message);
  await checkStep();
}

interface Unfinished {
  /** A step goes on when its sheet is closed. Whoever opens the sheet again waits for its end. */
  step?: Promise<unknown>;
  /** The order of the card. Given again it is the same one, until its card is there: nobody gets two. */
  order?: Order;
}
const unfinished = ofSession((): Unfinished => ({}));

function cardOrder(): Order {
  unfinished().order ??= { ...CardApplicationServices.issue(), headers: { [HEADER_ORDER_KEY]: orderKey() } };
  return unfinished().order as Order;
}

/**
 * A customer's way to a card: the phone is proved, then who they are is registered, then the terms are accepted. `onUnknown`
 * follows when nobody can tell whether a card was issued.
 */
export function useApplication(onClose: () => unknown, onUnknown: () => void) {
  const profile: Partial<UserProfile> = useProfile() ?? {};
  const application = useCardRecord('account_apply');
  const verification = useCardRecord('verification');
  const address = useCardRecord('address') ?? {};
  const order = useOrder();
  const [isChecking, setChecking] = useState(true);

  useEffect(() => {
    void Promise.resolve(unfinished().step)
      .then(checkStep)
      .then(() => setChecking(false));
  }, []);

  async function showCard(card: DebitCard) {
    unfinished().order = undefined;
    keepCardRecord('issue_card', card);
    await DebitCardServices.getCardBalance(card.id).catch(() => undefined);
    tellDone();
    await onClose();
  }

  async function takeCard(outcome: OrderOutcome<DebitCard>) {
    const isDone = outcome.result === 'done' && Boolean(outcome.answer?.id);
    // A card that is there was issued, whatever has become of the answer.
    const cards = isDone ? [outcome.answer] : await findCards();
    const card = cards?.[0];
    if (card) return showCard(card);
    const message = outcome.result === 'refused' ? outcome.message : 'debit_card.no_answer';
    if (cards) return startAgain(message);
    // It may be there all the same: nobody is offered a second one.
    tellPlainly(message);
    onUnknown();
  }

  async function takeVerification(outcome: OrderOutcome<PhoneVerification>) {
    if (outcome.result !== 'done') return startAgain(outcome.message);
    if (!outcome.answer?.status || outcome.answer.status === 'failed') return startAgain('common.error');
    keepCardRecord('verification', outcome.answer);
    tellDone();
  }

  async function takeRegistration(outcome: OrderOutcome<CardApplication>) {
    if (outcome.result === 'refused') {
      if (Utils.getErrorResponseCode(outcome.error) !== 'invalid_secret') await startAgain(outcome.message);
      return;
    }
    if (outcome.result === 'done' && outcome.answer?.step) keepCardRecord('account_apply', outcome.answer);
    // Without an answer somebody may be registered all the same.
    else if (!(await checkStep())) return startAgain('common.error');
    tellDone();
  }

  function send<Answer>(step: Order, follow: (outcome: OrderOutcome<Answer>) => unknown) {
    let finish = () => {};
    // A second tap never gets as far as this.
    const begin = async () => {
      unfinished().step = new Promise<void>((done) => {
        finish = done;
      });
      return step;
    };
    return order.send<Answer>(begin, async (outcome) => {
      try {
        await follow(outcome);
      } finally {
        finish();
        moveNextLayout();
      }
    });
  }

  /** Takes the next step. Throws when the code is refused, and only then. */
  async function submit(secret?: string) {
    if (application) {
      await send(cardOrder(), takeCard);
      return;
    }
    const isSent = verification?.external_id && verification.status === APTO_VERIFICATION_STATUS.PENDING;
    if (!isSent || !secret) {
      await send(CardApplicationServices.sendCode(profile.PhoneNumber), takeVerification);
      return;
    }
    const registration = CardApplicationServices.register(applicantOf(secret, profile, address));
    const outcome = await send(registration, takeRegistration);
    if (outcome?.result === 'refused' && Utils.getErrorResponseCode(outcome.error) === 'invalid_secret') {
      throw outcome.error;
    }
  }

  return {
    view: viewOf(application, verification),
    application,
    profile,
    address,
    busy: isChecking || order.busy,
    submit,
  };
}
