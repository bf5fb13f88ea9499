import { StyleSheet, View } from 'react-native';
import { HorizontalHeader, Text, Wrapper } from '../components';
import type { ScreenProps } from '../components/pages/screen';
import { Colors, MainHorizontal } from '../theme';

/** "CRYPTO_SWAP_GROUP" reads "Crypto swap". */
const titleOf = (route: string) => {
  const words = route
    .replace(/_(GROUP|BOTTOM_TAB)$/, '')
    .replaceAll('_', ' ')
    .toLowerCase();
  return words.charAt(0).toUpperCase() + words.slice(1);
};

/** Stands for a screen that does not exist yet, and says so. */
export function NotBuiltYet({ navigation, route }: ScreenProps) {
  return (
    <Wrapper theme="dark" scrollEnabled={false}>
      <HorizontalHeader title={titleOf(route.name)} visibleButtonBack={navigation.canGoBack()} />
      <View style={styles.page}>
        <Text originalValue="This screen is not built yet." style={styles.text} />
      </View>
    </Wrapper>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: MainHorizontal },
  text: { color: Colors.cadetBlue, fontSize: 16, textAlign: 'center' },
});
