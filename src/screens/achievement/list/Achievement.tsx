/*
 * Shows the customer's badges: a top with the count or the final win, the points of the day, the
 * groups, and then questions and terms. useAchievements brings the arranged content, which is held
 * back until the daily login has settled too, so that both appear together. After that the screen
 * stays complete, and reloads change it in place. A notification's link arrives through the route
 * params and is turned into a popup once, apart from what the page draws.
 */
import { useEffect, useRef, useState } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { AchievementServices, isSettled, reloadDailyLogin, useDailyLogin, useOrder } from '../../../api';
import { Images } from '../../../assets/images';
import { HeaderLink, HorizontalHeader, Link, LoadFailed, ScrollRow, Text, Wrapper } from '../../../components';
import { useRest } from '../../../components/pages/hooks';
import type { ScreenProps } from '../../../components/pages/screen';
import { tellFailedOrder } from '../../../features';
import { t } from '../../../i18n';
import { type PushMessage, push } from '../../../platform/push';
import { setNotifyBadge, useProfile } from '../../../store';
import { MEMBERSHIPS, NavigationEnumTypes as Route } from '../../../tables';
import { Colors, fontFamily, getHeightBottomSpace, MainHorizontal, useDimensions } from '../../../theme';
import { Utils } from '../../../utils';
import { AchievementClaim } from './AchievementClaim';
import { AchievementFAQ } from './AchievementFAQ';
import { AchievementGroup } from './AchievementGroup';
import { AchievementItem } from './AchievementItem';
import { popupOf } from './popup';
import type { arrange } from './rules';
import { useAchievements } from './useAchievements';

/** A notification's link, as text. */
export interface AchievementParams {
  type?: string;
  show?: string;
  /**
   * The popup needs `type`, `show` and `link` together, and they are cleared together.
   */
  link?: string;
}
/**
 * Taken from what `arrange` returns, so a change there reaches the components here through the
 * type checker.
 */
type Content = ReturnType<typeof arrange>;

/**
 * Once everything is won the picture takes the place of the count, the suggestions and the link to
 * the terms.
 */
function Top({ content, toTerms }: { content: Content; toTerms: () => void }) {
  const { youWin, currentReward, totalReward, suggestions } = content;
  if (youWin) {
    return (
      <View style={styles.top}>
        <Text role="heading" value="achievement.list_title_win" style={styles.won} />
        <Text value="achievement.list_des_win" style={styles.text} />
        <Images.icAchievements.img_list_win style={styles.picture} />
      </View>
    );
  }
  // A single suggestion is first and last at once, and is centred; more of them start at the left
  // and scroll.
  return (
    <View>
      <View style={styles.top}>
        <View style={styles.pill}>
          <Images.icAchievements.icStarTotalBadge width={26} height={26} />
          <Text
            value="achievement.won"
            i18nParams={{ count: currentReward, total: totalReward }}
            style={styles.pillText}
          />
        </View>
        <Text value="achievement.list_des" style={styles.text} />
        <Link text="achievement.terms.title" onPress={toTerms} style={styles.link} containerStyle={styles.toTerms} />
      </View>
      <ScrollRow contentContainerStyle={[styles.row, suggestions.length === 1 && styles.centred]}>
        {suggestions.map((item, index) => (
          <AchievementItem
            key={item.Type}
            item={item}
            isSuggest
            isFirst={index === 0}
            isLast={index === suggestions.length - 1}
          />
        ))}
      </ScrollRow>
    </View>
  );
}

/**
 * The ends of the translation keys, in the order shown: '1' reads 'achievement.terms.1'. A new
 * term needs an entry here as well as its text.
 */
const terms = ['1', '2', '3', '4', '5', '6', '7', '8', '9', '10', 'note'] as const;

/**
 * Each term gets the same `value`, whether or not its text has a place for it.
 */
const Terms = ({ value }: { value: number }) => (
  <View style={styles.terms}>
    <Text role="heading" value="achievement.terms.title" style={styles.termsTitle} />
    {terms.map((one) => (
      <Text key={one} value={`achievement.terms.${one}`} i18nParams={{ value }} style={styles.term} />
    ))}
  </View>
);

/** The points of the day, while they wait. */
function DailyLogin({ point }: { point: number }) {
  const { busy, send } = useOrder();
  // The claim is sent through useOrder, whose `busy` goes to the claim button. The callback gets
  // the outcome and either shows the win or brings the daily login up to date before telling of
  // the failure.
  const onClaimDailyLogin = () =>
    send(AchievementServices.claimDailyLogin(), async (outcome) => {
      if (outcome.result === 'done') {
        setNotifyBadge({
          icon: 'active_activity_daily_login',
          title: 'achievement.list_title_win',
          des: t('achievement.daily_login.des', { point }),
          btnTitle: 'achievement.daily_login.btn_come_back',
          btnPress: () => undefined,
          isWin: true,
          showButton: true,
        });
        // Keeps a claim that is done away from the failure message below.
        return;
      }
      // They may have been claimed all the same, or on another device.
      await reloadDailyLogin();
      // Told last, so that when the message appears the claim has already gone if the reload found
      // nothing left to claim.
      tellFailedOrder(outcome);
    });
  return <AchievementClaim point={point} isBusy={busy} onClaim={() => void onClaimDailyLogin()} />;
}

