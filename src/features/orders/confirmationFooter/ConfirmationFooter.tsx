import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { FilledButton } from '../../../components/buttons/filledButton';
import type { ScreenNavigation } from '../../../components/pages/screen';
import type { PlainRoute, RouteParams } from '../../../navigation/navigationRef';
import { NavigationEnumTypes as Route } from '../../../tables';

interface ConfirmationFooterProps {
  navigation: Pick<ScreenNavigation, 'navigate' | 'goBack'>;
  /** The form that places a new order. */
  orderRoute?: PlainRoute;
  orderParams?: RouteParams[PlainRoute];
  /** Only the way back. */
  isViewDetail?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Where to go from a completed order. */
export function ConfirmationFooter(props: ConfirmationFooterProps) {
  const { navigation, orderRoute, orderParams, isViewDetail = false, containerStyle } = props;
  if (isViewDetail) {
    return <FilledButton title="common.button.back" btnType="secondary" onPress={() => navigation.goBack()} />;
  }
  return (
    <View style={[styles.container, containerStyle]}>
      <FilledButton
        title="common.button.go_to_home"
        btnType="secondary"
        style={styles.button}
        onPress={() => navigation.navigate(Route.HOME)}
      />
      <FilledButton
        title="common.button.place_new_order"
        style={styles.button}
        onPress={() => orderRoute && navigation.navigate(orderRoute, orderParams)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  container: { flexDirection: 'row', gap: 10 },
  button: { flex: 1, width: 'auto' },
});
