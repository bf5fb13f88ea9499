import { Images } from '../../../assets/images';

export const documentIcons = {
  icFrontCard: Images.icFrontCard,
  icBackCard: Images.icBackCard,
  icSelfie: Images.icSelfie,
};
