import type { Animations } from '..';
import { giftBoxCongrats, reminderStar, tada } from './celebrations';
import {
  giftBox,
  giftBoxBlue,
  giftBoxCold,
  giftBoxGreen,
  giftBoxPink,
  giftBoxPurple,
  giftBoxRed,
  giftBoxSpring,
  giftMenu,
} from './gifts';
import { home } from './home';
import { loadingColumn, spring } from './loaders';
import { payment_process, paymentDone, receipt, wallet } from './money';
import { emptySearch, identityCheck, scanQR, starting, unVerifyEmail } from './notices';
import { menuPet, petBirds, petDogAstronaut, petDogHappy } from './pets';
import { blogItem, blogItemBig } from './skeletons';

/** What the registry's items are written from. */
export const scenes: Record<keyof typeof Animations, object> = {
  scanQR,
  loadingColumn,
  tada,
  blogItemBig,
  blogItem,
  emptySearch,
  starting,
  reminderStar,
  giftBox,
  wallet,
  receipt,
  payment_process,
  unVerifyEmail,
  spring,
  menuPet,
  petDogHappy,
  petBirds,
  petDogAstronaut,
  giftMenu,
  giftBoxBlue,
  giftBoxCold,
  giftBoxGreen,
  giftBoxPink,
  giftBoxPurple,
  giftBoxRed,
  giftBoxSpring,
  giftBoxCongrats,
  home,
  paymentDone,
  identityCheck,
};
