import { NavigationContext } from '@react-navigation/native';
import { type RefObject, use, useEffect } from 'react';
import type { View } from 'react-native';

/** Where something is drawn in the window: phones and browsers tell it alike. */
export interface Box {
  top: number;
  bottom: number;
}
export const boxOf = (view: View | null) =>
  (view as unknown as { getBoundingClientRect?(): Box } | null)?.getBoundingClientRect?.();

const drawn = new Set<() => Box | undefined>();

/** Has a button counted among those that nothing may cover. */
export function useSight(view: RefObject<View | null>) {
  const navigation = use(NavigationContext);
  useEffect(() => {
    const look = () => (navigation?.isFocused() === false ? undefined : boxOf(view.current));
    drawn.add(look);
    return () => void drawn.delete(look);
  }, [navigation, view]);
}

/** The buttons of the open screen and of what lies above it, the lowest first. */
export const buttonsInSight = () =>
  [...drawn]
    .flatMap((look) => look() ?? [])
    .filter(({ top, bottom }) => bottom > top)
    .sort((one, other) => other.bottom - one.bottom);
