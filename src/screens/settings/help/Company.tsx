/*
 * Draws the foot of the help page: the logo with the address, links to the social channels, and a
 * certificate picture that leads to its page. Everything comes from the build's settings, read
 * once when the module loads. A channel without an address is left out, and a heading goes
 * together with the content under it, so no title stands above an empty space. Presses go through
 * openLink.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { Images } from '../../../assets/images';
import { Image, Text } from '../../../components';
import { t } from '../../../i18n';
import { openLink } from '../../../platform/openLink';
import { settings } from '../../../settings';
import { Colors, fontFamily, MainHorizontal } from '../../../theme';

/**
 * The certificate needs both of its addresses: with the picture or the link missing, the whole
 * block is left out.
 */
const { COMPANY_NAME, COMPANY_STREET, COMPANY_CITY, CERTIFICATE_URL, CERTIFICATE_IMAGE_URL } = settings;

/**
 * Filtered by address, so an unset channel leaves no icon behind. When none is left, the length is
 * 0 and the "follow us" heading disappears too. The names serve as keys and as spoken labels, so
 * they have to differ from each other.
 */
const channels = [
  { name: 'Telegram', Icon: Images.icTelegram, address: settings.TELEGRAM_URL },
  { name: 'Facebook', Icon: Images.icFB, address: settings.FACEBOOK_URL },
  { name: 'Twitter', Icon: Images.icTW, address: settings.TWITTER_URL },
  { name: 'Medium', Icon: Images.icMedium, address: settings.MEDIUM_URL },
  { name: 'YouTube', Icon: Images.icYTB, address: settings.YOUTUBE_URL },
].filter(({ address }) => address);

/** Who is behind the application, and where else they can be met. */
export const Company = () => (
  <View style={styles.container}>
    <View style={styles.company}>
      <Images.imgLogoBlack width={82} height={30} />
      <View style={styles.address}>
        <Text originalValue={COMPANY_NAME} style={styles.name} />
        <Text originalValue={COMPANY_STREET} style={styles.line} />
        <Text originalValue={COMPANY_CITY} style={styles.line} />
      </View>
    </View>
    {channels.length > 0 && (
      <>
        <Text role="heading" value="help_support.follow_us" style={styles.title} />
        <View style={styles.channels}>
          {channels.map(({ name, Icon, address }) => (
            <Pressable
              key={name}
              role="link"
              aria-label={name}
              onPress={() => void openLink(address)}
              style={({ pressed }) => [styles.channel, pressed && styles.pressed]}
            >
              <Icon />
            </Pressable>
          ))}
        </View>
      </>
    )}
    {Boolean(CERTIFICATE_URL && CERTIFICATE_IMAGE_URL) && (
      <>
        <Text role="heading" value="help_support.certification" style={styles.title} />
        <Pressable
          role="link"
          aria-label={t('help_support.certification')}
          onPress={() => void openLink(CERTIFICATE_URL)}
          style={({ pressed }) => [styles.badge, pressed && styles.pressed]}
        >
          <Image source={CERTIFICATE_IMAGE_URL} style={styles.picture} />
        </Pressable>
      </>
    )}
  </View>
);

/**
 * The one size to change for the certificate picture. Its width follows at a ratio of 121 to 69:
 * 40 * 121 / 69 is about 70.1, so the picture keeps its proportions.
 */
const badgeHeight = 40;

/**
 * The container's automatic top margin pushes it to the bottom when its parent column has room to
 * spare, and gives way when the list above is long. Channels and the certificate keep at least 44
 * points to touch, even though the picture itself is 40 high.
 */
const styles = StyleSheet.create({
  container: { marginTop: 'auto', paddingTop: 25, paddingBottom: 5, paddingHorizontal: MainHorizontal },
  company: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  address: {
    flexShrink: 1,
    marginLeft: 15,
    paddingLeft: 15,
    borderLeftWidth: StyleSheet.hairlineWidth,
    borderLeftColor: Colors.gray90,
  },
  name: { fontFamily: fontFamily.primary.semiBold, fontSize: 13, lineHeight: 18, color: Colors.prussianBlue },
  line: { fontSize: 12, lineHeight: 17, color: Colors.doveGray2 },
  title: {
    marginTop: 25,
    textAlign: 'center',
    fontFamily: fontFamily.primary.medium,
    fontSize: 14,
    lineHeight: 20,
    color: Colors.prussianBlue,
  },
  channels: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-evenly', marginTop: 10 },
  channel: { minWidth: 44, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.8 },
  badge: { alignSelf: 'center', minHeight: 44, justifyContent: 'center', marginTop: 8 },
  picture: { height: badgeHeight, width: (badgeHeight * 121) / 69 },
});
