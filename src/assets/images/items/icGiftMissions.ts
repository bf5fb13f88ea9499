import * as life from '../art/life';
import { coin, wallet } from '../art/money';
import { envelope } from '../art/paper';
import { pair } from '../art/pieces';
import { ticket } from '../art/prizes';
import * as signs from '../art/signs';
import { thing } from '../ink';
import { group } from '../lazily';
import icAchievements from './icAchievements';

/** What earns a spin of the prize wheel, by the rule's type. */
export default group({
  send_birthday_wishes: thing(pair(envelope('@coral'), signs.heart), 60),
  share_public_social_media: thing(signs.megaphone, 50),
  deposit_fiat: thing(pair(wallet, signs.plus), 50),
  refer_1_friend: thing(life.friends, 50),
  exchange_membership_point: thing(pair(coin('T', 'blue'), coin()), 50),
  review_app: icAchievements.active_warming_up_review_app,
  lottery_created: thing(ticket, 50),
});
