import { Dimensions, type ScaledSize } from 'react-native';

/**
 * In a wide window the application stands in a column as wide as a large phone (public/index.html says how wide). What
 * is as wide as the window is meant to be as wide as that column, so this has to come before any style is made.
 */
const narrow = (window: ScaledSize) => {
  window.width = Math.min(window.width, document.getElementById('root')?.clientWidth ?? window.width);
};

narrow(Dimensions.get('window'));
// The first to hear of a change: everybody after it is given the same, narrowed measures.
Dimensions.addEventListener('change', ({ window }) => narrow(window));

/**
 * An iPhone enlarges the page for each field whose letters are below 16 px, and leaves it so. This keeps it from that, and
 * fingers can enlarge all the same. Other browsers would keep fingers from it, too.
 */
if (CSS.supports('-webkit-touch-callout', 'none')) {
  const viewport = document.querySelector<HTMLMetaElement>('meta[name="viewport"]');
  if (viewport) viewport.content += ', maximum-scale=1';
}
