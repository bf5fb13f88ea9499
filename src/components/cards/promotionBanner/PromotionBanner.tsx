/*
 * Draws each promotion as a `PromotionItem` in one `ScrollRow`, in the order given. Each item also
 * receives the entire list, since its width depends on whether it stands alone.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { ScrollRow } from '../../lists/scrollRow';
import { PromotionItem } from './PromotionItem';
import type { Promotion } from './promotion';

interface PromotionBannerProps {
  promotions?: Promotion[];
  /**
   * Without it the items are disabled and lose their button role.
   */
  onPress?: (promotion: Promotion) => void;
  contentContainerStyle?: StyleProp<ViewStyle>;
}

/** The promotions side by side. */
export const PromotionBanner = ({ promotions = [], onPress, contentContainerStyle }: PromotionBannerProps) => (
  <ScrollRow contentContainerStyle={contentContainerStyle}>
    {promotions.map((item, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: a promotion has no identity
      <PromotionItem key={index} item={item} promotions={promotions} onPress={onPress} />
    ))}
  </ScrollRow>
);
