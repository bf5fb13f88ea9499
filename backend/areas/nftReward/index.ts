/*
 * Answers requests about reward tokens: which ones a customer can claim, which they hold,
 * claiming, transferring, and the pictures and videos belonging to them. The tokens are kept by
 * ./book.ts; the code here turns its rows into records and a reward id from a request back into a
 * type and a colour. A record's image links lead to the open picture route below, and its
 * ipfs_hash is the colour name that the open video route accepts.
 */
import { readFileSync } from 'node:fs';
import { type Area, type Call, Content, Raw, refuseLower } from '../../api.ts';
import { day, iso } from '../../time.ts';
import type { World } from '../../world.ts';
import { needCaptcha } from '../captcha.ts';
import { drawPicture } from '../cardPicture.ts';
import {
  type Color,
  claim,
  claimable,
  colorNames,
  colors,
  passTokens,
  type RewardType,
  rewards,
  type Token,
  tokensOf,
  transfer,
  types,
} from './book.ts';

const folder = new URL('./videos/', import.meta.url);
/**
 * Also the list that the ipfs route checks a hash against before video() builds a file name from
 * it. A new colour therefore needs an mp4 of the same name in the folder.
 */
const videos = ['intro', ...colorNames];

function rewardRecord(type: RewardType, color: Color, { host }: Call['headers']) {
  const { name, message, text } = rewards[type];
  const picture = (shape: string) => `http://${host}/outside/nft/${shape}-${color}.png`;
  // Ten ids are set aside for each type: the type at index 1 in the colour at index 2 is 13. The
  // redeem route reverses this sum, so both must change together, and more than ten colours would
  // make ids collide.
  return {
    id: types.indexOf(type) * 10 + colorNames.indexOf(color) + 1,
    type,
    name,
    image_url: picture('gem'),
    title: `${color.charAt(0).toUpperCase()}${color.slice(1)} edition`,
    description: `${text} It shows a jewel before your star sign.\n\n- 5 seconds, drawn by hand\n- Yours to keep, to sell or to trade\n\n[How we look after your savings](${`http://${host}/blog/`})`,
    message,
    ipfs_hash: color,
    color: picture('swatch'),
  };
}

function tokenRecord({ id, status, at, customer, type, color }: Token, headers: Call['headers']) {
  // Without a readable CreatedAt this is NaN; date() then gives undefined, and JSON.stringify
  // leaves both keys out.
  const signedUp = Date.parse(String(customer.profile.CreatedAt ?? ''));
  const date = (time: number) => (Number.isFinite(time) ? iso(time) : undefined);
  return {
    id,
    status,
    created_at: date(at),
    extra_data: JSON.stringify({ signup_date: date(signedUp), kyc_date: date(signedUp + day) }),
    reward: rewardRecord(type, color, headers),
  };
}

/** What a colour looks like, and the jewel in it. */
function draw(shape: string, [red, green, blue]: (typeof colors)[Color]): Buffer {
  // Moves each channel towards white: part 0 keeps the colour and part 1 is white, so 100 at 0.45
  // becomes 170.
  const lighter = (part: number) => [red, green, blue].map((one) => Math.round(one + (255 - one) * part));
  if (shape === 'swatch') return drawPicture(150, 75, (x, y) => lighter(Math.max(0, (110 - x - y) / 200)));
  return drawPicture(40, 40, (x, y) => {
    // Half the jewel's width in this row: it grows from 12 at y = 4 to 21 at y = 13, then shrinks
    // by 0.85 a row until it is negative at y = 38 and the rest stays white.
    const half = y < 14 ? 8 + y : 20 - (y - 14) * 0.85;
    if (y < 4 || Math.abs(x - 20) > half) return [255, 255, 255];
    return lighter(y < 14 ? 0.45 : x < 20 ? 0.15 : 0);
  });
}

