/*
 * Builds one keyed group of badge drawings together with the headers, stars and gift boxes shown
 * around them. Two tables hold a look, a picture and a caption for each badge type; `under`
 * prefixes the type and passes the row to `badge`. The first table goes through twice, once in its
 * own looks as "active_" and once wholly in the 'off' look as "inactive_". The frames are spread
 * last under plain names, so a frame would win if its key ever equalled a badge's.
 */
import type { ReactNode } from 'react';
import { Circle, ClipPath, Defs, G, Path, Rect } from 'react-native-svg';
import { badge, type Look } from '../art/badge';
import * as life from '../art/life';
import { bank, banknote, card, coin, pile, wallet } from '../art/money';
import { book, calendar, growth, sheet } from '../art/paper';
import { confetti, ground, pair, sparkle } from '../art/pieces';
import { place } from '../art/place';
import { crown, gem, gift, medal, sprout, trophy } from '../art/prizes';
import { starShape } from '../art/shapes';
import * as signs from '../art/signs';
import { type Drawing, sign } from '../drawing';
import { painting, thing } from '../ink';
import { group } from '../lazily';
import Facebook from './icFB';
import Twitter from './icTW';

/**
 * Badges that exist in both states: a row added here gives an "active_" and an "inactive_"
 * drawing. So `getting_started_kyc_us` yields `active_getting_started_kyc_us` in the 'start' look
 * and `inactive_getting_started_kyc_us` in the 'off' look, both captioned KYC. `satisfies` checks
 * the rows yet keeps the literal keys, which `under` needs for its result type; an annotation of
 * Record<string, ...> would widen them to string.
 */
const badges = {
  getting_started_sign_up: ['start', life.person(), 'JOINED'],
  getting_started_kyc_us: ['start', pair(life.idCard, signs.check), 'KYC'],
  getting_started_on_2fa: ['start', pair(life.phone, signs.lock), '2FA'],
  getting_started_first_deposit: ['start', pair(wallet, coin()), '1ST'],
  warming_up_review_trustpilot: ['warm', pair(signs.bubble(), signs.star()), 'REVIEW'],
  warming_up_first_friend: ['warm', life.friends, '1ST'],
  warming_up_invest_first_time: ['warm', sprout, '1ST'],
  warming_up_invest_monthly_quarter: ['warm', growth, '3 M'],
  warming_up_invest_monthly_year: ['warm', pair(growth, signs.star()), '12 M'],
  warming_up_borrow_first_time: ['warm', banknote, '1ST'],
  warming_up_borrow_monthly_quarter: ['warm', pair(banknote, coin()), '3 M'],
  warming_up_borrow_monthly_year: ['warm', pair(banknote, signs.star()), '12 M'],
  warming_up_sell_secondary_market: ['warm', life.tag, 'SELL'],
  warming_up_buy_secondary_market: ['warm', life.bag, 'BUY'],
  winning_invest: ['win', pair(growth, medal('1')), 'INVEST'],
  winning_borrow: ['win', pair(banknote, medal('1')), 'BORROW'],
  winning_loyalty_6months: ['win', signs.heart, '6 M'],
  winning_loyalty_12months: ['win', pair(signs.heart, signs.star()), '12 M'],
  winning_loyalty_24months: ['win', pair(signs.heart, crown), '24 M'],
  winning_champion: ['win', trophy, 'CHAMPION'],
  referring_friend_10_referees: ['refer', life.friends, '10'],
  referring_friend_50_referees: ['refer', life.crowd, '50'],
  referring_friend_100_referees: ['refer', pair(life.crowd, crown), '100'],
  referring_article_first: ['refer', sheet, '1ST'],
  referring_article_monthly_quarter: ['refer', book, '3 M'],
  referring_article_monthly_year: ['refer', pair(book, signs.star()), '12 M'],
  referring_invest_100k: ['refer', pile(3), '100K'],
  referring_invest_200k: ['refer', pile(5), '200K'],
  referring_invest_500k: ['refer', pair(pile(6), crown), '500K'],
} satisfies Record<string, [Look, ReactNode, string]>;

/**
 * Badges with an active drawing alone: `active_membership_gold` exists, but the group has no
 * `inactive_membership_gold`. A caller that builds keys from a type must allow for this, and a row
 * moved to the table above gains its grey form.
 */
const laterBadges = {
  membership_gold: ['gold', crown, 'GOLD'],
  membership_platinum: ['platinum', gem('@steel', '#4A5E82'), 'PLATINUM'],
  membership_diamond: ['diamond', gem(), 'DIAMOND'],
  activity_take_mini_course: ['act', life.cap, 'COURSE'],
  activity_install_app: ['act', pair(life.phone, signs.arrowIn), 'APP'],
  activity_deposit_3_months_consecutive: ['act', pair(calendar, coin()), '3 M'],
  activity_secondary_miss: ['act', pair(life.tag, signs.clock), 'MISSED'],
  activity_daily_login: ['act', pair(calendar, signs.check), 'DAILY'],
  referring_create_a_video: ['refer', signs.video, 'VIDEO'],
  getting_started_link_bank: ['start', pair(bank, signs.check), 'LINKED'],
  activity_daily_login_2: ['act', signs.sun, 'DAILY'],
  warming_up_review_app: ['warm', pair(life.phone, signs.star()), 'REVIEW'],
  referring_referee_passes_kyc: ['refer', pair(life.person('@coral'), signs.check), 'KYC'],
  debit_card_added_fund_first_time: ['card', pair(card(), signs.plus), 'FUNDED'],
  debit_card_created_first_time: ['card', card(), 'MY CARD'],
  debit_card_spending_transaction_first_time: ['card', pair(life.bag, card()), 'SPENT'],
} satisfies Record<string, [Look, ReactNode, string]>;

