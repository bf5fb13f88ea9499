/*
 * Collects the NFT bitmaps in one frozen table; a key that is not listed reads as undefined.
 */
import type { ImageSourcePropType } from 'react-native';
import { group } from '../lazily';

/**
 * Gives the untyped result of `require` the type of an image source, from which `group` infers its
 * entries.
 */
const picture = (source: ImageSourcePropType) => source;

export default group({
  membership: picture(require('../nft/membership.webp')),
  firstDeposit: picture(require('../nft/firstDeposit.webp')),
  fiveYears: picture(require('../nft/fiveYears.webp')),
  intro: picture(require('../nft/intro.webp')),
  what: picture(require('../nft/what.webp')),
  artist: picture(require('../nft/artist.webp')),
});
