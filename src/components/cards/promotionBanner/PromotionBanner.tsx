import { FlatList, type StyleProp, type ViewStyle } from 'react-native';
import { PromotionItem } from './PromotionItem';
import type { Promotion } from './promotion';

interface PromotionBannerProps {
  promotions?: Promotion[];
  onPress?: (promotion: Promotion) => void;
  contentContainerStyle?: StyleProp<ViewStyle>;
}

/** The promotions side by side. */
export const PromotionBanner = ({ promotions = [], onPress, contentContainerStyle }: PromotionBannerProps) => (
  <FlatList
    horizontal
    data={promotions}
    keyExtractor={(_promotion, index) => `promotion-${index}`}
    renderItem={({ item }) => <PromotionItem item={item} promotions={promotions} onPress={onPress} />}
    showsHorizontalScrollIndicator={false}
    contentContainerStyle={contentContainerStyle}
  />
);
