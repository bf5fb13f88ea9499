import { lazy } from 'react';

/** See metro.config.js: loaded when it is drawn. */
export default lazy(() => import('react-native-web/dist/vendor/react-native/Animated/components/AnimatedSectionList'));
