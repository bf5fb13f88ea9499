/*
 * Lets a browser be signed in by a phone. The page draws a random code as a QR code and then asks
 * every second whether somebody has approved it; the phone sends the code back with its customer
 * signed in. All three routes share one map of attempts, where approvedBy turns from absent to an
 * e-mail address once. The browser shows that address and stops asking.
 */
import { randomUUID } from 'node:crypto';
import { readFile } from 'node:fs/promises';
import { type Area, Content, refuse } from '../api.ts';
import { iso, minute } from '../time.ts';
import { noteSignIn } from './loginHistory.ts';

const lifetime = 3 * minute;

/** Who has let a browser in, by the code that it shows. */
interface Attempt {
  userAgent: string;
  expires: number;
  approvedBy?: string;
}

async function drawCode(text: string): Promise<string> {
  const { prepareZXingModule, writeBarcode } = await import('zxing-wasm/writer');
  const program = await readFile(require.resolve('zxing-wasm/writer/zxing_writer.wasm'));
  // The program is read from disk and handed over. The copy matters: a Node buffer can be a window
  // on a larger block, while the copy's buffer holds exactly the file.
  prepareZXingModule({ overrides: { wasmBinary: new Uint8Array(program).buffer } });
  const { svg } = await writeBarcode(text, { format: 'QRCode', scale: 5 });
  // Drops whatever stands before the svg tag, so that the drawing can be set straight into the
  // page.
  return svg.slice(svg.indexOf('<svg'));
}

/** The platform's web site, as far as a phone can sign somebody in there. */
export const webSignIn: Area = (api, world) => {
  const attempts = world.keep('webSignIns', () => new Map<string, Attempt>());

  api.open.get('outside/web-sign-in', async ({ headers }) => {
    const [LoginCode, now] = [randomUUID(), world.clock.now()];
    const UserAgent = headers['user-agent'] ?? '';
    attempts.set(LoginCode, { userAgent: UserAgent, expires: now + lifetime });
    const text = JSON.stringify({ UserAgent, LoginAt: iso(now), Expired: iso(now + lifetime), LoginCode });
    return new Content(`<!doctype html><meta name="viewport" content="width=device-width"><title>Sign in</title>
<style>body{font:16px system-ui,sans-serif;margin:48px auto;padding:0 20px;text-align:center}svg{max-width:100%}</style>
<h1>Sign in with your phone</h1><p id="state">Scan this code in the application.</p>${await drawCode(text)}
<script>const watch = setInterval(async () => {
  const name = await (await fetch('web-sign-in/state?code=${LoginCode}')).text();
  if (!name) return;
  clearInterval(watch);
  document.getElementById('state').textContent = 'Signed in as ' + name;
  document.querySelector('svg').remove();
}, 1000);</script>`);
  });
  // An unknown code and one that waits both give an empty text, which the page takes as “not yet”.
  api.open.get(
    'outside/web-sign-in/state',
    ({ query }) => new Content(attempts.get(query.code ?? '')?.approvedBy ?? '', 'text/plain'),
  );

  api.post('api/auth/authen-login-qr', ({ customer, body }) => {
    const attempt = attempts.get(body.LoginCode);
    // A code works once and for three minutes; at the very moment of its end it still counts.
    if (!attempt || attempt.approvedBy || attempt.expires < world.clock.now()) throw refuse(-9000, 'invalid argument');
    attempt.approvedBy = customer.Email;
    // The sign-in is noted with the browser's user agent from the attempt, not with that of the
    // approving phone.
    noteSignIn(world, customer, attempt.userAgent);
    return true;
  });
};
