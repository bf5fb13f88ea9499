import { type KeyboardTypeOptions, Platform } from 'react-native';
import { hapticTick } from '../platform/haptics';
import { settings } from '../settings';

export {
  getDimensions,
  getHeightBottomSpace,
  getHeightStatusBar,
  getSmartBarHeight,
  getSpacingStatusBar,
  isIPhoneXorAbove,
} from '../theme/layout';

/** The keyboard of amount fields. */
export const getKeyboardTypeNumber = (): KeyboardTypeOptions => 'decimal-pad';

/** The event that tells of the keyboard: phones of Apple tell before it moves, others after. */
export function getKeyboardEventName(kind: string) {
  const isIOS = Platform.OS === 'ios';
  if (kind === 'show') return isIOS ? 'keyboardWillShow' : 'keyboardDidShow';
  return isIOS ? 'keyboardWillHide' : 'keyboardDidHide';
}

/** "development", "staging" or "production". */
export const getCurrentENV = () => settings.ENV_TYPE;

/** How a screen makes room for the keyboard; Android does it by itself. */
export const avoidKeyboardType = () => (Platform.OS === 'ios' ? ('padding' as const) : undefined);

/** The tick of a pressed tab. */
export const onTouchHaptic = () => hapticTick();

/** Names a control for tests. Its name for people is its own text, which a label would hide from screen readers. */
export const testProps = (id: string) => ({ testID: id });
