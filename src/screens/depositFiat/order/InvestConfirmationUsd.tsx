/*
 * Shows how an order for dollars can be paid and lets the customer switch between the ways.
 * `loadOrder` fetches everything at once, `chooseMethods` derives what is on offer and where to
 * begin, and a pick by the customer overrides that beginning. `panel` then draws the instructions
 * for the method in force, or a retry when they can't be given. When a linked bank takes the
 * payment, the panel reports back and the selector is locked.
 */
import { useState } from 'react';
import { AuthServices, CommonServices, DepositServices, useLoad } from '../../../api';
import { Body, HorizontalHeader, ListEmpty, LoadFailed, Wrapper } from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import { PAYMENT_TYPE } from '../../../tables';
import { getHeightBottomSpace } from '../../../theme';
import { DepositFiatPlaid } from '../achPanel/DepositFiatPlaid';
import { type DepositPaymentMethod, offeredMethods } from '../methods';
import { InvestConfirmationUSDPayment } from '../parts/InvestConfirmationUSDPayment';
import { usePromotion } from '../promotion';
import { chooseMethods } from './chooseMethods';
import { DepositFiatWire } from './DepositFiatWire';
import { DepositFiatZelle } from './DepositFiatZelle';

interface OrderParams {
  id: number | string;
  /** How it was ordered to be paid. */
  paymentType?: string;
  /** Somebody looks at an order that may be paid already. */
  isViewDetail?: boolean;
}

/** What is needed to pay an order. Without a bank it can be paid all the same. */
async function loadOrder(id: OrderParams['id']) {
  // The four requests run side by side, and one failure rejects them all. The screen then has no
  // data and offers a retry instead of half the instructions.
  const [offers, order, instructions, banks] = await Promise.all([
    DepositServices.getMethods(),
    DepositServices.getOrder(id),
    DepositServices.getInstructions(),
    AuthServices.getLinkedBanks(),
  ]);
  return { methods: offeredMethods(offers), order, instructions, hasBank: Boolean(banks?.length) };
}

const names: Partial<Record<string, string>> = {
  [PAYMENT_TYPE.EMAIL]: 'LastClickZelleInvest',
  [PAYMENT_TYPE.PRIMETRUST]: 'LastClickWireInvest',
};
/**
 * Sent without waiting, so a slow report doesn't hold up the switch. Keys without a name above are
 * reported as ACH.
 */
const tellPick = (id: OrderParams['id'], { key }: DepositPaymentMethod) =>
  void CommonServices.logScreenAction('INVEST', names[key] ?? 'LastClickACHInvest', { OrderID: String(id) });

/** How to pay an order for dollars. */
export function InvestConfirmationUsd({ navigation, route }: ScreenProps<OrderParams>) {
  const { id, paymentType, isViewDetail = false } = route.params;
  const { data, loading, reload } = useLoad(String(id), () => loadOrder(id));
  const promotion = usePromotion().data?.promotion;
  const [picked, setPicked] = useState<{ id: OrderParams['id']; method: DepositPaymentMethod }>();
  const [isOrdering, setOrdering] = useState(false);
  /** A linked bank pays: nobody may pay in another way as well. */
  const [isTaken, setTaken] = useState(false);

  // The order's own type matters only when somebody looks at it, and `paymentType` from the route
  // still goes first. With neither, all usable methods are offered.
  const ownType = isViewDetail ? data?.order.payment_type : undefined;
  const choice = data && chooseMethods(data.methods, data.order, data.hasBank, paymentType ?? ownType);
  // A pick holds only for the order it was made for: if the route changes from order 7 to order 8,
  // the choice for 8 starts afresh.
  const method = picked?.id === id ? picked.method : choice?.method;
  const pick = (one: DepositPaymentMethod) => {
    tellPick(id, one);
    setPicked({ id, method: one });
  };

  const panel = () => {
    if (!data) return <LoadFailed message="common.error" onRetry={reload} />;
    const { order, instructions } = data;
    // Money without its reference is sent back, at the customer's cost.
    const isNameless = !order.ref_number && method && method.key !== PAYMENT_TYPE.PLAID;
    // Written as "not above zero" so that NaN is refused too: 0, a missing amount and 'abc' all
    // end here, while `<= 0` would let the last two through.
    if (isNameless || !(Number(order.amount) > 0)) return <LoadFailed message="common.error" onRetry={reload} />;
    switch (method?.key) {
      case PAYMENT_TYPE.EMAIL:
        return <DepositFiatZelle buyOrder={order} zelleInfo={instructions.zelle} paymentMethod={method} />;
      case PAYMENT_TYPE.PRIMETRUST:
        return <DepositFiatWire buyOrder={order} bankInfo={instructions.fiat.primetrust} promotion={promotion} />;
      case PAYMENT_TYPE.PLAID:
        // The bank has been asked for it already.
        if (isViewDetail) return <ListEmpty description="deposit_fiat.under_way" />;
        // `setLoading` drives the Wrapper's overlay. `onOrdered` locks the selector, and nothing
        // in this screen unlocks it again. `onBack` checks the focus first, so a late call does
        // nothing once the customer has moved to another screen.
        return (
          <DepositFiatPlaid
            navigation={navigation}
            buyOrder={order}
            promotion={promotion}
            setLoading={setOrdering}
            onOrdered={() => setTaken(true)}
            onBack={() => navigation.isFocused() && navigation.goBack()}
            containerStyle={{ paddingBottom: getHeightBottomSpace() }}
          />
        );
      // Also covers having no method at all, for instance when the type asked for isn't among
      // those the server offers.
      default:
        return <ListEmpty description="deposit_fiat.no_instructions" />;
    }
  };
  // `initLoading` applies only until there is data, so a later reload keeps the order in view.
  return (
    <Wrapper theme="dark" enabledAvoidKeyboard={false} initLoading={loading && !data} loading={isOrdering}>
      <HorizontalHeader />
      <InvestConfirmationUSDPayment
        paymentMethods={choice?.offered}
        paymentMethod={method}
        disabledItem={choice?.disabledItem}
        disabled={isTaken}
        onSelect={pick}
        style={{ marginBottom: 20 }}
      />
      <Body>{panel()}</Body>
    </Wrapper>
  );
}