/** Shows once what a notification's link is about. */
function useLinkedBadge({ navigation, route }: ScreenProps<AchievementParams | undefined>, own: object[] | undefined) {
  const profile = useProfile();
  const [message, setMessage] = useState<PushMessage>();
  // With no dependencies it subscribes once, and what onForeground returns becomes the effect's
  // cleanup. The message is kept because popupOf takes it along with the link.
  useEffect(() => push.onForeground(setMessage), []);
  const isOpened = useRef(false);
  const { type, show, link } = route.params ?? {};
  // biome-ignore lint/correctness/useExhaustiveDependencies: whatever has changed, the link is looked at again
  useEffect(() => {
    // The first run only marks the screen as opened. A link that was there from the start is
    // looked at on the next change of a dependency, for example when the customer's own badges
    // arrive. The mark is a ref, since changing it must not cause a render.
    if (!isOpened.current) {
      isOpened.current = true;
      return;
    }
    // Also ends the run that follows the clearing below, since the params are then undefined.
    if (!type || !show || !link) return;
    // In the same step: the next change must not open it again.
    navigation.setParams({ type: undefined, show: undefined, link: undefined });
    // `own` can still be undefined here, if another dependency changed before the badges came.
    setNotifyBadge(popupOf({ type, link }, own as { Type: string }[] | undefined, message));
  }, [type, show, link, own, message, profile]);
}

/** All badges: what has been won, and what comes next. */
export function Achievement(props: ScreenProps<AchievementParams | undefined>) {
  const { navigation } = props;
  const profile = useProfile();
  const { data, content: badges, loading, failed, reload: again } = useAchievements();
  // It stands above the badges: coming after them, it would push them away from under the finger.
  const daily = useDailyLogin();
  const page = useRef<ScrollView>(null);
  const [isComplete, setComplete] = useState(false);
  // Set while rendering, so React renders again before it goes on to the children; the check of
  // `isComplete` keeps this from looping. It is never set back, so a later reload of the daily
  // login can't make the badges vanish.
  if (!isComplete && badges && isSettled(daily)) setComplete(true);
  // Until then the badges count as not there, even if they have loaded.
  const content = isComplete ? badges : undefined;
  const { width } = useDimensions();
  // Until this turns true only the first group is drawn, without the questions and terms, which
  // keeps the first render small.
  const hasRest = useRest();
  useLinkedBadge(props, data?.own);
  // Works before the badges are there too: the history then gets 0 levels reached, but still the
  // full number of levels.
  const goToHistory = () =>
    navigation.navigate(Route.ACHIEVEMENT_HISTORY, { yourPassed: content?.yourPassed ?? 0, total: MEMBERSHIPS.length });

  // `Boolean(badges)` in initLoading covers the gap in which the badges have come but the daily
  // login has not settled. The failure is shown only while there are no badges, so a failed reload
  // leaves the old ones in place. The claim needs data from the daily login, yet its points come
  // from the arranged content.
  return (
    <Wrapper
      ref={page}
      theme={content || failed ? 'dark' : 'light'}
      bgImage={false}
      enabledAvoidKeyboard={false}
      themeRefresh="light"
      initLoading={!content && (loading || Boolean(badges))}
      onRefresh={async () => {
        // Not awaited: the refresh lasts as long as the badges take, and the points of the day
        // follow on their own.
        void reloadDailyLogin();
        await again();
      }}
      style={content && styles.page}
    >
      <View aria-hidden style={styles.ground}>
        <Images.icAchievements.bg_header width={width} height={Math.round((width * 420) / 390)} />
      </View>
      <HorizontalHeader
        originalTitle={t('achievement.hi', { name: Utils.getUserName(profile) })}
        right={
          <View style={styles.history}>
            <HeaderLink text="common.history" onPress={goToHistory} />
          </View>
        }
      />
      {!badges && failed && <LoadFailed theme="dark" onRetry={() => void again()} />}
      {content && (
        <>
          <Top content={content} toTerms={() => page.current?.scrollToEnd({ animated: true })} />
          {daily.data && <DailyLogin point={content.dailyPoint} />}
          {(hasRest ? content.sections : content.sections.slice(0, 1)).map((section) => (
            <AchievementGroup key={section.title} group={section} />
          ))}
          {hasRest && (
            <>
              <AchievementFAQ />
              <Terms value={content.totalBalanceReward} />
            </>
          )}
        </>
      )}
    </Wrapper>
  );
}

/**
 * The row of suggestions has flexGrow so that it fills the width when its content is narrower;
 * without it `centred` would have no space in which to centre a single badge. The terms end the
 * page, so they carry the bottom space of the device.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: '#0B1330' },
  ground: { position: 'absolute', top: 0, right: 0 },
  history: { paddingLeft: 8 },
  top: { alignItems: 'center', paddingHorizontal: MainHorizontal, paddingBottom: 16 },
  won: { marginTop: 12, fontFamily: fontFamily.primary.bold, fontSize: 26, lineHeight: 34, color: Colors.white },
  picture: { marginTop: 12 },
  pill: {
    minWidth: '50%',
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: 10,
    marginTop: 8,
    marginBottom: 14,
    paddingVertical: 6,
    paddingHorizontal: 18,
    borderRadius: 22,
    backgroundColor: Colors.white,
  },
  pillText: { fontFamily: fontFamily.primary.bold, fontSize: 16, lineHeight: 22, color: Colors.black },
  text: { textAlign: 'center', lineHeight: 20, color: Colors.white },
  link: { color: Colors.white },
  toTerms: { marginTop: 6, minHeight: 36 },
  row: { flexGrow: 1, paddingTop: 8 },
  centred: { justifyContent: 'center' },
  terms: { marginTop: 30, paddingHorizontal: MainHorizontal, paddingBottom: getHeightBottomSpace() + 10, rowGap: 8 },
  termsTitle: { fontFamily: fontFamily.primary.bold, fontSize: 18, lineHeight: 24, color: Colors.white },
  term: { fontSize: 13, lineHeight: 19, color: '#C9D1E4' },
});
