import { useRef } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { type DebitCard, useCardRecord } from '../../../api';
import { Images } from '../../../assets/images';
import { ActivityIndicator, Image } from '../../../components';
import { t } from '../../../i18n';
import { WebPage, type WebPageHandle } from '../../../platform/webPage';
import { useProfile } from '../../../store';
import { Colors, MainHorizontal } from '../../../theme';
import { cardPage } from './cardPage';
import { useShownData } from './useShownData';

/** The card with its number, which is shown on demand. */
export function AptoCardItem({ issueCard }: { issueCard: DebitCard }) {
  const { data } = useCardRecord('card_products') ?? {};
  const { Email } = useProfile() ?? {};
  const width = useWindowDimensions().width - 2 * MainHorizontal;
  const size = { width, height: (width * 107) / 170 };
  const page = useRef<WebPageHandle>(null);
  const html = data && Email ? cardPage({ card: issueCard, data, email: Email, ...size }) : undefined;
  const { isShown, toggle, begin } = useShownData(page, html);
  const uri = issueCard.card_style_data?.background?.background_image;
  const Eye = isShown ? Images.icHidePassword : Images.icShowPassword;

  return (
    <View style={[styles.box, { height: size.height + 15 }]}>
      {uri && <Image source={{ uri }} style={[styles.card, size]} />}
      <View aria-hidden style={styles.spinner}>
        <ActivityIndicator color={Colors.white} />
      </View>
      <View style={[styles.card, size]}>
        {html && <WebPage ref={page} html={html} label={t('debit_card.data')} isStill onLoaded={begin} />}
      </View>
      <Pressable
        role="button"
        aria-label={t(isShown ? 'debit_card.hide_data' : 'debit_card.show_data')}
        disabled={!html}
        onPress={toggle}
        style={({ pressed }) => [styles.eye, { top: size.height * 0.215 - 14.5 }, (pressed || !html) && styles.dimmed]}
      >
        <Eye width={20} height={20} fill={Colors.white} />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { marginTop: 15, paddingVertical: 7.5, alignItems: 'center', justifyContent: 'center' },
  card: { position: 'absolute', top: 7.5, borderRadius: 16, overflow: 'hidden' },
  spinner: { position: 'absolute' },
  // It stands over the number, also on a small card; the place to touch reaches beyond the drawing.
  eye: {
    position: 'absolute',
    right: 28,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
  dimmed: { opacity: 0.6 },
});
