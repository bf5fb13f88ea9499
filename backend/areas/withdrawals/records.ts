/*
 * Turns a withdrawal into the records that the application's interfaces answer with. The order
 * stays as it is: its state is looked up in one table per interface, and its decimal texts become
 * whole units where a record wants numbers. The exchange's record builds on the reserve's, so that
 * both show the same status for the same order.
 */
import { createHash } from 'node:crypto';
import BigNumber from 'bignumber.js';
import { iso } from '../../time.ts';
import type { World } from '../../world.ts';
import { canCancel, isCustodians, referenceOf, type State, type Withdrawal } from './order.ts';

/**
 * Multiplies as a decimal before it becomes a number, so "0.07" in cents is 7 and not
 * 7.000000000000001. It doesn't round: what is finer than the unit stays a fraction.
 */
const units = (amount: BigNumber.Value, unit: number) => new BigNumber(amount).times(unit).toNumber();
/**
 * Undefined both without an ID and for an ID that the world doesn't know.
 */
const emailOf = (world: World, ID: number | undefined) => {
  const customer = ID === undefined ? undefined : world.customer(ID);
  return customer && { ID: customer.ID, Email: customer.Email };
};

/**
 * As a Record over State, this table and the two below stop compiling when a state is added
 * without its value.
 */
const reserveStatus: Record<State, number> = {
  confirming: 15,
  signing: 12,
  approving: 13,
  sending: 14,
  done: 7,
  cancelled: 6,
  timeout: 16,
  failed: 11,
};

/** The custodian's payments are kept with everything else that moves the balance, as stablecoins and transfers are. */
export const isReserve = ({ kind, payment }: Withdrawal) =>
  kind === 'transfer' || kind === 'stablecoin' || isCustodians(payment);

/** As "api/reserve/" gives transfers, stablecoins and the custodian's payments. */
export function reserveRecord(world: World, order: Withdrawal) {
  const { payment, address, state } = order;
  // Fields that are undefined vanish in JSON.stringify, so a wire's form has no
  // FundsTransferMethodID at all.
  const PaymentForm = payment && {
    BankAccountName: payment.bank_account_name,
    BankAccountNumber: payment.bank_account_number,
    RoutingNumber: payment.routing_number,
    FundsTransferType: payment.payment_type === 'plaid' ? 'ach' : 'wire',
    FundsTransferMethodID: payment.payment_type === 'plaid' ? `method-${order.customerID}` : undefined,
  };
  return {
    ID: order.id,
    Amount: units(order.amount, 100),
    Fee: units(order.fee, 100),
    // What a bank pays out has a status of its own.
    Status: payment && state === 'sending' ? 5 : reserveStatus[state],
    ReserveType: payment ? 1 : 2,
    CanCancel: canCancel(order),
    CreatedAt: iso(order.createdAt),
    User: emailOf(world, order.customerID),
    ToUser: emailOf(world, order.toID) ?? null,
    Note: order.note ?? '',
    FiatCurrency: address?.symbol ?? order.asset,
    ExchangeAmount: address ? units(order.amount, 1e8) : 0,
    WalletAddress: address?.address ?? '',
    ExtRequest: PaymentForm ? JSON.stringify({ PaymentForm }) : '',
    IsDuplicatedBank: payment?.isShared === true,
  };
}

/**
 * Signing and approving share 3, so the state can't be read back from this number.
 */
const collateralStatus: Record<State, number> = {
  confirming: 5,
  signing: 3,
  approving: 3,
  sending: 0,
  done: 1,
  cancelled: 4,
  timeout: 6,
  failed: 2,
};

/**
 * Approving reads as "picked" here, except for a shared bank account, which exchangeStatusOf turns
 * into "approving".
 */
const exchangeStatus: Record<State, string> = {
  confirming: 'pending',
  signing: 'approving',
  approving: 'picked',
  sending: 'picked',
  done: 'transferred',
  cancelled: 'cancelled',
  timeout: 'system_cancelled',
  failed: 'system_rejected',
};

/** Whoever has to hand something in reads that it waits. */
const exchangeStatusOf = ({ state, payment }: Withdrawal) =>
  state === 'approving' && payment?.isShared ? 'approving' : exchangeStatus[state];

/** As "exchange-api/exchange/" lists every withdrawal, and gives those to banks and by Zelle. */
export function exchangeOrder(world: World, order: Withdrawal) {
  const { payment, address, kind, state, fee } = order;
  // When there is a reserve record, its numeric status wins below; otherwise coins take a number
  // from collateralStatus and the rest a text.
  const reserve = isReserve(order) ? reserveRecord(world, order) : undefined;
  const type = kind === 'coin' ? 'withdraw_collateral' : 'order';
  // Nothing counts as received until the order is done. Then it is the payment's fiat amount, or
  // else the amount less the fee: 0.5 less 0.0005 gives "0.4995".
  return {
    id: order.id,
    amount: order.amount,
    fee,
    fiat_amount: payment?.fiat_amount ?? order.amount,
    received_amount:
      state === 'done' ? (payment?.fiat_amount ?? new BigNumber(order.amount).minus(fee).toFixed()) : '0',
    fiat_currency: payment?.fiat_currency ?? address?.symbol ?? order.asset,
    payment_type: payment?.payment_type ?? 'crypto',
    status: reserve?.Status ?? (kind === 'coin' ? collateralStatus[state] : exchangeStatusOf(order)),
    type: reserve ? 'reserve' : type,
    reserve_type: reserve?.ReserveType ?? 0,
    ref_number: `TV${order.id}`,
    note: order.note ?? '',
    crypto_address: address?.address ?? '',
    bank: payment && {
      bank_account_name: payment.bank_account_name ?? '',
      bank_account_number: payment.bank_account_number ?? '',
      routing_number: payment.routing_number ?? '',
    },
    can_cancel: canCancel(order),
    created_at: iso(order.createdAt),
  };
}

/** As the coin wallet's history gives it. The coin is the caller's to describe. */
export function collateralRecord<Coin>(order: Withdrawal, Collateral: Coin) {
  const { id, amount, fee, state, address } = order;
  // The hash appears once the coins are on their way. It is made from the order's reference, so it
  // doesn't change between sending and done.
  const isSent = state === 'sending' || state === 'done';
  return {
    ID: id,
    Type: 1,
    Status: collateralStatus[state],
    CollateralAmount: units(amount, 1e8),
    Fee: units(fee, 1e8),
    VerifiedAmount: state === 'done' ? units(new BigNumber(amount).minus(fee), 1e8) : 0,
    Receiver: address?.address ?? '',
    Memo: address?.memo ?? '',
    TxHash: isSent ? `0x${createHash('sha256').update(referenceOf(order)).digest('hex')}` : '',
    CanCancel: canCancel(order),
    CreatedAt: iso(order.createdAt),
    Collateral,
    CollateralUser: { Address: address?.address ?? '' },
  };
}
