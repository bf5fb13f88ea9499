import { runInNewContext } from 'node:vm';
import { sealCredentials } from '../../../../backend/areas/debitCard/cardData';
import { cardPage } from './cardPage';

const key = 'k'.repeat(64);
const email = 'ada@example.com';
const card = {
  id: 'crd_1',
  last_four: '4821',
  name_on_card: 'Ada </script><script>alert("1")</script> O’Neil',
  card_style_data: {
    background: { background_color: 'red;}', background_image: 'https://cards.example/a").png</style>' },
    text_color: 'FFFFFF',
  },
};

/** What the page tells the vendor's script, once a browser has read it. */
function open(data: string, owner = email) {
  const page = cardPage({ card, data, email: owner, width: 350, height: 220 });
  const scripts = [...page.matchAll(/<script>(.*?)<\/script>/gs)].map(([, script]) => script);
  expect(scripts).toHaveLength(2);
  const sdk = { init: jest.fn(), setStyle: jest.fn() };
  const document = { getElementById: (id: string) => id };
  const browser = { atob, TextEncoder, Uint8Array, DataView, document, AptoPCISdk: sdk };
  runInNewContext(scripts.join(';'), browser);
  return { page, sdk };
}

test.each([
  ['a short address', email],
  ['an address that is longer than a key', 'maximiliana.featherstonehaugh-vandenberg@example.com'],
  ['an address with letters of two bytes', 'zoë.müller.from.the.long.street@b.example'],
])('the page opens the credentials of its owner: %s', (_case, owner) => {
  const { sdk } = open(sealCredentials(owner, `${key}crd_1-token-with-strokes`), owner);
  expect(sdk.init).toHaveBeenCalledWith({
    auth: { apiKey: key, cardId: 'crd_1', userToken: 'token-with-strokes', environment: 'sbx' },
    theme: 'light',
    element: 'apto-pci-sdk',
    values: expect.objectContaining({ lastFour: '4821', nameOnCard: card.name_on_card }),
  });
  expect(sdk.setStyle).toHaveBeenCalled();
});

test('nobody else’s credentials are opened, nor what is broken', () => {
  const sealed = sealCredentials('grace@example.com', `${key}crd_1-token`);
  for (const data of [sealed, '', sealed.slice(0, 40)]) expect(open(data).sdk.init).not.toHaveBeenCalled();
});

test('what comes from outside stays inside its place', () => {
  const { page } = open(sealCredentials(email, `${key}crd_1-token`));
  const [, style] = /<style>(.*?)<\/style>/s.exec(page) ?? [];
  expect(style).toContain('background: transparent url("https://cards.example/a%22%29.png%3c/style%3e") no-repeat');
  expect(page).not.toContain('alert("1")</script>');
});
