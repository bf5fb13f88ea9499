/*
 * Puts the budget area on the API: it answers the survey endpoints itself and hands `api` and
 * `world` to four sub-areas for the rest. It also registers a callback that brings one customer's
 * book up to date.
 */
import type { Area } from '../../api.ts';
import { bookOf, pass } from './book.ts';
import { lists } from './lists.ts';
import { livePast } from './past.ts';
import { plans } from './plans.ts';
import { reports } from './reports.ts';
import { wallets } from './wallets.ts';

/** What customers spend and earn: entered by hand, and told by their banks. */
export const personalBudget: Area = (api, world) => {
  // `livePast` goes first, so the accounts and recurring payments it puts in the book are there
  // when `pass` runs.
  world.passing.push((customer) => {
    livePast(world, customer);
    pass(world, customer);
  });
  api.post('budgeting-api/budget/survey-answers/', ({ customer, body }) => {
    bookOf(world, customer).answers.push(body);
    return body;
  });
  api.get('budgeting-api/budget/survey-answers/', ({ customer }) => ({ results: bookOf(world, customer).answers }));
  api.get('budgeting-api/budget/survey-questions/', () => [
    { content: 'What do you use Personal Budget for most?' },
    { content: 'What is missing, or harder than it should be?' },
    { content: 'Would you recommend it to a friend, and why?' },
  ]);
  for (const area of [wallets, lists, plans, reports]) area(api, world);
};