/** Players ask for a video piece by piece, and some take no other answer. */
function video(name: string, { range = '' }: Call['headers']): Content {
  const whole = readFileSync(new URL(`${name}.mp4`, folder));
  // Only a single range with a start is understood. Other forms, such as "bytes=-500", leave
  // `from` unset and get the whole file.
  const [, from = '', to = ''] = /^bytes=(\d+)-(\d*)$/.exec(range) ?? [];
  if (!from || Number(from) >= whole.length) return new Content(whole, 'video/mp4', { 'accept-ranges': 'bytes' });
  // `end` is inclusive, as in the header: "bytes=0-99" of 1000 bytes gives 99, hence the + 1 in
  // subarray. An open or too distant end stops at the last byte.
  const end = Math.min(to ? Number(to) : Number.POSITIVE_INFINITY, whole.length - 1);
  const headers = { 'accept-ranges': 'bytes', 'content-range': `bytes ${from}-${end}/${whole.length}` };
  return new Content(whole.subarray(Number(from), end + 1), 'video/mp4', headers, 206);
}

/** Some have earned one before. A collector can choose two more. */
function addPast(world: World) {
  const past: [email: string, type: RewardType, color: Color, daysAgo: number][] = [
    ['ada@example.com', 'diamond_membership', 'rose', 90],
    ['collector@example.com', 'diamond_membership', 'gold', 200],
  ];
  for (const [email, type, color, daysAgo] of past) {
    const customer = world.customerByEmail(email);
    if (customer) claim(world, customer, type, color, world.clock.now() - daysAgo * day);
  }
  const collector = world.customerByEmail('collector@example.com');
  if (!collector) return;
  const deposit = { asset: 'USD', account: 'available', kind: 'deposit', note: 'Wire transfer' };
  world.ledger.post({ ...deposit, customerID: collector.ID, amount: 5000, at: world.clock.now() - 40 * day });
}

/** Works of art for what a customer has reached: chosen, made on the blockchain, and sent away from there. */
export const nftReward: Area = (api, world) => {
  addPast(world);
  world.passing.push((customer) => passTokens(world, customer));

  api.get('nft-api/users/reward', ({ customer, headers }) =>
    claimable(world, customer).flatMap((type) => colorNames.map((color) => rewardRecord(type, color, headers))),
  );
  api.get('nft-api/users/info', ({ customer, headers }) => {
    const tokens = tokensOf(world, customer).map((token) => tokenRecord(token, headers));
    // reverse() works in place, but on the new array from map, so the book's own order stays.
    return new Raw({ result: tokens.reverse() });
  });

  api.post('nft-api/users/reward/redeem', ({ customer, body, headers }) => {
    needCaptcha(world, headers, refuseLower(-1076, 'invalid recaptcha'));
    // Id 13 becomes 12: type 1, colour 2. A missing or non-numeric id becomes NaN, finds no type
    // and is refused like a reward that can't be claimed.
    const id = Number(body.reward_id) - 1;
    const type = types[Math.floor(id / 10)];
    const color = colorNames[id % 10];
    if (!type || !color || !claimable(world, customer).includes(type)) {
      throw refuseLower('not_claimable', 'You’ve claimed this reward already.');
    }
    claim(world, customer, type, color);
    return true;
  });
  api.post('nft-api/users/transfer', ({ customer, body, headers }) => {
    needCaptcha(world, headers, refuseLower(-1076, 'invalid recaptcha'));
    transfer(world, customer, body.id, body.receiver_address);
    return true;
  });

  api.open.get('nft-api/ipfs/:hash', ({ params, headers }) => {
    if (!videos.includes(params.hash ?? '')) throw refuseLower('not_found', 'Not found.', 404);
    return video(params.hash ?? '', headers);
  });
  api.open.get('outside/nft/:file', ({ params }) => {
    const [, shape = '', color = ''] = /^(gem|swatch)-(\w+)\.png$/.exec(params.file ?? '') ?? [];
    // Inherited names such as "constructor" fit the pattern too, so only the object's own keys
    // count as colours.
    if (!Object.hasOwn(colors, color)) throw refuseLower('not_found', 'Not found.', 404);
    return new Content(draw(shape, colors[color as Color]), 'image/png');
  });
};
