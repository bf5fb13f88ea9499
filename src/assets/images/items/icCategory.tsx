/*
 * Maps budgeting category codes to illustrations, each 32 units wide and high, and hands them to
 * `group`. Codes are lower case with their words run together, so a lookup must use that exact
 * spelling. Related categories share a motif: `transferincome` is the inward arrow alone, while
 * `income` and `othersincome` pair it with a banknote and a wallet.
 */
import { G, Path } from 'react-native-svg';
import * as life from '../art/life';
import { bank, banknote, card, coin, piggy, wallet } from '../art/money';
import { growth, receipt } from '../art/paper';
import { pair } from '../art/pieces';
import { gift } from '../art/prizes';
import * as signs from '../art/signs';
import { thing } from '../ink';
import { group } from '../lazily';

/**
 * Four rounded squares for `defaulticon`. Each is 38 units wide, spanning 6 to 44 or 56 to 94 on
 * either axis, which leaves a margin of 6 and a gap of 12 in the 100-unit box that `thing`
 * expects.
 */
const grid = (
  <G>
    <Path d="M14 6h22a8 8 0 0 1 8 8v22a8 8 0 0 1-8 8h-22a8 8 0 0 1-8-8v-22a8 8 0 0 1 8-8z" fill="@blue" />
    <Path d="M64 6h22a8 8 0 0 1 8 8v22a8 8 0 0 1-8 8h-22a8 8 0 0 1-8-8v-22a8 8 0 0 1 8-8z" fill="@gold" />
    <Path d="M14 56h22a8 8 0 0 1 8 8v22a8 8 0 0 1-8 8h-22a8 8 0 0 1-8-8v-22a8 8 0 0 1 8-8z" fill="@coral" />
    <Path d="M64 56h22a8 8 0 0 1 8 8v22a8 8 0 0 1-8 8h-22a8 8 0 0 1-8-8v-22a8 8 0 0 1 8-8z" fill="@mint" />
  </G>
);

/** Budgeting categories by code. */
export default group({
  defaulticon: thing(grid, 32),
  investment: thing(growth, 32),
  pocketmoney: thing(piggy, 32),
  slidejob: thing(life.laptop, 32),
  income: thing(pair(banknote, signs.arrowIn), 32),
  bonus: thing(gift, 32),
  salary: thing(life.briefcase(), 32),
  payment: thing(card(), 32),
  community: thing(life.friends, 32),
  shops: thing(life.bag, 32),
  fooddrinks: thing(life.burger, 32),
  education: thing(life.cap, 32),
  service: thing(life.serviceBell, 32),
  travel: thing(life.plane, 32),
  healthcare: thing(life.firstAid, 32),
  interest: thing(signs.percent, 32),
  recreation: thing(life.gamepad, 32),
  bankfee: thing(bank, 32),
  cashadvance: thing(pair(coin(), signs.bolt), 32),
  automotive: thing(life.car, 32),
  computerselectronics: thing(pair(life.laptop, signs.gear), 32),
  foodbeveragestore: thing(life.cup, 32),
  clothingaccessories: thing(life.shirt, 32),
  outlet: thing(life.tag, 32),
  shopsothers: thing(life.cart, 32),
  transferincome: thing(signs.arrowIn, 32),
  transferexpense: thing(signs.arrowOut, 32),
  tax: thing(pair(receipt, signs.percent), 32),
  othersexpense: thing(pair(wallet, signs.arrowOut), 32),
  othersincome: thing(pair(wallet, signs.arrowIn), 32),
  digital: thing(life.phone, 32),
  supermarkets: thing(life.basket, 32),
});
