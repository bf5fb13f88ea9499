import { settings } from '../settings';
import { NavigationEnumTypes as Route } from '../tables';

/** The places that links of notifications can name. */
export const deepLinkRoutes: Partial<Record<string, string>> = {
  'lending-pro': Route.PRO,
  activity: Route.ACCOUNT_ACTIVITY,
  'investment-history': Route.INVESTMENT_HISTORY,
  'loan-history': Route.LOAN_HISTORY,
  'submit-kyc': Route.SUBMIT_KYC,
  borrow: Route.BORROW,
  'borrow-ama': Route.BORROW_AMA,
  invest: Route.INVEST,
  badges: Route.ACHIEVEMENT,
  membership: Route.MEMBERSHIP,
  'investment-2nd-history': Route.SECONDARY_MARKET_HISTORY,
  'investment-2nd-lo-history': Route.SECONDARY_MARKET_LO_HISTORY,
  'pet-donation': Route.PET_DONATION,
  'pet-donation-friend': Route.PET_DONATION_FRIEND_REQUEST,
  referral: Route.REFERRAL,
  'withdraw-fees': Route.WITHDRAW_FEE,
  'prize-wheel-tasks': Route.GIFT_BOX_MISSION,
  'end-year-review': Route.END_YEAR,
  'prize-wheel': Route.GIFT_BOX,
  'chat-support': Route.CHAT_SUPPORT_GROUP,
  'crypto-futures-history': Route.CRYPTO_FUTURES_HISTORY_DETAIL,
  lottery: Route.LOTTERY,
  'nft-rewards': Route.NFT_REWARD_GROUP,
  'deposit-usd': Route.FLEX,
  'short-selling-simple': Route.SHORT_SELLING_BASIC,
  'personal-budget': Route.BUDGETING_BOTTOM_TAB,
  'crypto-futures': Route.CRYPTO_FUTURES,
  voucher: Route.VOUCHER,
  'debit-card': Route.APTO_GROUP,
  'credit-payment': Route.CREDIT_GROUP,
  'crypto-swap': Route.CRYPTO_SWAP_GROUP,
};

/** The pairs of a query, as they are written: nothing is decoded. */
export function parseParamURL(address: string): Record<string, string> {
  const pairs = address.matchAll(/[?&]([^=#]+)=([^&#]*)/g);
  return Object.fromEntries([...pairs].map(([, key, value]) => [key, value]));
}

/** A notification's link as the text of a route: {name, params}. A link to elsewhere has no name. */
export function convertDeepLinkToRoute(link = ''): string {
  const [place = '', ...query] = link.split('?');
  const slug = /tarvelle:\/\/(.*)/.exec(place)?.[1] ?? '';
  const name = Object.hasOwn(deepLinkRoutes, slug) ? deepLinkRoutes[slug] : undefined;
  return JSON.stringify({ name, params: query.length > 0 ? parseParamURL(link) : undefined });
}

const browsers: [string, RegExp[]][] = [
  ['Chrome', [/Chrome\/(\S+)/]],
  ['Firefox', [/Firefox\/(\S+)/]],
  ['MSIE', [/MSIE (\S+);/]],
  ['Opera', [/Opera\/.*?Version\/(\S+)/, /Opera\/(\S+)/]],
  ['Safari', [/Version\/(\S+).*?Safari\//]],
];
const systems = { Windows: 'Windows', Linux: 'Linux', Macintosh: 'Mac OS X' };

/** Who asks to sign in: "Chrome 91 - Windows." */
export function getBrowserAndOS(userAgent: string): string {
  const versions = browsers.flatMap(([name, patterns]) =>
    patterns.flatMap((pattern) => {
      const version = pattern.exec(userAgent)?.[1];
      return version ? `${name} ${version.split('.')[0]}` : [];
    }),
  );
  const found = Object.entries(systems).filter(([mark]) => userAgent.includes(mark));
  return versions.join('') + found.map(([, name]) => ` - ${name}.`).join('');
}

/** Where friends sign up. People choose their own code: it can hold any character. */
export const getLinkReferral = (code = ''): string => `${settings.DOMAIN_URL}sign-up/?r=${encodeURIComponent(code)}`;

/** The picture of a linked Facebook account. */
export const getFBAvatar = (id: string | number): string => `https://graph.facebook.com/${id}/picture`;

/** A picture of the platform's own page. */
export const getUriImage = (name: string): string => `${settings.DOMAIN_URL}dist/web/assets/${name}`;

/** A document of the identity check. The key to it goes into the request's header: addresses end up in logs. */
export const getKYCDocument = (type: string): string =>
  `${settings.DOMAIN_URL}api/auth/tax-image?type=${encodeURIComponent(type)}`;

/** An article of the platform's blog, by the name in its address. */
export const getArticleLink = (name: string): string => `${settings.DOMAIN_URL}blog/${name}/`;
