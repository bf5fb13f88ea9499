/*
 * Lays out the closing page of the event from top to bottom: banner, letter, totals, winner,
 * interview and the banner again. Only the totals are asked from the server, and they load on
 * their own, so the rest of the page doesn't wait for them. The other parts are images and
 * translated texts, and the video button depends on a link in the settings. Picture sizes follow
 * the window's width, so their proportions hold when it changes.
 */
import { StyleSheet, View } from 'react-native';
import { useGiftResults } from '../../../api';
import { Images } from '../../../assets/images';
import { Avatar, FilledButton, HorizontalHeader, Image, LoadingNumber, Text, Wrapper } from '../../../components';
import { useReturn } from '../../../components/pages/hooks';
import { type TextKey, t } from '../../../i18n';
import { openLink } from '../../../platform/openLink';
import { settings } from '../../../settings';
import { Colors, fontFamily, getHeightBottomSpace, MainHorizontal, useDimensions } from '../../../theme';
import { Utils } from '../../../utils';
import { HistoryButton } from '../parts/HistoryButton';

/**
 * One entry is one column: the text above, the field of the results, the text below. The literal
 * types let the compiler check the field names and the text keys.
 */
const totals = [
  ['gift_box.end.we_award', 'TotalSpin', 'gift_box.end.spins'],
  ['gift_box.end.we_received', 'TotalWishes', 'gift_box.end.birthday_wish'],
  ['gift_box.end.customer_won', 'TotalPoint', 'gift_box.end.membership_point'],
] as const;

/** What all customers together have done; a dash where nobody knows. */
function Totals() {
  const { data, failed, reload } = useGiftResults();
  useReturn(() => void reload());
  // Data is asked first, so figures that are still there win over a failed reload. Without data a
  // failure gives the dash, and until then the loading sign stands there. A field missing from the
  // answer counts as 0.
  const shown = (value?: number) => {
    if (data) return <Text originalValue={Utils.formatCurrencyByLocale(value ?? 0, 0)} style={styles.total} />;
    return failed ? <Text originalValue="-" style={styles.total} /> : <LoadingNumber color={Colors.black} />;
  };
  return (
    <View style={[styles.card, styles.totals]}>
      {totals.map(([above, field, below]) => (
        <View key={field} style={styles.column}>
          <Text value={above} style={styles.label} />
          {shown(data?.[field])}
          <Text value={below} style={styles.label} />
        </View>
      ))}
    </View>
  );
}

/** Their initials stand for them. */
const Speaker = ({ name }: { name: TextKey }) => <Avatar isAlone name={t(name)} userID={name} size={36} />;

/**
 * The literal numbers make known text keys, such as gift_box.end.q_a.2_q for the second question.
 * Another pair needs its number here and both of its texts. A question has its speaker on the
 * left, an answer on the right.
 */
const Interview = () => (
  <View style={styles.talk}>
    {(['1', '2', '3'] as const).map((number) => (
      <View key={number} style={styles.talk}>
        <View style={styles.line}>
          <Speaker name="gift_box.end.interviewer" />
          <Text value={`gift_box.end.q_a.${number}_q`} style={styles.question} />
        </View>
        <View style={[styles.line, styles.answerLine]}>
          <Text value={`gift_box.end.q_a.${number}_a`} style={styles.answer} />
          <Speaker name="gift_box.end.winner" />
        </View>
      </View>
    ))}
  </View>
);

