import { settings } from '../../../settings';

const icon =
  'iVBORw0KGgoAAAANSUhEUgAAABgAAAAYCAQAAABKfvVzAAAAM0lEQVR42mNgGAVDH3Ru7NxIjBiy5H9UaUwRvFoIKkdVRJRyhEKilcO1EK+cYNiMgkEAAN/qLMHDXD0bAAAAAElFTkSuQmCC';

const fonts = ['200;300', '400', '600;700'].map(
  (weights) => `${settings.WEB_FONT_URL}?family=Source+Sans+Pro:wght@${weights}&display=swap`,
);

const style = `
body { padding: 0 20px; color: #adb1c5; background: #161616; }
.item__body > iframe { background: #fff; border: 1px solid #222; }
summary::marker { content: ''; }
summary::-webkit-details-marker { display: none; }
.item__body { padding: 0; }
.item__header::after { content: url(data:image/png;base64,${icon}); width: 24px; height: 24px; vertical-align: middle; }`;

const font = "font-family:'Source Sans Pro',sans-serif";
const paragraph = `;color:#9a9fb3;font-size:15px;line-height:18px;font-weight:400;${font}`;
const header = `;color:#fff;font-size:14px;line-height:22px;font-weight:600;border-bottom:1px solid #222;${font}`;

/** Gives the card programme's agreement the colours of the application. It can run again at any time. */
export const agreementScript = `(() => {
  const add = (tag, content) => document.head.appendChild(Object.assign(document.createElement(tag), content));
  if (!document.getElementById('application-look')) {
    for (const href of ${JSON.stringify(settings.WEB_FONT_URL ? fonts : [])}) add('link', { rel: 'stylesheet', href });
    add('style', { id: 'application-look', textContent: ${JSON.stringify(style)} });
  }
  const first = document.querySelector('p');
  if (first) first.style.cssText += ${JSON.stringify(paragraph)};
  for (const item of document.querySelectorAll('.item__header')) item.style.cssText += ${JSON.stringify(header)};
})()`;
