/** All that the long lists take of react-native: they ask for the whole of it. */
export { Animated, I18nManager, PixelRatio, Platform, RefreshControl, ScrollView, Text, View } from 'react-native';
