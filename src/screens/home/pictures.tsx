import { briefcase, friends } from '../../assets/images/art/life';
import { banknote, card, coin, pile, wallet } from '../../assets/images/art/money';
import { calendar, growth, pie, receipt } from '../../assets/images/art/paper';
import { pair } from '../../assets/images/art/pieces';
import { gift, ticket, trophy } from '../../assets/images/art/prizes';
import { arrowIn, arrowOut, bolt, megaphone, target } from '../../assets/images/art/signs';
import { thing } from '../../assets/images/ink';

/** What stands for each product on the home tab. */
export const pictures = {
  share: thing(gift, 60),
  affiliate: thing(megaphone, 60),
  transfer: thing(pair(friends, coin()), 60),
  budget: thing(pie, 60),
  prizeWheel: thing(trophy, 60),
  depositFiat: thing(pair(banknote, arrowIn), 60),
  depositCrypto: thing(pair(coin('B'), arrowIn), 60),
  withdrawFiat: thing(pair(banknote, arrowOut), 60),
  withdrawCrypto: thing(pair(coin('B'), arrowOut), 60),
  lendUSD: thing(pile(5), 60),
  lendCrypto: thing(coin('B'), 60),
  lottery: thing(ticket, 60),
  plan: thing(calendar, 60),
  market: thing(briefcase(), 60),
  borrow: thing(wallet, 60),
  futures: thing(growth, 60),
  swap: thing(pair(coin('B'), coin('E', 'violet')), 60),
  shortAdvance: thing(target, 60),
  shortSimple: thing(bolt, 60),
  debitCard: thing(card(), 60),
  credit: thing(receipt, 60),
  voucher: thing(gift, 60),
};
