import { StyleSheet } from 'react-native';
import { Colors, fontFamily, MainBorderRadius } from '../../../theme';
import { Text } from '../../display/text';
import type { TabRoute } from '../tabView';

/** The width of a tab in the bars inside the crypto tab. */
export const itemTabWidth = 100;

/** The look of the tab bars in the crypto tab. */
export const cryptoTabStyles = StyleSheet.create({
  tabBarContainer: { backgroundColor: 'transparent', borderBottomWidth: 0, padding: 0, marginLeft: 5 },
  /** Centred under a tab. */
  indicator: { height: 2, width: 30, marginLeft: (itemTabWidth - 30) / 2, backgroundColor: Colors.mariner },
  tabBarItemText: { fontFamily: fontFamily.primary.bold, fontSize: 14, color: Colors.cadetBlue },
  focused: { color: Colors.white },
  /** Buttons side by side, as wide as each other. */
  buttons: { flexDirection: 'row', columnGap: 5 },
  button: { flex: 1, width: 'auto', height: 45 },
  /** The ground of the dark cards in a tab. */
  cards: {
    flexGrow: 1,
    marginTop: 10,
    paddingTop: 12,
    // The last card comes out from under the round button.
    paddingBottom: 50,
    paddingHorizontal: 10,
    borderTopLeftRadius: MainBorderRadius,
    borderTopRightRadius: MainBorderRadius,
    backgroundColor: '#080808',
  },
});

/** The title of a tab in these bars. */
export const TabBarLabel = ({ route, focused }: { route: TabRoute; focused: boolean }) => (
  <Text value={route.title} style={[cryptoTabStyles.tabBarItemText, focused && cryptoTabStyles.focused]} />
);
