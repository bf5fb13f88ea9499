/*
 * Sells gift cards under a picture that reaches down behind the form panel. The choosing is left
 * to `VoucherGiftCards`, which reports back in two ways: `setLoading` drives the wrapper's loading
 * state, and `onChoose` leaves the product's id in a ref. The wrapper watches for inactivity and
 * calls `tellIdle`, which logs that id. The picture's height follows the measured text block, so
 * it adapts to the language and the font size.
 */
import { useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Images } from '../../../assets/images';
import { Body, HeaderLink, HorizontalHeader, Text, Wrapper } from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import { logGiftCards, VoucherGiftCards } from '../../../features';
import type { TextKey } from '../../../i18n';
import { NavigationEnumTypes as Route } from '../../../tables';
import { Colors, fontFamily, GlobalStyle, MainHorizontal } from '../../../theme';

/** The title's parts; what matters in it stands out. */
const title: [text: TextKey, isStrong: boolean, end?: string][] = [
  ['voucher.sub_title_1', false],
  ['voucher.sub_title_2', true],
  ['voucher.sub_title_3', false, '\n'],
  ['voucher.sub_title_4', false],
  ['voucher.sub_title_5', true, '\n'],
  ['voucher.sub_title_6', true],
  ['voucher.sub_title_7', false],
];
const idle = 120_000;
/**
 * How far the picture runs on below the text block, so that the panel's round corners have it
 * behind them and not a bare background.
 */
const corner = 40;

/** The shop for gift cards. */
export function Voucher({ navigation }: ScreenProps) {
  // Set by `VoucherGiftCards`, shown by `Wrapper`.
  const [loading, setLoading] = useState(false);
  // A ref and not state: nothing on the screen depends on it, so a new choice needs no render, and
  // `tellIdle` still reads the latest one.
  const chosen = useRef<number>(undefined);
  // Called with true as well, which is ignored. Before anything was chosen, `ProductID` is logged
  // as an empty string and not as "undefined".
  const tellIdle = (isActive: boolean) => {
    if (!isActive) logGiftCards('giftCardsNoAction', { ProductID: String(chosen.current ?? '') });
  };
  // 300 holds until the text block is first laid out. After that it is the block's lower edge plus
  // `corner`: at y 90 and 150 high, that makes 90 + 150 + 40 = 280.
  const { width } = useWindowDimensions();
  /** Down to the panel, and behind its round corners. */
  const [height, setHeight] = useState(300);
  return (
    <Wrapper theme="dark" loading={loading} isDetectUser timeForInactivity={idle} onAction={tellIdle}>
      <View pointerEvents="none" style={[styles.picture, { height }]}>
        <Images.bgVoucher width={width} height={height} preserveAspectRatio="xMaxYMid slice" />
        <View style={styles.shade} />
      </View>
      <HorizontalHeader
        right={<HeaderLink text="common.button.history" onPress={() => navigation.navigate(Route.VOUCHER_HISTORY)} />}
      />
      <View
        style={styles.offer}
        onLayout={({ nativeEvent: { layout } }) => setHeight(layout.y + layout.height + corner)}
      >
        <Text role="heading" level={1} style={styles.title}>
          {title.map(([text, isStrong, end]) => (
            <Text key={text} style={[styles.title, isStrong && styles.strong]}>
              <Text value={text} style={[styles.title, isStrong && styles.strong]} />
              {end}
            </Text>
          ))}
        </Text>
        <Text value="voucher.sub_desc" style={styles.desc} />
      </View>
      <Body>
        <Text role="heading" value="voucher.form_title" style={GlobalStyle.common.formQuestion} />
        <VoucherGiftCards
          setLoading={setLoading}
          onChoose={(id) => {
            // The braces keep this a statement, so the callback returns nothing.
            chosen.current = id;
          }}
        />
      </Body>
    </Wrapper>
  );
}

const styles = StyleSheet.create({
  offer: { paddingHorizontal: MainHorizontal, paddingBottom: 25 },
  picture: { position: 'absolute', top: 0, left: 0, right: 0 },
  /** What is written over the picture can be read. */
  shade: { ...StyleSheet.flatten(StyleSheet.absoluteFill), backgroundColor: '#0A102880' },
  title: { fontFamily: fontFamily.primary.bold, fontSize: 22, lineHeight: 30, color: Colors.white },
  strong: { color: '#FFA500' },
  desc: { marginTop: 10, fontSize: 13, lineHeight: 19, color: Colors.white },
});
