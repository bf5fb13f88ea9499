/*
 * Shows the pieces that follow a finished order, along with a pressable card and a carousel, on a
 * dark Group. Nothing here holds state; the texts take the light style because the ground behind
 * them is dark.
 */
import { StyleSheet, View } from 'react-native';
import { Images } from '../../../assets/images';
import { CardItem, Carousel, ConfirmationHeader, Text } from '../../../components';
import { ConfirmationFooter, HeaderWelcome, NotifyKYC } from '../../../features';
import { Colors } from '../../../theme';
import { Group } from '../widgets/Group';

/**
 * Stands in for a real navigator: both calls do nothing, so pressing a button of the footer can't
 * leave the sheet through it.
 */
const navigation = { navigate: () => undefined, goBack: () => undefined };

export const Done = () => (
  <Group name="Done" isDark>
    <HeaderWelcome />
    <ConfirmationHeader detail="Your order is on its way." />
    <ConfirmationFooter navigation={navigation} />
    <NotifyKYC />
    <NotifyKYC isButton btnTitle="common.button.verify_now" />
    <CardItem bgImage={Images.bgBlueCircle} style={styles.card}>
      <Text originalValue="A card that can be pressed" style={styles.light} />
    </CardItem>
    <Carousel
      showArrow
      interval={2}
      items={['First', 'Second', 'Third'].map((name) => (
        <View key={name} style={styles.slide}>
          <Text originalValue={name} style={styles.light} />
        </View>
      ))}
    />
  </Group>
);

/**
 * The slides have a fixed width of 350, whatever the width of the screen.
 */
const styles = StyleSheet.create({
  light: { color: Colors.white },
  card: { height: 120, padding: 16 },
  slide: { width: 350, height: 120, padding: 16, alignItems: 'center', backgroundColor: Colors.mineShaft4 },
});
