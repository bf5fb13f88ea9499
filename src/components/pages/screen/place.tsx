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

/** Hears from a whole screen that it is on its way, or there: until then its stack goes on showing the former one. */
export const Awaited = createContext<(isComing: boolean) => void>(() => undefined);

/** Nobody has time to see what stands for less. */
const patience = 250;

/** Stands for a screen until it arrives: nothing at first, then a spinner. */
export function Coming() {
  const place = use(ScreenPlace);
  const tell = use(Awaited);
  const [isLong, setLong] = useState(false);
  useLayoutEffect(() => {
    place.isEmpty = true;
    tell(true);
    return () => {
      place.isEmpty = false;
      tell(false);
    };
  }, [place, tell]);
  useEffect(() => {
    const timer = setTimeout(() => setLong(true), patience);
    return () => clearTimeout(timer);
  }, []);
  return (
    <View style={styles.page}>
      {isLong && (
        <View style={styles.sign}>
          <ActivityIndicator color={Colors.white} />
        </View>
      )}
    </View>
  );
}

/** Stands behind a screen, and tells its place. */
export function Drawn() {
  const place = use(ScreenPlace);
  useEffect(() => (place.isEmpty ? undefined : place.drawn()), [place]);
  return null;
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  sign: { padding: 16, borderRadius: 12, backgroundColor: Colors.doveGray2 },
});
