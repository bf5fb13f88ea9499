import { Pressable, StyleSheet, Text, View } from 'react-native';
import type { ScreenProps } from '../components/screen';
import { Colors, fontFamily } from '../theme';

/** Stands for a screen that does not exist yet, and says so. */
export function NotBuiltYet({ navigation, route }: ScreenProps) {
  return (
    <View style={styles.page}>
      <Text style={styles.title}>{route.name}</Text>
      <Text style={styles.text}>This screen is not built yet.</Text>
      {navigation.canGoBack() && (
        <Pressable accessibilityRole="button" style={styles.back} onPress={() => navigation.goBack()}>
          <Text style={styles.backText}>Back</Text>
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 20, backgroundColor: Colors.codGray16 },
  title: { color: Colors.white, fontFamily: fontFamily.primary.bold, fontSize: 18, marginBottom: 8 },
  text: { color: Colors.manatee1, fontFamily: fontFamily.primary.regular, fontSize: 14 },
  back: { marginTop: 24, minHeight: 44, justifyContent: 'center', paddingHorizontal: 24 },
  backText: { color: Colors.malibu, fontFamily: fontFamily.primary.semiBold, fontSize: 16 },
});
