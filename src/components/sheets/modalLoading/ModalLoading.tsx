import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useRef, useState } from 'react';
import { ActivityIndicator, Animated, StyleSheet, View } from 'react-native';
import { t } from '../../../i18n';
import { isLocked } from '../../../navigation/navigationRef';
import { onBack } from '../../../platform/backButton';
import { Colors } from '../../../theme';
import { nativeDriver } from '../../display/motion';
import { holdKeyboard } from './holdKeyboard';

/** Back buttons and swipes are touches too: behind the screen that is left an order would run on, and could be repeated. */
function useNoWayBack(isCovered: boolean) {
  const navigation = use(NavigationContext);
  useEffect(() => {
    if (!isCovered) return;
    const forget = onBack(() => navigation?.isFocused() ?? true);
    // No swipe leads away from the lock, before or after.
    const hasSwipe = navigation && !isLocked();
    if (hasSwipe) navigation.setOptions({ gestureEnabled: false });
    return () => {
      forget();
      if (hasSwipe) navigation.setOptions({ gestureEnabled: true });
    };
  }, [isCovered, navigation]);
}

/** Covers the screen and takes every touch and key while something must not be disturbed. */
export function ModalLoading({ loading = false }: { loading?: boolean }) {
  useNoWayBack(loading);
  const [shown] = useState(() => new Animated.Value(0));
  useEffect(() => {
    shown.setValue(0);
    if (loading) Animated.timing(shown, { toValue: 1, duration: 250, useNativeDriver: nativeDriver }).start();
  }, [loading, shown]);
  const cover = useRef<View>(null);
  useEffect(() => (loading ? holdKeyboard(cover.current) : undefined), [loading]);
  return (
    <Animated.View
      ref={cover}
      accessibilityLiveRegion="polite"
      style={[ModalLoadingStyle.cover, { opacity: shown }, !loading && ModalLoadingStyle.below]}
    >
      <View
        accessible
        accessibilityRole="progressbar"
        accessibilityLabel={t('common.loading')}
        style={ModalLoadingStyle.card}
      >
        <ActivityIndicator color={Colors.white} />
      </View>
    </Animated.View>
  );
}

export const ModalLoadingStyle = StyleSheet.create({
  cover: {
    ...StyleSheet.flatten(StyleSheet.absoluteFill),
    zIndex: 99,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.black50,
  },
  below: { zIndex: -1 },
  card: {
    width: 60,
    height: 60,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.doveGray,
  },
});