/** The event is over: thanks, its figures, and whoever won most. */
export function GiftBoxEnd() {
  const { width } = useDimensions();
  // The width between the page's margins. With margins of 16, a window of 375 would leave 343. The
  // card's picture takes off another 32, the card's padding of 16 on both sides.
  const inside = width - 2 * MainHorizontal;
  // One element drawn twice, under the header and at the end. The height keeps the picture's
  // proportions: 129 at a width of 377, half of that at half the width.
  const thanks = <Image aria-hidden source={Images.bgGiftThankEnd} style={{ width, height: (width * 129) / 377 }} />;
  return (
    <Wrapper theme="dark" bgImage={false} enabledAvoidKeyboard={false} style={styles.page}>
      <Image aria-hidden source={Images.bgGiftEnd} resizeMode="cover" style={[styles.ground, { width }]} />
      <HorizontalHeader heading="gift_box.title" right={<HistoryButton />} />
      <View style={styles.banner}>{thanks}</View>
      <View style={styles.card}>
        <Images.icGiftEndBirthday width={inside - 32} height={(inside - 32) * 0.6} />
        <Text value="gift_box.end.desc" style={styles.letter} />
      </View>
      <Totals />
      <View style={styles.winner}>
        <Image
          aria-hidden
          source={Images.bgGiftUserBgEnd}
          resizeMode="cover"
          style={[styles.stage, { width, height: width }]}
        />
        <View>
          <Image
            aria-hidden
            source={Images.bgGiftUserAvatarEnd}
            style={{ width: inside, height: (inside * 76) / 101 }}
          />
          <View style={styles.praise}>
            <Text role="heading" value="gift_box.end.user_won_congrats" style={styles.congrats} />
            <Text value="gift_box.end.user_won_congrats_desc" style={styles.prize} />
          </View>
        </View>
        {settings.WINNER_VIDEO_URL !== '' && (
          <FilledButton
            title="gift_box.end.btn_watch_video"
            icon={<Images.icPause width={16} height={16} fill={Colors.white} />}
            onPress={() => void openLink(settings.WINNER_VIDEO_URL)}
            style={styles.video}
          />
        )}
      </View>
      <Interview />
      {thanks}
    </Wrapper>
  );
}

const { bold, semiBold } = fontFamily.primary;

/**
 * The banner's margin of -50 pulls the letter's card up beneath it, and its zIndex keeps it on
 * top; the card's top padding of 60 leaves 10 clear below it. The totals have no banner over them
 * and go back to 20. Their three columns need 3 × 80 + 2 × 6 = 252 and wrap when there is less.
 * ground and stage are absolute, so they lie behind what is drawn after them without moving it.
 * praise is drawn up over the winner's picture by 78. The speech bubbles hide their overflow so
 * that iOS rounds the corners of a text.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: Colors.white },
  ground: { position: 'absolute', top: 0, left: 0, height: 550 },
  banner: { zIndex: 1, marginTop: 60, marginBottom: -50 },
  card: {
    rowGap: 16,
    marginHorizontal: MainHorizontal,
    marginBottom: 20,
    paddingTop: 60,
    paddingBottom: 20,
    paddingHorizontal: 16,
    borderRadius: 16,
    backgroundColor: Colors.white,
    boxShadow: '0 4px 16px #00000026',
  },
  letter: { lineHeight: 22 },
  totals: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 6, paddingTop: 20 },
  column: { flexGrow: 1, flexBasis: 80, alignItems: 'center', rowGap: 4 },
  label: { textAlign: 'center', fontSize: 10, lineHeight: 14, textTransform: 'uppercase', color: '#5A6072' },
  total: { fontFamily: bold, fontSize: 18, lineHeight: 24, color: '#0344C8' },
  winner: { alignItems: 'center', rowGap: 10, paddingVertical: 20, paddingHorizontal: MainHorizontal },
  stage: { position: 'absolute', top: 0, left: 0 },
  praise: { marginTop: -78, padding: 10, backgroundColor: '#0B1330CC' },
  congrats: { textAlign: 'center', fontFamily: bold, fontSize: 18, lineHeight: 24, color: Colors.white },
  prize: { textAlign: 'center', fontSize: 13, lineHeight: 19, color: Colors.white },
  video: { flexGrow: 0, width: 200 },
  talk: { rowGap: 14, paddingHorizontal: MainHorizontal / 2, paddingBottom: getHeightBottomSpace() / 2 },
  line: { flexDirection: 'row', alignItems: 'flex-end', columnGap: 10, paddingRight: 30 },
  answerLine: { justifyContent: 'flex-end', paddingRight: 0, paddingLeft: 30 },
  question: {
    flexShrink: 1,
    overflow: 'hidden',
    padding: 12,
    borderRadius: 16,
    fontFamily: semiBold,
    lineHeight: 20,
    backgroundColor: '#F0F1F5',
  },
  answer: {
    flexShrink: 1,
    overflow: 'hidden',
    padding: 12,
    borderRadius: 16,
    lineHeight: 20,
    color: Colors.white,
    backgroundColor: '#0437DA',
  },
});
