import { LayoutAnimation } from 'react-native';

/** The next change of the layout moves instead of jumping, where the platform can. */
export const moveNextLayout = () => LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
