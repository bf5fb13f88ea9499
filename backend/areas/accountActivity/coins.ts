/*
 * Lists a customer's coin deposits, coin withdrawals and coin interest, exports them and cancels a
 * withdrawal. Deposits and withdrawals are brought into one record shape and merged, so that the
 * same filters serve the list and the spreadsheet. Nothing is stored here: records are built anew
 * from the books and the ledger at each request.
 */
import { type Area, type Call, paged, refuse } from '../../api.ts';
import { spreadsheet } from '../../spreadsheet.ts';
import { iso } from '../../time.ts';
import { type CoinDeposit, coinDepositsOf } from '../coinDeposits.ts';
import { coins as allCoins, coinBySymbol, coinRecord, fromUnits, toUnits } from '../coins.ts';
import { cancelWithdrawal, withdrawalsOf } from '../withdrawals/book.ts';
import { collateralRecord } from '../withdrawals/records.ts';
import { hasState, isWithin } from './movements.ts';

/**
 * The numbers share one scale with the withdrawals' `Status`, since both are tested against
 * `moves`. A late deposit, 6, is not among those and so counts as over.
 */
const statuses: Record<CoinDeposit['status'], number> = { waiting: 0, done: 1, review: 3, late: 6 };
/** Transferring, under review, waiting for an e-mail. */
const moves = [0, 3, 5];

/** Coins that came, left or earned interest. */
export const coins: Area = (api, world) => {
  // Has the fields of a withdrawal's record that sorting, filtering and export read. The verified
  // amount stays 0 until the deposit is done, then it is the whole amount.
  const depositRecord = (deposit: CoinDeposit, headers: Call['headers']) => ({
    ID: deposit.ID,
    // 25 was announced, and waits for the hash of its transfer.
    Type: deposit.coin.isFixed && !deposit.txHash ? 25 : 2,
    Status: statuses[deposit.status],
    CollateralAmount: toUnits(deposit.amount),
    Fee: 0,
    VerifiedAmount: deposit.status === 'done' ? toUnits(deposit.amount) : 0,
    Receiver: '',
    TxHash: deposit.txHash ?? '',
    CanCancel: false,
    CreatedAt: iso(deposit.at),
    Collateral: {
      ...coinRecord(world, deposit.coin, headers),
      DepositNetwork: deposit.network.code,
    },
    CollateralUser: { Address: deposit.address },
  });
  // Transfers and dollar withdrawals are dropped here, and so is an order whose coin is no longer
  // known by its symbol.
  const all = ({ customer, headers }: Call) => {
    const withdrawals = withdrawalsOf(world, customer).flatMap((order) => {
      const coin = order.kind === 'coin' ? coinBySymbol(order.asset) : undefined;
      return coin ? [collateralRecord(order, coinRecord(world, coin, headers))] : [];
    });
    const deposits = coinDepositsOf(world, customer).map((deposit) => depositRecord(deposit, headers));
    return [...withdrawals, ...deposits].sort((one, other) => Date.parse(other.CreatedAt) - Date.parse(one.CreatedAt));
  };
  // The `status` asked for is not the record's `Status`: it says whether an order is over. So a
  // late deposit, with `Status` 6, is found among those that are done. Without a `type` nothing
  // matches, as the empty text equals no type.
  const listed = (call: Call) => {
    const { type = '', status, symbol } = call.query;
    const [isAskedDate, isAskedState] = [isWithin(call.query), hasState(status)];
    return all(call).filter(
      (one) =>
        type.split(',').includes(String(one.Type)) &&
        (!symbol || one.Collateral.Symbol === symbol) &&
        isAskedDate(Date.parse(one.CreatedAt)) &&
        isAskedState(!moves.includes(one.Status)),
    );
  };

  api.get('api/system/crypto-infos', ({ headers }) =>
    allCoins.map((coin) => {
      const { ID, Symbol: code, Name, IconURL } = coinRecord(world, coin, headers);
      return { ID, Symbol: code, Name, IconURL };
    }),
  );

  const group = 'api/collateral-loan/collateral-user';
  api.get(`${group}/history`, (call) => paged(listed(call), call.query));
  // Searches the customer's own records only, so the ID of somebody else's order is answered with
  // 404, like one that doesn't exist.
  api.get(`${group}/history/detail/:ID`, (call) => {
    const found = all(call).find(({ ID }) => String(ID) === call.params.ID);
    if (!found) throw refuse(-9000, 'invalid argument', 404);
    return found;
  });
  // Takes all rows that match, not one page. Amounts are turned back from units into coins for the
  // reader.
  api.get(`${group}/history/xlsx`, (call) => {
    const rows = listed(call);
    if (rows.length === 0) throw refuse(-9000, 'Nothing to export.', 404);
    return spreadsheet('Coins', [
      ['ID', 'Date', 'Coin', 'Amount', 'Transaction hash'],
      ...rows.map((one) => [
        one.ID,
        one.CreatedAt,
        one.Collateral.Symbol,
        fromUnits(one.CollateralAmount).toNumber(),
        one.TxHash,
      ]),
    ]);
  });
  // Amounts that come to 0 units are left out after the conversion, but before paging, so `Count`
  // doesn't include them either. An entry whose coin is unknown is still listed, without a
  // picture.
  api.get(`${group}/flex-interest-history`, ({ customer, query, headers }) => {
    const isAsked = isWithin(query);
    const rows = world.ledger
      .of(customer.ID, { kind: 'coinInterest' })
      .filter(({ asset, at }) => isAsked(at) && (!query.symbol || asset === query.symbol))
      .map(({ id, asset, amount, at }) => {
        const coin = coinBySymbol(asset);
        const IconURL = coin && coinRecord(world, coin, headers).IconURL;
        return { ID: id, Symbol: asset, IconURL, CollateralAmount: toUnits(amount), CreatedAt: iso(at) };
      })
      .filter(({ CollateralAmount }) => CollateralAmount > 0)
      .sort((one, other) => Date.parse(other.CreatedAt) - Date.parse(one.CreatedAt));
    return paged(rows, query);
  });
  // Whether the order may still be cancelled is decided in `cancelWithdrawal`, which throws if
  // not; reaching the return means it was.
  api.put('api/collateral-loan/collateral-withdraw/:ID/reject', ({ customer, params }) => {
    cancelWithdrawal(world, customer, params.ID);
    return true;
  });
};
