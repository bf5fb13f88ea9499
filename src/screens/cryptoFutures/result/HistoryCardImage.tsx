/*
 * Draws the result of a closed order as a card of fixed proportions and shares it as a PNG.
 * resultOfClosed supplies the figures and whether it is a win, which also picks the background and
 * the side the text stands on. A share starts from the button or from the effect on mounting, and
 * both take the same path: wait, capture, tell the host. The button lies outside the captured
 * view, so it is not part of the picture.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import type { CryptoFutureOrder } from '../../../api';
import { QRCode, Text } from '../../../components';
import { t } from '../../../i18n';
import { shareView } from '../../../platform/shareView';
import { useProfile } from '../../../store';
import { Colors, fontFamily, MainHorizontal, MainVertical } from '../../../theme';
import { Utils } from '../../../utils';
import { directionColor } from '../parts/DirectionBadge';
import { ResultPicture } from './ResultPicture';
import { resultOfClosed } from './resultOfClosed';

/** Until everything is drawn and stands still. */
const settling = 300;

interface HistoryCardImageProps {
  /** One that is closed. */
  order: CryptoFutureOrder;
  /** The card waits for its button to be shared. Without it, it shares itself as soon as it is there. */
  isShowShare?: boolean;
  /** A share has ended, whatever became of it. */
  onHideShare?: () => void;
}

/** What a closed position has brought, as a picture to show around. */
export function HistoryCardImage({ order, isShowShare = false, onHideShare }: HistoryCardImageProps) {
  // The default is the very value the referral row tests for, so without a profile the card simply
  // has no code and no QR code.
  const { ReferralCode = '' } = useProfile() ?? {};
  const width = useWindowDimensions().width - MainHorizontal;
  // The proportions of ResultPicture's viewBox, so the background fills the card without gaps. A
  // width of 370 gives a height of about 214.
  const height = (width * 519) / 896;
  // Points at the view that is captured. That view is marked as not collapsable because Android
  // may otherwise drop a plain layout view, leaving nothing to capture.
  const frame = useRef<View>(null);
  // Takes the button away while a share runs, so that a second one can't be started from it.
  const [isSharing, setSharing] = useState(false);
  const { isWin, sign, amount, percent, color } = resultOfClosed(order);

  // Runs one share from start to end. The order matters: the host may remove the card as soon as
  // it is told, so the capture has to be finished by then.
  const share = async () => {
    setSharing(true);
    // Gives the background, the texts and the QR code time to appear. If the card is unmounted
    // during the wait, the ref is null and the capture is skipped.
    await new Promise((resolve) => setTimeout(resolve, settling));
    // Somebody who changes their mind is told nothing.
    if (frame.current) await shareView(frame, 'futures-result.png').catch(() => undefined);
    // Reached after a rejected share as well, since the rejection is swallowed above. The button
    // comes back and the host hears of the end either way.
    setSharing(false);
    onHideShare?.();
  };
  // An effect event sees the latest props without being a dependency. A host that passes a new
  // onHideShare at each render therefore doesn't set off another share.
  const shareAtOnce = useEffectEvent(() => void share());
  useEffect(() => {
    if (!isShowShare) shareAtOnce();
  }, [isShowShare]);

  // The card is a picture: all of it grows with its width.
  const unit = width / 370;
  // Converts a size designed for a card 370 wide. At a width of 444 the unit is 1.2, so 8.5 points
  // become a font size of 10.2 and a line height of 13.26.
  const size = (points: number, lines = 1.3) => ({ fontSize: points * unit, lineHeight: points * lines * unit });
  // Shared by the direction and the multiplier, so both carry the colour of the direction.
  const badge = [styles.badge, size(8.5), { backgroundColor: directionColor(order.order_type) }];
  // The reader's font setting must not change the picture, whose boxes are sized by the card
  // alone. A long value shrinks to fit its single line instead of wrapping.
  const fixed = { allowFontScaling: false, numberOfLines: 1, adjustsFontSizeToFit: true } as const;
  // The label is limited to two endings, which lets the type checker confirm that the composed
  // text key exists.
  const price = (label: 'form_you_open' | 'close_order_price_close', value: number) => (
    <View>
      <Text {...fixed} value={`crypto_futures.${label}`} style={[styles.priceTitle, size(8)]} />
      <Text {...fixed} originalValue={Utils.formatPrice(value)} style={[styles.price, size(11)]} />
    </View>
  );
  // The text keeps to the side the candles leave free. In units of a card 370 wide, a win's column
  // runs from 26 to 216 and a loss's from 195 to 360, as ResultPicture draws a win at the right
  // and a loss at the left.
  return (
    <View style={{ width, height }}>
      <View ref={frame} collapsable={false} style={styles.fill}>
        <View style={styles.ground}>
          <ResultPicture isWin={isWin} />
        </View>
        <View
          style={{
            position: 'absolute',
            top: 24 * unit,
            left: (isWin ? 26 : 195) * unit,
            width: (isWin ? 190 : 165) * unit,
            rowGap: 5 * unit,
          }}
        >
          <View style={styles.row}>
            <Text {...fixed} value={`crypto_futures.${order.order_type}`} style={[badge, styles.direction]} />
            <Text
              {...fixed}
              originalValue={`${order.asset} ${order.fiat_asset} ${t('crypto_futures.home_menu_title')}`}
              style={[styles.title, size(11)]}
            />
            {order.multiple_rate > 0 && <Text {...fixed} originalValue={`${order.multiple_rate}X`} style={badge} />}
          </View>
          <Text
            {...fixed}
            originalValue={Utils.formatDate(order.finished_at, 'MMM DD, YYYY hh:mm:ss')}
            style={[styles.time, size(8.5)]}
          />
          <LinearGradient
            colors={['rgba(20, 22, 92, 0.5)', 'rgba(7, 45, 109, 0)']}
            start={{ x: 0, y: 0 }}
            end={{ x: 0.5, y: 0 }}
            style={styles.strip}
          >
            <Text {...fixed} originalValue={`${sign}${amount}`} style={[styles.amount, size(20), { color }]} />
            <Text
              {...fixed}
              originalValue={`(${sign}${percent}%)`}
              style={[styles.percent, size(9.5), { color: isWin ? '#D08BFA' : '#F0906F' }]}
            />
          </LinearGradient>
          <Text
            allowFontScaling={false}
            numberOfLines={2}
            value={isWin ? 'crypto_futures.future_up_share' : 'crypto_futures.future_down_share'}
            style={[styles.line, size(9)]}
          />
          <View style={styles.row}>
            {price('form_you_open', order.real_price)}
            <View style={styles.divider} />
            {price('close_order_price_close', order.sold_real_price)}
          </View>
          {ReferralCode !== '' && (
            <View style={styles.row}>
              <View style={[styles.code, { padding: 2 * unit }]}>
                <QRCode
                  value={Utils.getLinkReferral(ReferralCode)}
                  size={32 * unit}
                  hasCopy={false}
                  containerStyle={styles.bare}
                />
              </View>
              <View style={styles.shrink}>
                <Text {...fixed} value="crypto_futures.history.share_referral" style={[styles.codeTitle, size(8.5)]} />
                <Text {...fixed} originalValue={ReferralCode.toUpperCase()} style={[styles.codeText, size(11)]} />
              </View>
            </View>
          )}
        </View>
      </View>
      {isShowShare && !isSharing && (
        <Pressable
          role="button"
          onPress={share}
          style={({ pressed }) => [
            styles.share,
            isWin ? { right: 2 * MainVertical } : { left: MainVertical },
            pressed && styles.pressed,
          ]}
        >
          <LinearGradient colors={['rgb(165, 111, 57)', 'rgb(46, 102, 119)']} style={styles.shareGround}>
            <Text value="common.button.share" style={styles.shareText} />
          </LinearGradient>
        </Pressable>
      )}
    </View>
  );
}

