/*
 * Joins the card's areas into one, after their card holders have been given a past. Each area gets
 * an api whose get and post send answers bare.
 */
import { type Api, type Area, Content, Raw } from '../../api.ts';
import { application } from './application.ts';
import { passTime } from './book.ts';
import { cardData } from './cardData.ts';
import { credit } from './credit.ts';
import { funding } from './funding.ts';
import { history } from './history.ts';
import { home } from './home.ts';
import { addCardHolders } from './past.ts';
import { physical } from './physical.ts';
import { rewards } from './rewards.ts';
import { statements } from './statements.ts';

type Way = Api['get'];

/** This group answers without an envelope. */
function plain(api: Api): Api {
  const bare =
    (way: Way): Way =>
    (path, rule) =>
      way(path, async (call) => {
        const answer = await rule(call);
        return answer instanceof Content ? answer : new Raw(answer ?? null);
      });
  // The new object inherits the rest, such as open, and leaves the caller's api as it was. A rule
  // that returns nothing answers null.
  return Object.assign(Object.create(api), { get: bare(api.get), post: bare(api.post) });
}

/** The debit card's programme. */
export const debitCard: Area = (api, world) => {
  addCardHolders(world);
  // Before the interest of the days that have passed is paid.
  world.passing.unshift((customer) => passTime(world, customer));
  for (const area of [home, funding, credit, rewards, application, cardData, physical, history, statements])
    area(plain(api), world);
};
