/*
 * Puts together the fixed pages of the web site: prices, agreements, support, and questions and
 * answers. The prices page needs the world, because it reads settings and coin fees when it is
 * called; the others are constant text. Each page builds its inner HTML here and passes it to
 * sitePage, which adds the head, the style and the heading. Texts that go through table or
 * questions are escaped there, while headings, leads and agreements are inserted as HTML.
 */
import type { World } from '../../world.ts';
import { coins } from '../coins.ts';
import { interestRate } from '../history.ts';
import { settingsOf } from '../system.ts';
import { payoutFees } from '../withdrawFiat.ts';
import { questions, sitePage, table } from './page.ts';

/** What everything costs, and how long it takes: the same figures by which the platform reckons. */
export function pricesPage(world: World) {
  // Read on each call and not when the module loads. The fees of loans, swaps, coins, dong and
  // large wires come from values, but the durations and the word "Free" are plain text below and
  // have to be changed by hand.
  const settings = settingsOf(world);
  // The setting counts hundredths of a percent: 150 would be shown as 1.5%. The swap fee further
  // down is printed without a division, so its setting is already in percent.
  const loanFee = Number(settings.API_BORROW_MATCHING_FEE_PERCENT) / 100;
  // Shows the fee of a coin's first network only, so the order of the networks decides what is
  // read here. A fee of 0.5 for a coin with the symbol ABC gives "0.5 ABC". Stablecoins are left
  // out, and the return type keeps the pair a tuple, as table demands.
  const coinFees = coins
    .filter(({ isStable }) => !isStable)
    .map((coin): [string, string] => [coin.Name, `${coin.networks[0].withdrawFee} ${coin.Symbol}`]);
  // The ampersand in the title is escaped by sitePage, so it's written plainly here. With the
  // present payoutFees the custodian's row reads "$5,000 and more" and "$5": toLocaleString puts
  // in the comma.
  return sitePage(
    'Pricing & Service Times',
    `<p class="lead">What you see here is all you pay. Times are for business days, Monday to Friday.</p>
<h2>Your balance</h2>${table([
      ['Interest with Veze', `${interestRate}% APY`],
      ['Opening and keeping an account', 'Free'],
      ['Transfers to other customers', 'Free, at once'],
    ])}
<h2>Deposits</h2>${table([
      ['By ACH, up to $5,000 a transfer', 'Free, 4 to 7 days'],
      ['By wire', 'Free with us, 1 day'],
      ['By Zelle', 'Free, 1 day'],
      ['In crypto', 'Free, within an hour'],
    ])}
<h2>Withdrawals</h2>${table([
      ['By ACH', 'Free, 3 to 5 days'],
      ['By wire', 'Free, 1 to 2 days'],
      [
        `By wire from the custodian, $${payoutFees.large.from.toLocaleString('en')} and more`,
        `$${payoutFees.large.fee}`,
      ],
      ['By Zelle', 'Free, 1 day'],
      ['Paid out in dong', `$${payoutFees.dong}`],
    ])}
<h2>Crypto withdrawals</h2>${table(coinFees)}
<h2>Loans and swaps</h2>${table([
      ['Fee when a loan is matched', `${loanFee}%`],
      ['Coin swap', `${settings.API_COLLATERAL_SWAP_FEE_RATE}%`],
    ])}`,
  );
}

/**
 * Shown in this order, the title as a heading and the text as one paragraph. Unlike the answers of
 * the other pages, these strings aren't escaped by agreementsPage, so an ampersand or an angle
 * bracket has to be written here as HTML.
 */
const agreements: [title: string, text: string][] = [
  [
    'What we know about you',
    'We ask for your name, your address, your date of birth and a document that proves them, because the law wants every financial company to know its customers. We see your deposits, withdrawals and orders, and the device from which you give them.',
  ],
  [
    'What we do with it',
    'We use it to keep your account, to protect it, and to answer your questions. We don’t sell it. Banks, payment services and authorities get what they need for your payments, and nothing else.',
  ],
  [
    'How long we keep it',
    'We keep records of your payments for as long as the law asks us to after you close your account. Everything else is deleted within 90 days.',
  ],
  [
    'What you agree to',
    'You’re at least 18 years old, the account is yours alone, and what you tell us is true. You keep your password and your codes to yourself: we never ask for them.',
  ],
  [
    'What lending means',
    'Money that you lend is secured by the collateral of your borrowers. Prices of collateral can fall quickly, and interest of the past doesn’t promise interest in the future.',
  ],
  [
    'Your rights',
    'You can ask us at any time what we know about you, have it put right, and close your account. Write to our support, and you’ll hear from a person.',
  ],
];

/** What customers agree to, for everybody to read before they sign up. */
export const agreementsPage = () =>
  sitePage(
    'Privacy and agreements',
    `<p class="lead">Short enough to be read, and complete.</p>${agreements
      .map(([title, text]) => `<h2>${title}</h2><p>${text}</p>`)
      .join('')}`,
  );

/**
 * Two groups of questions under headings of their own. The headings stand outside the calls
 * because questions escapes what it gets and would show tags as characters. The times for ACH and
 * wire deposits repeat those of pricesPage, so both places have to change together.
 */
export const supportPage = () =>
  sitePage(
    'Support Center',
    `<p class="lead">Find your answer here, or write to us: a person reads it.</p>
<h2>Your account</h2>${questions([
      [
        'I can’t sign in',
        'Choose “Forgot password” on the sign-in screen. We send you a link, which is good for a day. If you’ve lost your authenticator, write to us from the e-mail address of your account.',
      ],
      [
        'How do I protect my account?',
        'Open Security in your account and turn on Google Authentication. With e-mail confirmations, nobody can withdraw without a link that only you get.',
      ],
    ])}
<h2>Your money</h2>${questions([
      [
        'Where is my deposit?',
        'ACH transfers take 4 to 7 business days to clear, and wires normally one. You can follow yours under Account activity.',
      ],
      [
        'Where is my withdrawal?',
        'Look at its details under Account activity: they say what it’s waiting for. If it waits for you, there’s an e-mail from us in your inbox.',
      ],
      [
        'Why are my withdrawals suspended?',
        'We hold withdrawals for a while after changes that a thief would make. Turning on e-mail confirmations ends it early.',
      ],
    ])}`,
  );

/**
 * The whole content is one list from questions, in the order written here. Answers are plain text:
 * a link or a tag inside one would appear as characters and do nothing.
 */
export const helpDeskPage = () =>
  sitePage(
    'Questions and answers',
    questions([
      [
        'What is Veze?',
        'Veze lends your balance to borrowers and pays you interest every second. You can withdraw at any time, for free.',
      ],
      [
        'Is my money safe?',
        'Every loan between our customers is secured by collateral. With Veze off, your balance is escrowed with our custodian and insured, and earns no interest.',
      ],
      ['How much do I need to start?', 'Any amount earns interest. Fixed terms begin at a few dollars.'],
      [
        'How can I borrow?',
        'Choose a coin as collateral, the amount and the term. There is no credit check, and you get your collateral back when you repay.',
      ],
      [
        'What does it cost?',
        'Keeping an account is free, and so are most deposits and withdrawals. You find all prices in the application, under About.',
      ],
      [
        'How do I close my account?',
        'Withdraw your balance, then write to our support from your e-mail address. We confirm it within two business days.',
      ],
    ]),
  );
