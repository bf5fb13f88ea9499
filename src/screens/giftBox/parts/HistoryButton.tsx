import { Pressable } from 'react-native';
import { Images } from '../../../assets/images';
import { t } from '../../../i18n';
import { navigate } from '../../../navigation/navigationRef';
import { NavigationEnumTypes as Route } from '../../../tables';

/** The way from a header to what the customer has won. */
export const HistoryButton = () => (
  <Pressable
    role="button"
    aria-label={t('gift_box.history.title')}
    hitSlop={6}
    onPress={() => navigate(Route.GIFT_BOX_HISTORY)}
  >
    <Images.icGiftHistory width={36} height={36} />
  </Pressable>
);
