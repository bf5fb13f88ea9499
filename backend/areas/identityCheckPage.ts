import { windowStyle } from './bankLinkPage.ts';

/** Runs in the browser: a document, a selfie, and how it ends. */
const script = `
const main = document.querySelector('main');
const tell = (result) => parent.postMessage(result, location.origin);
const escape = (text) => String(text).replace(/[&<>"]/g, (sign) => '&#' + sign.charCodeAt(0) + ';');
const heading = (title, text) => '<h1>' + escape(title) + '</h1><p>' + escape(text) + '</p>';
const documents = [
  ['passport', 'Passport', 'Is read at once'],
  ['license', 'Driving licence', 'Is read at once'],
  ['used', 'Somebody else’s passport', 'The platform refuses it afterwards'],
  ['broken', 'A document that can’t be read', 'The check breaks off'],
];
let name = '';
const show = (html, next) => {
  main.innerHTML = html;
  for (const button of main.querySelectorAll('button')) button.onclick = () => next(button.value);
  main.querySelector('button').focus();
};

const chooseDocument = () =>
  show(heading('Verify your identity', (name ? name + ', w' : 'W') + 'hich document do you have? This check is made up, for development.') +
    documents.map(([value, title, hint]) => '<button class="row" value="' + value + '"><span class="sign">' + title[0] +
    '</span><span>' + escape(title) + '<small>' + escape(hint) + '</small></span></button>').join(''), takeSelfie);
const takeSelfie = (kind) => {
  if (kind === 'broken') return tell({ end: 'failed' });
  show(heading('Take a selfie', 'Look straight ahead.') + '<button class="go">Take the picture</button>', () => finish(kind));
};
async function finish(kind) {
  await fetch('/outside/identity-check/' + inquiry + '?document=' + kind, { method: 'POST' });
  show(heading('That was all', 'Your documents have been read.') + '<button class="go">Done</button>', () =>
    tell({ end: 'completed', inquiryId: inquiry, status: 'completed', fields: {} }));
}
document.querySelector('header button').onclick = () => tell({ end: 'cancelled' });
addEventListener('keydown', ({ key }) => key === 'Escape' && tell({ end: 'cancelled' }));
addEventListener('message', ({ source, origin, data }) => {
  if (source !== parent || origin !== location.origin) return;
  name = data.fields.nameFirst ?? '';
  chooseDocument();
});
tell({ ready: true });`;

/** The window of the vendor who checks identities. */
export const identityCheckPage = (inquiry: string) =>
  `<!doctype html><html lang="en"><meta charset="utf-8"><meta name="viewport" content="width=device-width"><title>Verify your identity</title>
<style>${windowStyle}</style><header><b>Verify your identity</b><button aria-label="Close">×</button></header><main></main>
<script>const inquiry = ${JSON.stringify(inquiry)};${script}</script></html>`;
