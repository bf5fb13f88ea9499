import type { ActionSheetIOS } from 'react-native';

/** Only iPhones have one: nobody else asks for it. */
export const systemSheet: Pick<typeof ActionSheetIOS, 'showActionSheetWithOptions' | 'dismissActionSheet'> = {
  showActionSheetWithOptions: () => undefined,
  dismissActionSheet: () => undefined,
};
