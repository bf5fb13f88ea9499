/*
 * Draws a card with the customer's referral code and a row of round buttons that send its link in
 * different ways. Each way is a plain record of name, picture, colours and action; the country,
 * the programme type, the settings and the presence of Facebook sharing decide which records enter
 * the row and in what order. The number of ways then sets how wide each button is. One link, built
 * from the profile's code, serves the posts, the share sheet and the QR card, while text message
 * and email open screens of their own.
 */
import { useNavigation } from '@react-navigation/native';
import QrGlyph from 'lucide-react-native/icons/qr-code';
import { useState } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { AuthServices, addEventToGA } from '../../../api';
import { type Drawing, Images } from '../../../assets/images';
import { shareLink, shareOnFacebook } from '../../../components/buttons/sharing';
import { Text } from '../../../components/display/text';
import { ScrollRow } from '../../../components/lists/scrollRow';
import { ModalLayer } from '../../../components/sheets/modalLayer';
import { type TextKey, t } from '../../../i18n';
import { navigate } from '../../../navigation/navigationRef';
import { openLink } from '../../../platform/openLink';
import { facebookShare } from '../../../platform/share';
import { settings } from '../../../settings';
import { useAccount, useProfile } from '../../../store';
import { REFERRAL_TYPE, type ShareType, USER_ACTIONS } from '../../../tables';
import { Colors, MainHorizontal } from '../../../theme';
import { Utils } from '../../../utils';
import { countShare, ReferralCodeInput } from '../codeInput';
import { ImageShare } from './ImageShare';

/** The discs are so wide. On a narrow screen they become smaller, and what a finger can hit around them stays. */
const [widest, smallest, gap] = [50, 44, 6];
/** Inside the card, and beside the row of discs. */
const [padding, inset] = [16, 4];

/**
 * One button of the row. The name is both its React key and its spoken label, so two ways in one
 * row can't share a name.
 */
interface Way {
  name: TextKey;
  Glyph: Drawing;
  /**
   * Without it the picture is drawn 26 by 26; the ink falls back to white in the same place.
   */
  size?: [width: number, height: number];
  color: string;
  ink?: string;
  onPress: () => unknown;
}

/** A code of small squares, as the card shows it. */
const Qr: Drawing = ({ fill }) => <QrGlyph size={26} color={String(fill)} />;

