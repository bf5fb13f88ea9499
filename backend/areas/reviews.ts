import type { Area } from '../api.ts';
import { minute } from '../time.ts';
import type { Customer, World } from '../world.ts';
import { webPage } from './mail.ts';
import { settingsOf } from './system.ts';

/** Something of a customer's that somebody at the platform looks at. */
export interface Review {
  customer: Customer;
  subject: 'identity' | 'accreditation' | 'video' | 'levelReward' | 'milestone' | 'badge' | 'appReview';
  /** Where a customer can have several of a subject waiting. */
  which?: string | number;
  /** Called once: without a note it is approved, with one it goes back. */
  judge(note: string): void;
  /** Waits until a developer judges it. */
  isHeld?: boolean;
}

interface Waiting extends Review {
  /** When it is approved for want of another word. */
  due: number;
}

const patience = minute;
const reviewsOf = (world: World) => world.keep('reviews', () => new Map<string, Waiting>());
const keyOf = ({ customer, subject, which }: Pick<Review, 'customer' | 'subject' | 'which'>) =>
  [subject, customer.ID, which].filter(Boolean).join('-');

/** Lets something wait for its review. What was handed in again takes the place of the former. */
export function review(world: World, what: Review) {
  reviewsOf(world).set(keyOf(what), { ...what, due: what.isHeld ? Infinity : world.clock.now() + patience });
  if (what.isHeld) return;
  world.log(
    `${what.customer.Email} waits for a review (${what.subject}): approved in a minute, or judge it at /outside/reviews`,
  );
}

/** Ends a review now; nothing happens when there is none. */
export function endReview(world: World, key: string, note = '') {
  const found = reviewsOf(world).get(key);
  reviewsOf(world).delete(key);
  found?.judge(note);
}

const inquirySetting = 'API_USER_NONUS_KYC_INQUIRY_ENABLED';
const example = 'E003: Your face can’t be seen well.&#10;E004: This number belongs to somebody else.';
const codes = `E001, E002 the document · E003 the selfie · E004 the tax number · E005 its country · E006 the birthday ·
E007 the gender · E008 the address and its proof · E009, E010 the proof · E011 to E015 country, region, city, street, code`;

/** Where the developer sits in for the people who judge. */
export const reviews: Area = (api, world) => {
  world.passing.push((customer) => {
    for (const [key, one] of reviewsOf(world)) {
      if (one.customer === customer && one.due <= world.clock.now()) endReview(world, key);
    }
  });

  api.open.get('outside/reviews', ({ query: { key, note, inquiry } }) => {
    const settings = settingsOf(world);
    if (key) endReview(world, key, note?.trim());
    if (inquiry) settings[inquirySetting] = inquiry;
    const waiting = [...reviewsOf(world)].map(
      ([name, { customer, subject, which = '' }]) => `<h3>${customer.Email}: ${subject} ${which}</h3>
<form><input type="hidden" name="key" value="${name}"><button>Approve</button></form>
<form><input type="hidden" name="key" value="${name}"><textarea name="note" rows="4" required style="width:100%">${
        subject === 'identity' ? example : 'The document can’t be read.'
      }</textarea><button>Send back</button></form>${subject === 'identity' ? `<small>${codes}</small>` : ''}`,
    );
    const isOn = settings[inquirySetting] === 'true';
    const other = `<form><input type="hidden" name="inquiry" value="${!isOn}"><button>Change</button></form>`;
    return webPage(
      'Reviews',
      `${waiting.join('<hr>') || '<p>Nobody is waiting.</p>'}<hr>
<p>Customers outside the US ${isOn ? 'are checked by the vendor of identity checks' : 'upload their documents'}.</p>${other}`,
    );
  });
};
