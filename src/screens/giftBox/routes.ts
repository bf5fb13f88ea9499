import { late } from '../../components/pages/screen';

export const routes = {
  GIFT_BOX: late(() => import('./wheel/GiftBox'), 'GiftBox'),
  GIFT_BOX_HISTORY: late(() => import('./history/GiftBoxHistory'), 'GiftBoxHistory'),
  GIFT_BOX_MISSION: late(() => import('./missions/GiftBoxMission'), 'GiftBoxMission'),
  GIFT_BOX_TERM_FAQ: late(() => import('./terms/GiftBoxTermFAQ'), 'GiftBoxTermFAQ'),
  GIFT_BOX_LENDING: late(() => import('./terms/GiftBoxLending'), 'GiftBoxLending'),
  GIFT_BOX_END: late(() => import('./end/GiftBoxEnd'), 'GiftBoxEnd'),
};
