import { Images } from '../../../assets/images';
import { ListEmpty } from '../../lists/listEmpty';

/** Stands in place of a tab's cards when there are none. */
export const NoCards = () => (
  <ListEmpty theme="dark" image={<Images.imgListEmptyDark />} description="common.no_data" />
);
