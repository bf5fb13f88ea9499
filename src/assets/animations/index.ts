import type { Scene } from '../../platform/scenePlayer/types';

/**
 * The animated drawings by key. An item is loaded when its key is first read; the items are written by
 * `npx tsx scripts/renderAnimations.mjs` from the drawings in `source`.
 */
export const Animations = {
  get scanQR(): Scene {
    return require('./items/scanQR.json');
  },
  get loadingColumn(): Scene {
    return require('./items/loadingColumn.json');
  },
  get tada(): Scene {
    return require('./items/tada.json');
  },
  get blogItemBig(): Scene {
    return require('./items/blogItemBig.json');
  },
  get blogItem(): Scene {
    return require('./items/blogItem.json');
  },
  get emptySearch(): Scene {
    return require('./items/emptySearch.json');
  },
  get starting(): Scene {
    return require('./items/starting.json');
  },
  get reminderStar(): Scene {
    return require('./items/reminderStar.json');
  },
  get giftBox(): Scene {
    return require('./items/giftBox.json');
  },
  get wallet(): Scene {
    return require('./items/wallet.json');
  },
  get receipt(): Scene {
    return require('./items/receipt.json');
  },
  get payment_process(): Scene {
    return require('./items/payment_process.json');
  },
  get unVerifyEmail(): Scene {
    return require('./items/unVerifyEmail.json');
  },
  get spring(): Scene {
    return require('./items/spring.json');
  },
  get menuPet(): Scene {
    return require('./items/menuPet.json');
  },
  get petDogHappy(): Scene {
    return require('./items/petDogHappy.json');
  },
  get petBirds(): Scene {
    return require('./items/petBirds.json');
  },
  get petDogAstronaut(): Scene {
    return require('./items/petDogAstronaut.json');
  },
  get giftMenu(): Scene {
    return require('./items/giftMenu.json');
  },
  get giftBoxBlue(): Scene {
    return require('./items/giftBoxBlue.json');
  },
  get giftBoxCold(): Scene {
    return require('./items/giftBoxCold.json');
  },
  get giftBoxGreen(): Scene {
    return require('./items/giftBoxGreen.json');
  },
  get giftBoxPink(): Scene {
    return require('./items/giftBoxPink.json');
  },
  get giftBoxPurple(): Scene {
    return require('./items/giftBoxPurple.json');
  },
  get giftBoxRed(): Scene {
    return require('./items/giftBoxRed.json');
  },
  get giftBoxSpring(): Scene {
    return require('./items/giftBoxSpring.json');
  },
  get giftBoxCongrats(): Scene {
    return require('./items/giftBoxCongrats.json');
  },
  get home(): Scene {
    return require('./items/home.json');
  },
  get paymentDone(): Scene {
    return require('./items/paymentDone.json');
  },
  get identityCheck(): Scene {
    return require('./items/identityCheck.json');
  },
};
