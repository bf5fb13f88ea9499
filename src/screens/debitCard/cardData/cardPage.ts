import type { DebitCard } from '../../../api';
import { t } from '../../../i18n';
import { settings } from '../../../settings';
import { ENV_PRODUCTION } from '../../../tables';
import { script as cipher } from './cipher.json';

interface CardPage {
  card: DebitCard;
  /** The card's credentials at its vendor, sealed for the customer. */
  data: string;
  email: string;
  width: number;
  height: number;
}

/** As a value of the page's script: nothing in it ends the script. */
const literal = (value: unknown) =>
  JSON.stringify(value ?? '').replace(
    /[<>&\u2028\u2029]/g,
    (sign) => `\\u${sign.charCodeAt(0).toString(16).padStart(4, '0')}`,
  );
const attribute = (value: string) => value.replace(/[&"<>]/g, (sign) => `&#${sign.charCodeAt(0)};`);

/** As the page's style takes it; anything else is no colour. */
const color = (digits = '', other = 'transparent') => (/^[\da-f]{3,8}$/i.test(digits) ? `#${digits}` : other);
const picture = (address = '') =>
  /^https?:\/\//i.test(address)
    ? `url("${address.replace(/["'()\\<>\s]/g, (sign) => `%${sign.charCodeAt(0).toString(16).padStart(2, '0')}`)}")`
    : 'none';

const font = 'Source Sans Pro';

/** How the vendor's script draws the data on the card. */
function styleOf({ card, width, height }: CardPage) {
  const { background, text_color } = card.card_style_data ?? {};
  const text = { color: color(text_color, '#FFFFFF'), fontFamily: `'${font}', sans-serif` };
  const face = {
    backgroundColor: color(background?.background_color),
    backgroundImage: picture(background?.background_image),
    backgroundRepeat: 'no-repeat',
    backgroundPosition: 'right bottom',
    backgroundSize: '100%',
    borderRadius: '16px',
    height: `${height}px`,
    width: `${width}px`,
  };
  const above = { ...text, display: 'block', opacity: 0.8 };
  const beside = { ...text, display: 'inline-block', marginRight: '2.94vw', opacity: 0.8 };
  const small = { ...text, fontSize: '3.94vw' };
  return {
    extends: 'dark',
    labels: { ...text, fontSize: '2.53vw', marginBottom: '0.5vw' },
    labelPan: above,
    labelName: above,
    labelCvv: beside,
    labelExp: beside,
    pan: { ...text, fontSize: '8.6vw', fontWeight: '600', letterSpacing: '4.04px' },
    name: { ...small, letterSpacing: '1px' },
    cvv: small,
    exp: small,
    notification: text,
    formOTP: { ...face, display: 'flex', flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
    formOTPInput: {
      ...text,
      width: '180px',
      fontSize: '18px',
      backgroundColor: '#1C1C1C',
      borderRadius: '8px',
      paddingRight: '100px',
      marginRight: '-90px',
    },
    formOTPSubmit: {
      ...text,
      width: '90px',
      fontSize: '12px',
      fontWeight: 'bold',
      textAlign: 'center',
      borderRadius: '8px',
      background: 'linear-gradient(130deg, #0466D7, #0344E6)',
    },
    container: { ...face, padding: '5px 20px 15px' },
  };
}

/**
 * The page on which the card's vendor draws the card's data. It opens the credentials by itself: neither they nor the data
 * are ever known to the application.
 */
export function cardPage(page: CardPage): string {
  const { card, data, email, width, height } = page;
  const { background } = card.card_style_data ?? {};
  const { CARD_SCRIPT_URL, CARD_SCRIPT_HASH, CARD_KEY_FILLER, WEB_FONT_URL, ENV_TYPE } = settings;
  const hash = CARD_SCRIPT_HASH && ` integrity="${attribute(CARD_SCRIPT_HASH)}" crossorigin="anonymous"`;
  const fonts = `${WEB_FONT_URL}?family=${font.replaceAll(' ', '+')}:wght@200;400;600;700&display=swap`;
  const options = {
    theme: 'light',
    values: {
      lastFour: card.last_four ?? '',
      labelPan: t('debit_card.face.number'),
      labelCvv: t('debit_card.face.code'),
      labelExp: t('debit_card.face.expiry'),
      labelName: t('debit_card.face.name'),
      nameOnCard: card.name_on_card ?? '',
    },
  };
  return `<!doctype html><html lang="en"><head><meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1.0, maximum-scale=1.0, user-scalable=no">
<script src="${attribute(CARD_SCRIPT_URL)}"${hash}></script>
${WEB_FONT_URL && `<link rel="stylesheet" href="${attribute(fonts)}">`}
<style>
* { margin: 0px auto; }
html, body, #apto-pci-sdk, #apto-pci-sdk iframe {
  height: ${height}px; width: ${width}px; overflow: hidden; border-radius: 16px; padding: 0; border: 0;
  background: ${color(background?.background_color)} ${picture(background?.background_image)} no-repeat right bottom / 100%;
}
</style></head><body><div id="apto-pci-sdk"></div>
<script>${cipher}</script>
<script>(() => {
  const bytes = (text) => Uint8Array.from(atob(text), (sign) => sign.charCodeAt(0));
  const key = new TextEncoder().encode(${literal(email)}.padEnd(32, ${literal(CARD_KEY_FILLER)})).slice(0, 32);
  const sealed = bytes(${literal(data)});
  if (sealed.length < 32) return;
  const opened = decrypt(key, sealed.slice(0, 16), sealed.slice(16));
  const filling = opened[opened.length - 1];
  if (!filling || filling > 16 || opened.slice(-filling).some((byte) => byte !== filling)) return;
  const text = String.fromCharCode(...opened.slice(0, -filling));
  const [, apiKey, cardId, userToken] = /^(.{64})([^-]*)-(.*)$/s.exec(text) || [];
  if (!userToken || !globalThis.AptoPCISdk) return;
  AptoPCISdk.init({
    ...${literal(options)},
    auth: { userToken, cardId, apiKey, environment: ${literal(ENV_TYPE === ENV_PRODUCTION ? 'prd' : 'sbx')} },
    element: document.getElementById('apto-pci-sdk'),
  });
  AptoPCISdk.setStyle(${literal(styleOf(page))});
})();</script></body></html>`;
}