/**
 * Radii, gaps and paddings here are plain points and don't grow with the card; what has to grow is
 * set inline by way of unit.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  ground: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 6 },
  shrink: { flexShrink: 1 },
  badge: {
    overflow: 'hidden',
    borderRadius: 3,
    paddingHorizontal: 4,
    fontFamily: fontFamily.primary.bold,
    color: Colors.white,
  },
  direction: { textTransform: 'uppercase' },
  title: { flexShrink: 1, fontFamily: fontFamily.primary.bold, color: '#D4DBED' },
  time: { color: '#9BA7C7' },
  strip: {
    flexDirection: 'row',
    alignItems: 'baseline',
    columnGap: 4,
    paddingLeft: 4,
    borderTopLeftRadius: 6,
    borderBottomLeftRadius: 6,
  },
  amount: { flexShrink: 1, fontFamily: fontFamily.primary.bold },
  percent: { flexShrink: 1, fontFamily: fontFamily.primary.semiBold },
  line: { color: '#D4DBED' },
  divider: { width: 1, alignSelf: 'stretch', marginHorizontal: 4, backgroundColor: '#5C70A8' },
  priceTitle: { color: '#9DAEDF', textTransform: 'uppercase' },
  price: { fontFamily: fontFamily.primary.bold, color: '#EF9F00' },
  code: { borderRadius: 3, backgroundColor: Colors.white },
  bare: { marginTop: 0, paddingVertical: 0 },
  codeTitle: { color: '#A5A8CD' },
  codeText: { fontFamily: fontFamily.primary.bold, color: Colors.white },
  share: { position: 'absolute', bottom: 15 },
  pressed: { opacity: 0.7 },
  shareGround: { minWidth: 84, height: 44, paddingHorizontal: 18, borderRadius: 22, justifyContent: 'center' },
  shareText: { fontFamily: fontFamily.primary.semiBold, color: Colors.white, textAlign: 'center' },
});
