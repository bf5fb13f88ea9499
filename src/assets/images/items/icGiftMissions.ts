import { plain } from '../drawing';
import { group } from '../lazily';

export default group({
  send_birthday_wishes: plain,
  share_public_social_media: plain,
  deposit_fiat: plain,
  refer_1_friend: plain,
  exchange_membership_point: plain,
  review_app: plain,
  lottery_created: plain,
});