/** The customer's code, and every way to send its link. */
export function ReferralCode({ type }: { type: ShareType }) {
  const { ReferralCode: code = '' } = useProfile() ?? {};
  // While no location is known this is false, and the text message stays out of the row.
  const isUS = useAccount('infoLocation')?.country_code === 'US';
  const navigation = useNavigation();
  // The card keeps `MainHorizontal` from each window edge, and the row reaches to 4 from the
  // card's edge, because its negative margin undoes 12 of the 16 of padding. Changing one of these
  // styles means changing this sum.
  const room = useWindowDimensions().width - 2 * (MainHorizontal + inset);
  const [isCard, setCard] = useState(false);
  const link = Utils.getLinkReferral(code);

  /** What is posted elsewhere is told with the next visit of this screen. */
  const tell = (action: string) =>
    navigation.setParams({ logUserData: { action: `${type}_${action}`, type } } as never);

  const sms: Way = {
    name: 'referral.ways.sms',
    Glyph: Images.icSMS,
    color: '#4CAF50',
    // Here the link isn't sent yet: the press is counted and the next screen gets the programme
    // type.
    onPress: () => {
      countShare(type, 'sms_share');
      navigate('REFERRAL_SMS', { type });
    },
  };
  const facebook: Way = {
    name: 'referral.ways.facebook',
    Glyph: Images.icFacebook,
    color: '#0082FF',
    // The badge, the count and the note for this screen come before sharing, so they are made
    // whether or not the customer finishes the post.
    onPress: () => {
      void AuthServices.updateBadgeAction(type);
      countShare(type, 'facebook_share');
      tell(USER_ACTIONS.REFERRAL.referralFacebook);
      return shareOnFacebook(link, link);
    },
  };
  const mail: Way = {
    name: 'referral.ways.email',
    Glyph: Images.icEmail,
    size: [35, 25],
    color: '#E7E7E7',
    ink: Colors.black,
    onPress: () => {
      countShare(type, 'email_share');
      navigate('REFERRAL_INVITE_EMAIL', { type });
    },
  };
  const twitter: Way = {
    name: 'referral.ways.twitter',
    Glyph: Images.icTwitter,
    size: [35, 25],
    color: '#03A9F4',
    // Same order as for Facebook: everything is recorded first, since opening the link may take
    // the customer out of the app.
    onPress: () => {
      void AuthServices.updateBadgeAction(type);
      countShare(type, 'twitter_share');
      tell(USER_ACTIONS.REFERRAL.referralTwitter);
      return openLink(`${settings.TWEET_URL}?text=Brenmoor&url=${encodeURI(link)}`);
    },
  };
  const card: Way = {
    name: 'referral.ways.card',
    Glyph: Qr,
    color: '#E7E7E7',
    ink: Colors.black,
    // Counted when the card opens; whether anybody scans it isn't known here.
    onPress: () => {
      countShare(type, 'qrcode_share');
      setCard(true);
    },
  };
  const sheet: Way = {
    name: 'referral.ways.more',
    Glyph: Images.icPetShare,
    size: [35, 25],
    color: '#0049c7',
    onPress: async () => {
      const answer = await shareLink(link);
      // Unlike the other ways, the sheet is counted after it closes, and not at all when nothing
      // was shared. The event name ends with what the answer names as the target, or with nothing
      // after the underscore when it names none.
      if (answer?.shared) void addEventToGA(`${type}_${answer.by ?? ''}`);
    },
  };
  // An empty list when sharing to Facebook isn't possible on this device, so it can be spread
  // below without another check.
  const social = facebookShare.isThere() ? [facebook] : [];
  // Email, card and sheet are in every row, so the division by the number of ways never meets
  // zero. The referral programme puts Facebook before email, other types put it after.
  const ways = [
    ...(isUS ? [sms] : []),
    ...(type === REFERRAL_TYPE ? [...social, mail] : [mail, ...social]),
    ...(settings.TWEET_URL ? [twitter] : []),
    card,
    sheet,
  ];

  // All of them in sight, where there is room for their discs.
  const slot = Math.min(Math.max(room / ways.length, smallest), 90);
  // A room of 320 with 6 ways gives slots of 53.3 and discs of 47.3. A room of 240 would give 40,
  // so slots stay at 44, discs become 38, and the 264 they need has to scroll. With much room,
  // slots stop at 90 and discs at 50.
  const side = Math.min(slot - gap, widest);

  // The view around the QR card takes no touches itself (`box-none`), so a press beside the card
  // can reach the backdrop and close it.
  return (
    <View style={styles.card}>
      <ReferralCodeInput type={type} />
      <Text value="referral.link" style={styles.caption} />
      <ScrollRow style={styles.ways} contentContainerStyle={styles.row}>
        {ways.map(({ name, Glyph, size: [width, height] = [26, 26], color, ink = Colors.white, onPress }) => (
          <Pressable
            key={name}
            role="button"
            aria-label={t(name)}
            onPress={onPress}
            style={({ pressed }) => [styles.slot, { width: slot }, pressed && styles.pressed]}
          >
            <View style={[styles.disc, { width: side, height: side, backgroundColor: color }]}>
              <Glyph width={width} height={height} fill={ink} />
            </View>
          </Pressable>
        ))}
      </ScrollRow>
      <ModalLayer
        visible={isCard}
        label="referral.ways.card"
        motion="drop"
        backdropOpacity={0.9}
        onBackdropPress={() => setCard(false)}
      >
        <View pointerEvents="box-none" style={styles.middle}>
          <ImageShare url={link} code={code} onHideShare={() => setCard(false)} />
        </View>
      </ModalLayer>
    </View>
  );
}

/**
 * The radius of 25 is half the widest disc, so the smaller ones are fully round as well.
 */
const styles = StyleSheet.create({
  card: {
    marginHorizontal: MainHorizontal,
    padding,
    borderRadius: 20,
    backgroundColor: Colors.white,
    boxShadow: '0 6px 20px #0A174026',
  },
  caption: { marginTop: 14, marginBottom: 10, fontSize: 14, textAlign: 'center', color: Colors.doveGray2 },
  ways: { marginHorizontal: inset - padding },
  row: { flexGrow: 1, justifyContent: 'center' },
  slot: { minHeight: smallest, alignItems: 'center', justifyContent: 'center' },
  disc: { borderRadius: widest / 2, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.7 },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
