/*
 * Collects the lottery's bitmaps in one frozen table that can also be read by a key from data. A
 * listed key is typed as present, while any other string is typed as possibly undefined and has to
 * be checked.
 */
import type { ImageSourcePropType } from 'react-native';
import { group } from '../lazily';

/**
 * Returns its argument unchanged; the parameter's type is what matters, since it makes `group`
 * infer its entries as image sources from the untyped results of `require`.
 */
const picture = (source: ImageSourcePropType) => source;

/**
 * All these requires run when the module is loaded, unlike the loaders given to `lazily`. Each
 * path is a literal because Metro resolves image requires while it bundles.
 */
export default group({
  bgLottery: picture(require('../lottery/bgLottery.webp')),
  bgHeader: picture(require('../lottery/bgHeader.webp')),
  imgPrize: picture(require('../lottery/imgPrize.webp')),
  imgWinter: picture(require('../lottery/imgWinter.webp')),
  imgWeek: picture(require('../lottery/imgWeek.webp')),
  imgMillion: picture(require('../lottery/imgMillion.webp')),
  bgTicket: picture(require('../lottery/bgTicket.png')),
  bgTicketPick: picture(require('../lottery/bgTicketPick.webp')),
  bgTicketPickManual: picture(require('../lottery/bgTicketPickManual.png')),
  bgTicketPickQuick: picture(require('../lottery/bgTicketPickQuick.webp')),
  bgTicketItem: picture(require('../lottery/bgTicketItem.webp')),
  bgTicketItemInactive: picture(require('../lottery/bgTicketItemInactive.png')),
  bgSummary: picture(require('../lottery/bgSummary.webp')),
  bgResult: picture(require('../lottery/bgResult.webp')),
});