/** The badges of a table under their keys, in their own look or all in the one given. */
function under<Prefix extends string, Name extends string>(
  prefix: Prefix,
  table: Record<Name, [Look, ReactNode, string]>,
  look?: Look,
) {
  // The type argument keeps each value a three-part row, so it can be taken apart by position
  // below.
  const rows = Object.entries<[Look, ReactNode, string]>(table);
  // A given look replaces the row's own, while picture and caption stay. With 'inactive_' and
  // 'off', the `winning_champion` row becomes `inactive_winning_champion`, made by `badge('off',
  // trophy, 'CHAMPION')`. Object.fromEntries forgets the exact keys, so the cast restores them;
  // the compiler doesn't check it against `prefix + name`, and the two must change together.
  return Object.fromEntries(
    rows.map(([name, [own, picture, caption]]) => [prefix + name, badge(look ?? own, picture, caption)]),
  ) as Record<`${Prefix}${Name}`, Drawing>;
}

/**
 * Straight sides down to y 372, then a curve that reaches y 420 at the middle, the full height of
 * the header. It serves as both fill and clip, so the halos that run past the edge are cut along
 * the same curve.
 */
const headerShape = 'M0 0h390v372c-60 32-128 48-195 48s-135-16-195-48z';

/** The ground of a badge screen's header. */
const header = (from: string) =>
  painting(
    390,
    420,
    <G clipPath="url(#curve)">
      <Defs>
        <ClipPath id="curve">
          <Path d={headerShape} />
        </ClipPath>
      </Defs>
      <Path d={headerShape} fill={from} />
      <Circle cx={330} cy={20} r={240} fill="@halo" />
      <Circle cx={20} cy={360} r={190} fill="@halo" opacity={0.7} />
      <G opacity={0.5}>
        {sparkle(52, 118, 16)}
        {sparkle(344, 150, 22)}
        {sparkle(300, 92, 10)}
        {sparkle(96, 74, 9)}
      </G>
    </G>,
  );

/**
 * A flat star for the unearned and earned states. The fill arrives through `sign`, while the edge
 * is fixed here, so the outline stays as given whatever fill `sign` passes.
 */
const star = (color: string, edge: string) =>
  sign(100, 100, (fill) => <Path d={starShape} fill={fill} stroke={edge} strokeWidth={5} strokeLinejoin="round" />, {
    size: 24,
    color,
  });

/**
 * Keys here take no prefix, so callers use them as written. Most values are built in place, but
 * the two share icons are existing drawings passed on. In `icGiftUnBox` the star is centred at x
 * 60, as is the box after its shift of 8, and sits mostly above the box's top at y 66, as if
 * rising out of it.
 */
const frames = {
  bg_header: header('@royal'),
  bg_header_detail: header('@blue'),
  icStarTotalBadge: thing(signs.star(), 24),
  img_list_win: painting(
    260,
    190,
    <G>
      {confetti(34, 10, 6, 230, 120)}
      {ground(130, 180, 150)}
      {place(trophy, 60, 32, 145)}
    </G>,
  ),
  ic_star: star('#FFFFFF', '#C3CCDA'),
  ic_star_done: star('#FFBE3D', '#F08F0C'),
  ic_star_detail_done: thing(signs.star(), 32),
  ic_favorite: thing(signs.heart, 24),
  icNewBadge: badge('gold', signs.star(), 'NEW'),
  bg_item_header: painting(
    160,
    70,
    <G>
      <Rect width={160} height={70} rx={14} fill="@blue" />
      <Path d="M94 0h52a14 14 0 0 1 14 14v32a46 46 0 0 1-66-46z" fill="#FFFFFF" fillOpacity={0.12} />
    </G>,
  ),
  ic_share_fb: Facebook,
  ic_share_tw: Twitter,
  icGiftUnBox: painting(
    120,
    120,
    <G>
      {confetti(9, 14, 4, 88, 40, 3)}
      {place(signs.star(), 42, 22, 36)}
      <G transform="translate(8 16)">
        <Rect x={12} y={50} width={80} height={46} rx={8} fill="@blue" />
        <Rect x={44} y={50} width={16} height={46} fill="@gold" />
        <Path
          d="M12 52l-10 14l14 5l6-19zM92 52l10 14l-14 5l-6-19z"
          fill="@royal"
          stroke="@royal"
          strokeWidth={3}
          strokeLinejoin="round"
        />
      </G>
    </G>,
  ),
  icGiftBox: thing(gift, 120),
};

/** Badges by type, as "active_" and the type, and what frames them. Those not yet achieved are grey. */
export default group({
  ...under('active_', badges),
  ...under('active_', laterBadges),
  ...under('inactive_', badges, 'off'),
  ...frames,
});
