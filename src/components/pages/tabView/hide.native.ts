import type { View } from 'react-native';

/** On phones the page's own settings say it. */
export const hide = (_page: View | null, _isHidden: boolean) => undefined;
