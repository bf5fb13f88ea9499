import type { View } from 'react-native';
import { claimFocus } from '../../pages/screen/screenFocus';

/** Keeps the keyboard off what the cover lies over. Gives the way to let it in again, where it was before. */
export function holdKeyboard(cover: View | null) {
  const own = cover as unknown as HTMLElement | null;
  const held = [...(own?.parentElement?.children ?? [])].filter(
    (one): one is HTMLElement => one instanceof HTMLElement && one !== own && !one.inert,
  );
  for (const one of held) one.inert = true;
  return () => {
    for (const one of held) one.inert = false;
    claimFocus();
  };
}
