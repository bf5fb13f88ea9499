/*
 * Describes card backgrounds and pictures as a table from a key to a bitmap's file, its size and
 * the drawing for it. Most of the drawings come from a few builders: `plate` for a coloured ground
 * with a picture on it, `pale` for a white one, and `summary`, which wraps a `plate` into a whole
 * entry. The others are composed in place with `painting` or `thing`. The table calls the builders
 * while the module loads, and as constants they are not hoisted, so they have to stay above it.
 */
import type { ReactNode } from 'react';
import { Circle, ClipPath, Defs, G, Path, Rect } from 'react-native-svg';
import { friends } from '../art/life';
import { mark } from '../art/logo';
import { bank, banknote, card, coin, pile, wallet } from '../art/money';
import { growth } from '../art/paper';
import { confetti, ground, sparkle } from '../art/pieces';
import { place } from '../art/place';
import { crown, gem, trophy } from '../art/prizes';
import { flag, lock, shield, target } from '../art/signs';
import { painting, thing } from '../ink';
import { fade, folds, glows } from './grounds';
import type { Picture } from './picture';

/** A coloured plate with light, threads and a picture at its right. */
const plate = (width: number, height: number, paint: string, threads: string, picture?: ReactNode) =>
  painting(
    width,
    height,
    <G>
      <Rect width={width} height={height} fill={paint} />
      <Circle cx={width * 0.92} cy={height * 0.1} r={height * 0.9} fill="@glow" opacity={0.4} />
      {folds(width, height * 0.72, height * 0.56, threads, 0.16)}
      {picture}
    </G>,
  );

/**
 * A white ground with two soft glows and threads, but no room for a picture. `warm` swaps its
 * three blue and violet tints for orange ones; of the entries below, `bgLuminaryBadgeLine` asks
 * for that. Positions and extents are shares of the size, so one recipe serves different formats:
 * at 350 by 102 the first glow sits at 332.5 0 with extents of 245 and 153, and the second at 0
 * 102 with 210 and 122.4. The white rectangle must come first, or it would cover the glows.
 */
const pale = (width: number, height: number, warm = false) =>
  painting(
    width,
    height,
    <G>
      <Rect width={width} height={height} fill="#FFFFFF" />
      {glows([
        [width * 0.95, 0, width * 0.7, height * 1.5, warm ? '#FFE3B0' : '#BFDBFF', 0.8],
        [0, height, width * 0.6, height * 1.2, warm ? '#FFD6C4' : '#D9D5FF', 0.6],
      ])}
      {folds(width, height * 0.8, height * 0.5, warm ? '#F6A94B' : '#5C9DFF', 0.16)}
    </G>,
  );

/**
 * Draws the mark as a faint white shape whose origin lands at `x`, `y`. `size` is a percentage:
 * 118 scales by 1.18, so the mark's point 50 50 lands 59 right of and below the origin, at 307 67
 * for the home card. The translation stands before the scale, which keeps `x` and `y` in the
 * plate's own units. The three parts are joined into one path so that the opacity applies once; as
 * separate shapes they would look brighter wherever they overlap. Joined like this, each part has
 * to begin with an absolute move.
 */
const watermark = (x: number, y: number, size: number) => (
  <Path
    transform={`translate(${x} ${y}) scale(${size / 100})`}
    d={mark.bar + mark.left + mark.right}
    fill="#FFFFFF"
    fillOpacity={0.1}
  />
);

/** The plate of a history's summary. */
const summary = (file: string, paint: string, picture: ReactNode): Picture => ({
  file,
  size: [350, 120],
  scale: 1,
  art: plate(350, 120, paint, '#FFFFFF', place(picture, 258, 22, 78)),
});

/**
 * In each entry `size` repeats the width and height given to its drawing, so the two must change
 * together. A `file` may also be required elsewhere: 'img_logo/img_logo_round.png' is loaded by
 * items/imgLogoRound.ts, and a rename has to reach both. In `imgCardInCorrect` the tilted card
 * runs past the frame and is clipped at the border's inner edge. That border starts at 2 and its
 * stroke is 3 wide, hence 3.5 for the clip, with 153 for 156 and a corner of 10.5 for 12. In
 * `bgMilestones` both ridges start at -10 and end beyond 390, so no slanting end shows.
 */
