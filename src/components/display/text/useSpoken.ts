import { useEffect } from 'react';
import { AccessibilityInfo, Platform } from 'react-native';

/** Tells what has just appeared to whoever hears the screen: an iPhone has no live regions, which do it elsewhere. */
export function useSpoken(text: string | undefined) {
  useEffect(() => {
    if (text && Platform.OS === 'ios') AccessibilityInfo.announceForAccessibility(text);
  }, [text]);
}
