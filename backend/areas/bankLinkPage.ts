/**
 * Builds the window in which people link a bank, as one HTML string with its style, script and
 * data inside. `bankLinkPage` writes the session, the account to verify and the made-up banks into
 * the script as JSON, and from there everything runs in the browser. Without a session the script
 * shows a failure; with a known account it goes straight to signing in at that account's bank;
 * otherwise people choose a bank, sign in and choose an account. Each way out posts a message to
 * the parent window, limited to the page's own origin, whose `end` is "chosen", "failed" or
 * "left".
 */
interface Account {
  /**
   * The bank's id and the mask, as in "ins_1-4821". The list of suspended accounts in bank.ts
   * names accounts in this form, so both have to change together.
   */
  id: string;
  name: string;
  /**
   * Shown after the dots when an account is chosen. It is also part of the id, so two accounts of
   * one bank need different masks.
   */
  mask: string;
  subtype: string;
  type: string;
  /**
   * The status that a newly linked account starts with; missing where linking finishes at once.
   * The script leaves it out of its message when a known account is signed in to again, which is
   * how that account gets past its pending state.
   */
  verification?: string;
}

/**
 * One made-up bank, and with it one course that linking can take: `isDown` ends it before the
 * sign-in, and the `verification` of an account decides what is left to do after it.
 */
interface Institution {
  /**
   * A known account finds its bank by this. When no bank has the id, the script takes the first in
   * the list, so that list must not be empty.
   */
  id: string;
  /**
   * Its first letter becomes the round sign in the list of banks, so it can't be empty.
   */
  name: string;
  /** What a developer finds here. */
  hint: string;
  /**
   * Signing in then shows a failure right away, and the accounts are never read: such a bank can
   * have an empty list.
   */
  isDown?: boolean;
  /**
   * The order matters: the first account is selected beforehand, and the form gives back the place
   * in this list, not the id. A bank that answers needs at least one, or there would be nothing to
   * choose.
   */
  accounts: Account[];
}

/**
 * Fills in what follows from the rest. The subtype depends on the account's name, whatever its
 * case: "Rainy Day Savings" is a savings account, while "Pocket Money" is a checking account
 * because nothing says otherwise. The bank's name plays no part, so "Mill Checking" at Old Mill
 * Savings is a checking account too.
 */
const account = (institution: string, name: string, mask: string, verification?: string): Account => ({
  id: `${institution}-${mask}`,
  name,
  mask,
  subtype: name.toLowerCase().includes('savings') ? 'savings' : 'checking',
  type: 'depository',
  verification,
});

/** The made-up banks, one for each way in which linking can go. An account holds ten dollars for each unit of its digits. */
const institutions: Institution[] = [
  {
    id: 'ins_1',
    name: 'Harbor Bank',
    hint: 'Links at once',
    accounts: [
      account('ins_1', 'Everyday Checking', '4821'),
      account('ins_1', 'Rainy Day Savings', '7350'),
      // So poor that a deposit of 1,100 dollars looks risky.
      account('ins_1', 'Pocket Money', '0420'),
    ],
  },
  {
    id: 'ins_2',
    name: 'Northwind Credit Union',
    hint: 'Verifies the account within a minute',
    accounts: [account('ins_2', 'Member Checking', '6204', 'pending_automatic_verification')],
  },
  {
    id: 'ins_3',
    name: 'Alder Community Bank',
    hint: 'Wants you back to verify the account',
    accounts: [account('ins_3', 'Community Checking', '5118', 'pending_manual_verification')],
  },
  {
    id: 'ins_4',
    name: 'Old Mill Savings',
    hint: 'Its accounts are suspended here',
    accounts: [account('ins_4', 'Mill Checking', '9043')],
  },
  { id: 'ins_5', name: 'Summit Trust', hint: 'Does not answer', isDown: true, accounts: [] },
];

/** How the windows of outside services look that lie over the application. */
export const windowStyle = `
*{box-sizing:border-box}
body{margin:0;height:100vh;display:flex;flex-direction:column;font:16px/1.4 Inter,system-ui,sans-serif;color:#1c1c1c}
header{display:flex;align-items:center;padding:12px 12px 12px 20px;border-bottom:1px solid #eee}
header b{flex:1;font-size:15px}header button{width:44px;height:44px;border:0;background:none;font-size:22px;cursor:pointer}
main{flex:1;overflow:auto;padding:24px 20px}h1{margin:0 0 6px;font-size:22px}p{margin:0 0 20px;color:#616472}
.row{display:flex;align-items:center;gap:14px;width:100%;min-height:64px;margin-bottom:10px;padding:10px 14px;
border:1px solid #dfe3ec;border-radius:12px;background:#fff;font:inherit;font-size:16px;color:#1c1c1c;text-align:left;cursor:pointer}
.row:hover,.row:focus-visible{border-color:#0344e6}.row small{display:block;color:#616472}
.sign{flex:none;width:40px;height:40px;border-radius:20px;background:#e6eefc;color:#0344e6;font-weight:700;
display:flex;align-items:center;justify-content:center}
label{display:block;margin-bottom:16px;font-size:14px;color:#616472}
input:not([type=radio]){display:block;width:100%;height:48px;margin-top:6px;padding:0 14px;border:1px solid #cfd5e2;border-radius:10px;
font:inherit;color:#1c1c1c}input[type=radio]{width:20px;height:20px;margin:0 10px}
.go{width:100%;min-height:48px;border:0;border-radius:12px;background:#0344e6;color:#fff;font:inherit;font-weight:600;cursor:pointer}`;