export const cards: Record<string, Picture> = {
  bgHomeCard: {
    file: 'bg_home_card/card.webp',
    size: [350, 108],
    art: plate(350, 108, '@deep', '#FFFFFF', watermark(248, 8, 118)),
  },
  bgLinkBank: {
    file: 'bg_link_bank/Card.webp',
    size: [297, 169],
    art: plate(297, 169, '@deep', '#FFFFFF', watermark(196, 54, 128)),
  },
  bgAddLinkBank: { file: 'bg_add_link_bank/Card.webp', size: [297, 169], art: pale(297, 169) },
  bgLoInvestBlue: {
    file: 'bg_lo_invest_blue/Blue.webp',
    size: [350, 100],
    art: plate(350, 100, '@deep', '#FFFFFF', <G opacity={0.9}>{place(growth, 272, 18, 62)}</G>),
  },
  bgLoInvestGreen: {
    file: 'bg_lo_invest_green/Green.webp',
    size: [350, 100],
    art: plate(350, 100, '@forest', '#FFFFFF', <G opacity={0.95}>{place(pile(5), 272, 14, 68)}</G>),
  },
  bgAffiliateSummary: { file: 'bg_affiliate_summary/Bitmap.webp', size: [350, 102], art: pale(350, 102) },
  bgHeadhunterBadgeLine: { file: 'bg_refferal_headhunter_badge/Bitmap.webp', size: [350, 131], art: pale(350, 131) },
  bgLuminaryBadgeLine: { file: 'bg_referral_lunmin_badge/Bitmap.webp', size: [350, 131], art: pale(350, 131, true) },
  bgBlueCircle: {
    file: 'bg_blue_circle/Bitmap.webp',
    size: [310, 465],
    art: painting(
      310,
      465,
      <G>
        <Rect width={310} height={465} fill="@blue" />
        <Circle cx={290} cy={40} r={150} fill="#FFFFFF" fillOpacity={0.09} />
        <Circle cx={290} cy={40} r={95} fill="#FFFFFF" fillOpacity={0.09} />
        <Circle cx={10} cy={430} r={170} fill="#14309E" fillOpacity={0.3} />
        <Circle cx={10} cy={430} r={105} fill="#14309E" fillOpacity={0.3} />
        {sparkle(40, 40, 12)}
        {sparkle(272, 418, 16)}
      </G>,
    ),
  },
  bgOrderPool: {
    file: 'bg_order_pool/card.webp',
    size: [343, 404],
    art: painting(
      343,
      404,
      <G>
        <Rect width={343} height={404} fill="#0E1430" />
        {glows([
          [172, 110, 420, 300, '#1F5BFF', 0.8],
          [40, 320, 260, 220, '#4A37C4', 0.5],
        ])}
        {[62, 92, 122].map((radius) => (
          <Circle key={radius} cx={172} cy={116} r={radius} stroke="#9CC7FF" strokeOpacity={0.35} strokeWidth={1.2} />
        ))}
        <Circle cx={172} cy={116} r={56} fill="@glow" opacity={0.5} />
        {place(gem(), 128, 66, 88)}
        {place(coin(), 40, 58, 40)}
        {place(coin('T', 'blue'), 266, 128, 36)}
        {place(coin('$', 'violet'), 80, 170, 32)}
        {place(coin('$', 'mint'), 250, 28, 34)}
        {sparkle(110, 36, 12)}
        {sparkle(282, 92, 9)}
        {sparkle(58, 134, 8)}
        {fade(343, 404, 0.5, '#0B1026')}
      </G>,
    ),
  },
  bgInvestmentPlan: {
    file: 'bg_investment_plan/card.webp',
    size: [390, 700],
    scale: 1,
    art: painting(
      390,
      700,
      <G>
        <Rect width={390} height={700} fill="#FFFFFF" />
        {glows([
          [390, 0, 420, 320, '#CFE3FF', 0.8],
          [0, 700, 420, 320, '#E3F4F1', 0.9],
        ])}
        {folds(390, 160, 110, '#1F78FF', 0.14)}
      </G>,
    ),
  },
  bgTestimonial: {
    file: 'bg_testimonal/card.webp',
    size: [390, 560],
    scale: 1.5,
    art: painting(
      390,
      560,
      <G>
        <Rect width={390} height={560} fill="#12235C" />
        {glows([
          [370, 20, 380, 340, '#2F7DFF', 0.7],
          [20, 540, 360, 320, '#4A37C4', 0.6],
        ])}
        <Path
          d="M40 96c0-30 16-48 42-54v16c-12 4-18 12-19 22h19v38h-42zM92 96c0-30 16-48 42-54v16c-12 4-18 12-19 22h19v38h-42z"
          fill="#FFFFFF"
          fillOpacity={0.09}
        />
        {folds(390, 420, 150, '#9CC7FF', 0.2)}
      </G>,
    ),
  },
  bgMilestones: {
    file: 'bg_milestones/Card.webp',
    size: [390, 460],
    scale: 1.5,
    art: painting(
      390,
      460,
      <G>
        <Rect width={390} height={460} fill="#241A5E" />
        {glows([
          [195, 0, 480, 300, '#8E6BFF', 0.6],
          [380, 420, 320, 260, '#C04A9A', 0.35],
        ])}
        <Path d="M-10 460l110-150l60 62l70-116l110 140l30-34l40 98z" fill="#FFFFFF" fillOpacity={0.05} />
        <Path d="M-10 460l60-84l60 60l96-124l110 130l60-52l24 70z" fill="#FFFFFF" fillOpacity={0.06} />
        <G opacity={0.7}>
          {sparkle(72, 42, 12)}
          {sparkle(318, 34, 14)}
          {sparkle(98, 18, 7)}
        </G>
      </G>,
    ),
  },
  imgLogoRound: {
    file: 'img_logo/img_logo_round.png',
    size: [60, 60],
    scale: 3,
    art: painting(
      60,
      60,
      <G>
        <Circle cx={30} cy={30} r={30} fill="#FFFFFF" />
        <Circle cx={30} cy={30} r={25} fill="@blue" />
        <Path transform="translate(17 17) scale(.26)" d={mark.bar + mark.left + mark.right} fill="#FFFFFF" />
      </G>,
    ),
  },
  icAboutBlock31: { file: 'ic_about_block3_1.png', size: [50, 50], scale: 3, art: thing(shield('@blue', 'check'), 50) },
  icAboutBlock32: { file: 'ic_about_block3_2.png', size: [50, 50], scale: 3, art: thing(lock, 50) },
  bgItemDeposit: summary('bg_item_deposite/deposite.png', '@blue', wallet),
  bgItemMembership: summary('bg_item_membership/membership.png', '@dark', crown),
  bgItemBorrowCryptoCredit: summary('bg_item_br_crypto_credit/card_cryptocredit.png', '@violet', card()),
  bgInvestHistory: summary('bg_invest_history/Invest.webp', '@royal', growth),
  bgLoanHistory: summary('bg_loan_history/Loan.png', '@teal', banknote),
  bgSecondHistory: summary('bg_2ndmarket_history/Second.png', '@violet', target),
  bgHeadhunterBadge: summary('bg_headhunter_badge/card.webp', '@violet', friends),
  bgLuminaryBadge: summary('bg_luminary_badge/card.png', '@coral', trophy),
  bgNoBudget: summary('bg_no_budget/Card.png', '@sky', wallet),
  bgHIWBudget: summary('bg_hiw_budget/Card.png', '@mint', flag),
  bgReferralUSRewardActive: summary('referral_us_reward_active/Bitmap.png', '@deep', trophy),
  bgReferralUSRewardInActive: summary('referral_us_reward_inactive/Bitmap.png', '@steel', trophy),
  imgCardReferral: {
    file: 'img_card_referral/Group.png',
    size: [300, 180],
    scale: 1.5,
    art: painting(
      300,
      180,
      <G>
        {confetti(18, 30, 4, 240, 70)}
        {ground(150, 168, 220)}
        {place(friends, 94, 30, 126)}
        {place(coin(), 44, 70, 56)}
        {place(coin('T', 'blue'), 214, 84, 48)}
      </G>,
    ),
  },
  imgDepositFund: {
    file: 'img_deposit_funds/img.png',
    size: [300, 180],
    scale: 1.5,
    art: painting(
      300,
      180,
      <G>
        {ground(150, 168, 220)}
        {place(bank, 34, 46, 112)}
        {place(wallet, 164, 58, 104)}
        {place(coin(), 128, 10, 46)}
      </G>,
    ),
  },
  imgCardCorrect: {
    file: 'img_card_correct/img_card_correct.png',
    size: [160, 110],
    scale: 1.5,
    art: painting(
      160,
      110,
      <G>
        <Rect x={2} y={2} width={156} height={106} rx={12} fill="#EAF7EE" stroke="#3FBF5F" strokeWidth={3} />
        {place(card(), 30, 2, 100)}
      </G>,
    ),
  },
  imgCardInCorrect: {
    file: 'img_card_incorrect/img_card_incorrect.png',
    size: [160, 110],
    scale: 1.5,
    art: painting(
      160,
      110,
      <G>
        <Rect x={2} y={2} width={156} height={106} rx={12} fill="#FDECEA" stroke="#E84F3D" strokeWidth={3} />
        <Defs>
          <ClipPath id="frame">
            <Rect x={3.5} y={3.5} width={153} height={103} rx={10.5} />
          </ClipPath>
        </Defs>
        <G clipPath="url(#frame)">{place(card(), 66, 26, 116, 24)}</G>
      </G>,
    ),
  },
};
