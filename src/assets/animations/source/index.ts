import type { Animations } from '..';
import { fill, move, rect, scene, shape } from './draw';
import { home } from './home';
import { loadingColumn, spring } from './loaders';
import { blogItem, blogItemBig } from './skeletons';

const plain = scene({
  name: 'box',
  size: [100, 100],
  length: 120,
  still: 0,
  layers: [
    {
      name: 'box',
      shapes: [
        shape([rect(20, 42, 60, 42, 6)], [fill('#2164DD')]),
        shape([rect(16, 30, 68, 16, 5)], [fill('#398FDA')]),
        shape([rect(44, 30, 12, 54)], [fill('#FFBA40')]),
      ],
      at: move([0, [0, 0]], [60, [0, -5]], [120, [0, 0]]),
    },
  ],
});

/** What the registry's items are written from. */
export const scenes: Record<keyof typeof Animations, object> = {
  scanQR: plain,
  loadingColumn,
  tada: plain,
  blogItemBig,
  blogItem,
  emptySearch: plain,
  starting: plain,
  reminderStar: plain,
  giftBox: plain,
  wallet: plain,
  receipt: plain,
  payment_process: plain,
  unVerifyEmail: plain,
  spring,
  menuPet: plain,
  petDogHappy: plain,
  petBirds: plain,
  petDogAstronaut: plain,
  giftMenu: plain,
  giftBoxBlue: plain,
  giftBoxCold: plain,
  giftBoxGreen: plain,
  giftBoxPink: plain,
  giftBoxPurple: plain,
  giftBoxRed: plain,
  giftBoxSpring: plain,
  giftBoxCongrats: plain,
  home,
  paymentDone: plain,
};
