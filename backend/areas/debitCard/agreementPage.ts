/*
 * Builds two HTML pages from one list of terms when the module is loaded. The agreement shows each
 * term as a section that folds open, and the vendor's page shows the same terms as headings with
 * text. The first is a bare string that the route still has to wrap, while the second comes from
 * webPage and is served as it is.
 */
import { webPage } from '../mail.ts';

/**
 * Pairs of title and text, and a change here shows on both pages. They go into the HTML unescaped,
 * so a "<" or "&" has to be written as an entity.
 */
const terms = [
  ['Your card', 'The card is a prepaid card. It can spend what you have put on it, and nothing more.'],
  ['Fees', 'Paying costs nothing. An ATM’s operator can charge a fee, which is shown before you confirm.'],
  ['Payments in other currencies', 'They are charged in US dollars, with a foreign transaction fee of 1 percent.'],
  ['If you pay a credit back late', 'One percent of what is still owed is added at the start of every month.'],
  ['If your card is lost', 'Tell us at once. You owe nothing for what is paid with it from then on.'],
  ['Your data', 'We keep what the law asks us to keep, and hand it to nobody who doesn’t need it for your payments.'],
];

/** What everybody accepts before their card is issued. */
export const agreementPage = `<!doctype html><html lang="en"><meta charset="utf-8"><meta name="viewport" content="width=device-width"><title>Cardholder agreement</title>
<style>body{margin:0;padding:16px;font:15px/1.45 system-ui,sans-serif;color:#c9ccd6;background:#161616}
summary{display:flex;justify-content:space-between;cursor:pointer;padding:12px 0;color:#fff;border-bottom:1px solid #222}
.item__body{padding:10px 0}</style>
<p>This agreement is made up, for development. By accepting it you ask for a card and agree to its terms.</p>
${terms
  .map(
    ([title, text]) =>
      `<details><summary class="item__header">${title}</summary><div class="item__body"><p>${text}</p></div></details>`,
  )
  .join('\n')}</html>`;

/** The card vendor's own terms, on its web site. */
export const termsPage = webPage(
  'Terms of service',
  `<p>These terms are made up, for development.</p>${terms.map(([title, text]) => `<h2>${title}</h2><p>${text}</p>`).join('')}`,
);
