import { createContext, use, useEffect, useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../../../theme';
import { ActivityIndicator } from '../../display/activityIndicator';

/** Where a screen stands, which can be there before the screen is. */
export interface Place {
  isEmpty: boolean;
  /** The screen has drawn, and run its first effects. Gives what to call when it goes. */
  drawn(): () => void;
}

export const ScreenPlace = createContext<Place>({ isEmpty: false, drawn: () => () => undefined });

/** Nobody has time to see what stands for less. */
const patience = 250;

/** Stands for a screen until it arrives: nothing at first, then a spinner. */
export function Coming() {
  const place = use(ScreenPlace);
  const [isLong, setLong] = useState(false);
  useLayoutEffect(() => {
    place.isEmpty = true;
    return () => {
      place.isEmpty = false;
    };
  }, [place]);
  useEffect(() => {
    const timer = setTimeout(() => setLong(true), patience);
    return () => clearTimeout(timer);
  }, []);
  return <View style={styles.page}>{isLong && <ActivityIndicator color={Colors.manatee1} />}</View>;
}

/** Stands behind a screen, and tells its place. */
export function Drawn() {
  const place = use(ScreenPlace);
  useEffect(() => (place.isEmpty ? undefined : place.drawn()), [place]);
  return null;
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
