import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Images } from '../../../assets/images';
import { FilledButton, HorizontalHeader, Image, Link, Text, Wrapper } from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import { NavigationEnumTypes as Route } from '../../../tables';
import { Colors, fontFamily, getHeightBottomSpace, MainHorizontal, useDimensions } from '../../../theme';
import { PromotionCountDown2 } from '../wheel/PromotionCountDown2';

const start = Date.UTC(2021, 0, 18, 14);

/** Tells of the prize wheel before it opens. */
export function GiftBoxLending({ navigation }: ScreenProps) {
  const [isEarly] = useState(() => Date.now() < start);
  const [isCompleted, setCompleted] = useState(false);
  const width = Math.min(useDimensions().width - 80, 360);
  return (
    <Wrapper theme="dark" enabledAvoidKeyboard={false}>
      <HorizontalHeader heading="gift_box.title" />
      <PromotionCountDown2
        title="gift_box.starts"
        endDate={start}
        onComplete={() => setCompleted(isEarly)}
        containerStyle={styles.countdown}
      />
      <View style={styles.page}>
        <Text role="heading" value="gift_box.lending.title" style={styles.title} />
        <Text value="gift_box.lending.desc" style={styles.text} />
        <Link
          text="gift_box.term_faq"
          onPress={() => navigation.navigate(Route.GIFT_BOX_TERM_FAQ)}
          style={styles.link}
        />
        <Image aria-hidden source={Images.img2Year} style={{ width, height: (width * 362) / 331 }} />
        {isCompleted && (
          <FilledButton
            title="gift_box.btn_join_now"
            corner={8}
            onPress={() => navigation.replace(Route.GIFT_BOX)}
            style={styles.button}
          />
        )}
      </View>
    </Wrapper>
  );
}

const styles = StyleSheet.create({
  countdown: { marginHorizontal: MainHorizontal },
  page: {
    alignItems: 'center',
    rowGap: 16,
    paddingHorizontal: MainHorizontal,
    paddingTop: 10,
    paddingBottom: getHeightBottomSpace() + 20,
  },
  title: {
    textAlign: 'center',
    fontFamily: fontFamily.primary.semiBold,
    fontSize: 20,
    lineHeight: 27,
    color: Colors.white,
  },
  text: { textAlign: 'center', fontSize: 15, lineHeight: 22, color: '#FFFFFFE6' },
  link: { color: '#9CC4FF' },
  button: { flexGrow: 0, width: 160 },
});