/** Runs in the browser: choose a bank, sign in, choose an account. `known` is an account that is to be verified. */
const script = `
const main = document.querySelector('main');
const tell = (result) => parent.postMessage(result, location.origin);
const escape = (text) => String(text).replace(/[&<>"]/g, (sign) => '&#' + sign.charCodeAt(0) + ';');
const show = (html) => { main.innerHTML = html; main.querySelector('button,input')?.focus(); };
const heading = (title, text) => '<h1>' + escape(title) + '</h1><p>' + escape(text) + '</p>';
const choose = (bank, { id, mask, name, type, subtype, verification }) => tell({ end: 'chosen', account: {
  institutionID: bank.id, institutionName: bank.name, id, mask, name, type, subtype,
  verificationStatus: known ? undefined : verification, publicToken: 'public-' + session } });

function chooseBank() {
  show(heading('Select your bank', 'These banks are made up, for development.') + banks.map((bank, at) =>
    '<button class="row" data-at="' + at + '"><span class="sign">' + bank.name[0] + '</span><span>' + escape(bank.name) +
    '<small>' + escape(bank.hint) + '</small></span></button>').join(''));
  for (const row of main.querySelectorAll('.row')) row.onclick = () => signIn(banks[row.dataset.at]);
}
function signIn(bank) {
  if (bank.isDown) return fail(bank.name + ' is not answering', 'this institution is not currently responding to this request');
  show(heading('Sign in to ' + bank.name, 'Any name and password will do.') +
    '<form><label>User name<input required autocomplete="off"></label><label>Password<input type="password" required autocomplete="off">' +
    '</label><button class="go">Sign in</button></form>');
  main.querySelector('form').onsubmit = (event) => {
    event.preventDefault();
    if (known) choose(bank, known); else chooseAccount(bank);
  };
}
function chooseAccount(bank) {
  show(heading('Select an account', bank.name) + '<form>' + bank.accounts.map((one, at) =>
    '<label class="row"><input type="radio" name="account" value="' + at + '"' + (at ? '' : ' checked') + '><span>' + escape(one.name) +
    '<small>•••• ' + one.mask + '</small></span></label>').join('') + '<button class="go">Continue</button></form>');
  main.querySelector('form').onsubmit = (event) => {
    event.preventDefault();
    choose(bank, bank.accounts[new FormData(event.target).get('account')]);
  };
}
function fail(title, message) {
  show(heading(title, 'Please try again later, or link another bank.') + '<button class="go">Close</button>');
  main.querySelector('.go').onclick = () => tell({ end: 'failed', problem: { message, requestID: 'request-' + session, sessionID: session } });
}
document.querySelector('header button').onclick = () => tell({ end: 'left' });
addEventListener('keydown', ({ key }) => key === 'Escape' && tell({ end: 'left' }));
if (!session) fail('This link has expired', 'the link token is invalid or expired');
else if (known) signIn(banks.find(({ id }) => id === known.institution) ?? banks[0]);
else chooseBank();`;

/**
 * Writes a value as a literal for the script. Undefined has no JSON and would break replaceAll, so
 * it becomes null, which the script's checks for a missing session or account treat alike. A "<"
 * can only stand inside strings in JSON, where its escape reads back as the same character; left
 * as it is, a closing script tag in a value would end the script early.
 */
const data = (value: unknown) => JSON.stringify(value ?? null).replaceAll('<', '\\u003c');

/** The window of the bank-linking service. Without a session there is nothing to link with. */
export const bankLinkPage = (session: string | undefined, known?: Account & { institution: string }) =>
  `<!doctype html><html lang="en"><meta charset="utf-8"><meta name="viewport" content="width=device-width"><title>Link your bank</title>
<style>${windowStyle}</style><header><b>Link your bank</b><button aria-label="Close">×</button></header><main></main>
<script>const session = ${data(session)}, known = ${data(known)}, banks = ${data(institutions)};${script}</script></html>`;
