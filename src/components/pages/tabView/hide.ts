import type { View } from 'react-native';

/** Keyboard and screen reader pass over a page that nobody sees. */
export function hide(page: View | null, isHidden: boolean) {
  if (page) (page as unknown as HTMLElement).inert = isHidden;
}
