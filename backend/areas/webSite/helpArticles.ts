/*
 * Registers a page under blog/ for each help article. The key of an article is the last part of
 * its address, and its list holds the title first and the paragraphs after it. The pages are built
 * by sitePage when they are asked for, and nothing of the world or of the customer goes into them.
 */
import type { Area } from '../../api.ts';
import { sitePage } from './page.ts';

/** Help that the application leads to: a title, and paragraphs. */
const articles: Record<string, string[]> = {
  'how-to-link-your-bank-account': [
    'Linked banking and ACH transfers',
    'Link a US checking account in your own name: choose your bank, sign in there, and choose the account. We never see your password.',
    'From then on you can deposit from it. Larger deposits come in several transfers of up to $5,000.',
    'Keep the account linked for at least 60 days after a deposit.',
  ],
  'how-to-wire-money-to-your-account': [
    'How to wire money to your account',
    'Ask for a deposit by wire in the application. You get the details of our account and a reference number.',
    'Give both to your bank, and choose a same-day wire. Without the reference number the wire is returned.',
    'Your balance rises once the wire has arrived, normally on the same day.',
  ],
  'how-to-avoid-ach-reversals': [
    'How to avoid ACH reversals',
    'A reversal happens when your bank account doesn’t hold enough money on the day that the transfer is taken.',
    'Leave the whole amount in the account for at least 48 hours. Each reversal costs a fee, and ten points of your ACH credits.',
  ],
  'plaid-errors-and-what-to-do-about-them': [
    'When linking your bank goes wrong',
    'If your bank doesn’t answer, try again in an hour. If it refuses your password, sign in at its own website first.',
    'Some banks ask for a code by SMS or e-mail: have your phone at hand.',
  ],
  'what-is-instant-credit-and-how-does-it-work': [
    'What is instant credit?',
    'Money from a bank takes days to arrive. We advance a part of it, so that it earns interest from the first minute.',
    'We advance as much as your balance and $1,000 more, up to $5,000. It is paid back by itself when your deposit arrives.',
  ],
};

/** The part of the platform's blog that helps with deposits. */
export const helpArticles: Area = (api) => {
  // The first text is taken off as the title and the rest become paragraphs, so a new article
  // needs its title in front. Renaming a key moves the page, and links to the old address no
  // longer lead to it.
  for (const [name, [title = '', ...paragraphs]] of Object.entries(articles)) {
    // The paragraphs go into the page as they are written: a text with an ampersand or an angle
    // bracket has to be written as HTML.
    api.open.get(`blog/${name}`, () => sitePage(title, paragraphs.map((text) => `<p>${text}</p>`).join('')));
  }
};
