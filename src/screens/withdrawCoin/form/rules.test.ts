/*
 * Checks the rules for amount, address and memo, the hint at cheaper networks, and the filling of
 * quiz texts, all as plain functions without a screen. The tables change one value at a time
 * against a shared network and coin.
 */
import type { StablecoinCurrency, WithdrawNetwork, WithdrawnCoin } from '../../../api';
import { fillQuiz, quizNetwork } from './quiz';
import { cheaperNetworks, checkAddress, checkAmount, checkMemo } from './rules';

/**
 * Amounts are in units of 1e-8 coins: the minimum is 0.01 coins, the step 0.00001 and the fee
 * 0.001.
 */
const network = (given: Partial<WithdrawNetwork> = {}): WithdrawNetwork => ({
  ID: 1,
  Network: 'ETH',
  Name: 'Ethereum (ERC20)',
  WithdrawFee: 100_000,
  MinWithdrawAmount: 1_000_000,
  WithdrawIntegerMultiple: 1000,
  WithdrawEnable: true,
  ...given,
});
/**
 * The balance is 1.23456789 coins.
 */
const coin = { ID: 2, Symbol: 'ETH', Name: 'Ethereum', Balance: 123_456_789 } as WithdrawnCoin;

// The rows follow the order of the checks. 0.010005 is 1000500 units, above the minimum but 500
// off a step of 1000. 1.23457 fits the step, yet its 123457000 units exceed the balance.
test.each([
  ['', 'validator.required'],
  ['0.00', 'validator.required'],
  ['0.005', 'validator.too_small_amount'],
  ['0.010005', 'validator.withdraw_integer_multiple'],
  ['0.011', undefined],
  // Doubles make 110000000.00000001 of it.
  ['1.1', undefined],
  ['1.23457', 'validator.over_max_balance'],
])('%s coins: %s', (amount, fault) => {
  expect(checkAmount(amount, coin, network())).toBe(fault);
});
test('all that is there can leave, and no unit more', () => {
  // Without a step any whole unit will do, so only the balance sets the limit.
  const free = network({ WithdrawIntegerMultiple: null });
  expect(checkAmount('1.23456789', coin, free)).toBeUndefined();
  expect(checkAmount('1.23456790', coin, free)).toBe('validator.over_max_balance');
  // A missing balance counts as zero, and a missing network sets no minimum.
  const dollars = { Symbol: 'USDT', Type: 'stablecoin' } as StablecoinCurrency;
  expect(checkAmount('5', dollars, undefined)).toBe('validator.over_max_balance');
});

const hex = '^0x[0-9a-f]{4}$';
// The pattern "." would accept the bech32 address, so that row shows that the general checks come
// before the network's own.
test.each([
  ['validator.required', ' ', undefined],
  ['validator.not_support_bech32', 'bc1qxy', '.'],
  ['validator.wallet_address', 'x'.repeat(256), undefined],
  ['validator.wallet_address', '0x12', hex],
  [undefined, '0x12ab', hex],
  // No engine reads this one; another check follows on the server.
  [undefined, '0x12ab', '(?<'],
])('an address with the fault %s', (fault, address, AddressRegex) => {
  expect(checkAddress(address, network({ AddressRegex }))).toBe(fault);
});
// "123" is all digits and fails only by the network's pattern, which allows two characters.
test.each([
  ['', 'validator.required'],
  ['12ab', 'validator.invalid_memo'],
  ['123', 'validator.invalid_memo'],
  ['12', undefined],
])('the memo "%s": %s', (memo, fault) => {
  expect(checkMemo(memo, network({ MemoRegex: '^[0-9a-b]{1,2}$' }))).toBe(fault);
});

test('cheaper networks are named only beside a dear one', () => {
  const [dear, cheap, cheaper] = [
    network(),
    network({ Network: 'BSC', Name: 'BEP20', IsCheapTransferFee: true }),
    network({ Network: 'TRX', Name: 'TRC20', IsCheapTransferFee: true }),
  ];
  const all = [dear, cheap, cheaper];
  // The hint is empty when a cheap network is chosen, and also when none is.
  expect([dear, cheap, undefined].map((one) => cheaperNetworks(all, one))).toEqual(['BEP20, TRC20', '', '']);
  expect(cheaperNetworks([dear], dear)).toBe('');
});

// The third row has nested brackets, taken from the first to the last, and "$&", which a plain
// replacement string would expand. The last has no network, so the coin's symbol and name stand
// in.
test.each([
  ['ETH ERC20 BSC BEP20 Ethereum |{network}', network()],
  ['BSC BEP20 ETH ERC20 BEP20|{network}', network({ Network: 'BSC', Name: 'BEP20' })],
  ['X a (b) BSC BEP20 $& |{network}', network({ Network: 'X', Name: '$& (a (b))' })],
  ['ETH Ethereum BSC BEP20 Ethereum|{network}', undefined],
])('the quiz asks "%s"', (title, chosen) => {
  // `{network}` occurs twice, and the second has to stay as it is because a placeholder is filled
  // once.
  const Question = '{network} {standard} {otherNetwork} {otherStandard} {name}|{network}';
  const questions = [{ Question, Answers: ['no', '{name} {standard}'], Result: 1 }];
  expect(fillQuiz(questions, quizNetwork(coin, chosen))[0]).toMatchObject({ title, resultIndex: 1, questionIndex: 0 });
});
