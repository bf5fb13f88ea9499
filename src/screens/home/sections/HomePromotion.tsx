import { View } from 'react-native';
import type { Promotion } from '../../../api';
import { PromotionBanner, Text } from '../../../components';
import { navigate } from '../../../navigation/navigationRef';
import { NavigationEnumTypes as Route } from '../../../tables';
import { HomeSectionStyle } from '../parts/HomeSection';

/** Where a promotion leads. Borrowing without a term is about bringing friends. */
export function screenOf({ key, term, direction }: Promotion) {
  if (key === 'borrow' && !term) return Route.REFERRAL;
  return direction === 'invest' ? Route.INVEST : Route.BORROW;
}

export function HomePromotion({ promotions }: { promotions: Promotion[] }) {
  if (promotions.length === 0) return null;
  return (
    <View style={HomeSectionStyle.section}>
      <Text role="heading" value="home.promotion" style={HomeSectionStyle.title} />
      <PromotionBanner
        promotions={promotions}
        onPress={(promotion) => navigate(screenOf(promotion as Promotion))}
        contentContainerStyle={{ paddingHorizontal: 20 }}
      />
    </View>
  );
}
