import type { ImageSourcePropType } from 'react-native';
import { group } from '../lazily';

const picture = (source: ImageSourcePropType) => source;

export default group({
  bgLottery: picture(require('../lottery/bgLottery.png')),
  imgMillion: picture(require('../lottery/imgMillion.png')),
  bgTicket: picture(require('../lottery/bgTicket.png')),
  bgTicketPick: picture(require('../lottery/bgTicketPick.png')),
  bgTicketPickManual: picture(require('../lottery/bgTicketPickManual.png')),
  bgTicketPickQuick: picture(require('../lottery/bgTicketPickQuick.png')),
  bgTicketItem: picture(require('../lottery/bgTicketItem.png')),
  bgTicketItemInactive: picture(require('../lottery/bgTicketItemInactive.png')),
  bgSummary: picture(require('../lottery/bgSummary.png')),
  bgResult: picture(require('../lottery/bgResult.png')),
});
