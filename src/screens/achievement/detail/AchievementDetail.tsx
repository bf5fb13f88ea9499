/*
 * Draws one badge with its reward, progress and description, and offers the ways to act on it:
 * buttons to win it or see more, a form for a proof, and a sheet for sharing. The badge is held in
 * state, so turning the carousel changes the texts, buttons and ground below and behind it. Tables
 * keyed by the badge's type decide which buttons appear and how the form is worded. Links and
 * screen targets both go through `follow`.
 */
import { useRef, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import type { Badge } from '../../../api';
import { Images } from '../../../assets/images';
import { ActionSheet, Carousel, FilledButton, HeaderLink, HorizontalHeader, Text, Wrapper } from '../../../components';
import { shareOnFacebook } from '../../../components/buttons/sharing';
import type { ScreenProps } from '../../../components/pages/screen';
import type { ActionSheetHandle } from '../../../components/sheets/actionSheet';
import { TrustPilotSubmit } from '../../../features';
import { navigate, type RouteRequest } from '../../../navigation/navigationRef';
import { openLink } from '../../../platform/openLink';
import { facebookShare } from '../../../platform/share';
import { settings } from '../../../settings';
import { useAccount, useProfile } from '../../../store';
import { BADGE_DO_IT_NOW, BADGE_STATUS, type BadgeTarget, SEE_MORE, SUBMIT_TRUSTPILOT_TYPE } from '../../../tables';
import {
  Colors,
  fontFamily,
  getHeightBottomSpace,
  getHeightStatusBar,
  getSpacingStatusBar,
  MainHorizontal,
  useDimensions,
} from '../../../theme';
import { Utils } from '../../../utils';
import { BadgePicture } from '../parts/BadgePicture';
import { Progress } from '../parts/Progress';
import { isDone, plainText, redeemedText, rewardText } from '../parts/reward';
import { canRequest, shareContent, tweetOf } from './rules';

/** A badge; `items` are all that are shown as one with it. */
export type AchievementDetailParams = Badge & { items?: Badge[] };

/**
 * Partial, so a type without an entry reads as undefined and the screen takes the wording of
 * `article` instead.
 */
const requests: Partial<Record<string, { title: string; des: string; placeholder: string }>> = {
  warming_up_review_app: {
    title: 'achievement.request.title',
    des: 'achievement.request_des_appster',
    placeholder: 'name@example.com',
  },
  warming_up_review_trustpilot: {
    title: 'achievement.request.title',
    des: 'achievement.request_des_trustpilot',
    placeholder: 'https://www.trustpilot.com/reviews/your-review',
  },
};
const article = {
  title: 'achievement.request.title_article',
  des: 'achievement.request_des',
  placeholder: 'https://www.example.com/your-article',
};

/**
 * A target with a link is opened as a link, and `more` is then ignored. Otherwise it names a
 * screen, and `more` is spread last, so its values win over params of the same name. The cast is
 * needed because the types can't match merged params to a name known only at run time.
 */
function follow(target: BadgeTarget, more?: object) {
  if (target.link !== undefined) return void openLink(target.link);
  const request = { name: target.name, params: { ...target.params, ...more } } as RouteRequest;
  navigate(request.name, request.params);
}

/** The way to win a badge, or to what it brings. */
function Actions({ badge }: { badge: Badge }) {
  // Only the status BADGE_STATUS[2] takes this button away. A badge without `your` keeps it,
  // provided that its type has an entry in the table.
  const doItNow = badge.your?.Status === BADGE_STATUS[2] ? undefined : BADGE_DO_IT_NOW[badge.Type];
  const seeMore = SEE_MORE[badge.Type];
  // The membership values go along whenever the target is a screen, also when the badge has no
  // membership; Utils then gets undefined.
  const goSeeMore = (target: BadgeTarget) => {
    const { Membership: membership } = badge;
    follow(target, {
      membership,
      membershipPoint: Utils.getMembershipPoint(membership),
      settings: Utils.getSettings(membership),
    });
  };
  return (
    <>
      {doItNow && (
        <FilledButton
          title="achievement.do_it_now"
          corner={23}
          colors={orange}
          titleStyle={styles.onOrange}
          onPress={() => follow(doItNow)}
          style={styles.action}
        />
      )}
      {seeMore && (
        <FilledButton
          title="achievement.see_more"
          corner={23}
          colors={orange}
          titleStyle={styles.onOrange}
          onPress={() => goSeeMore(seeMore)}
          style={styles.action}
        />
      )}
    </>
  );
}

/** One badge: what it brings, how far the customer is, and how to win it. */
export function AchievementDetail({ route }: ScreenProps<AchievementDetailParams>) {
  // `items` is split off so that `opened` holds the badge alone. When it is missing, the empty
  // list leads to the single picture instead of the carousel.
  const { items = [], ...opened } = route.params;
  const profile = useProfile();
  const location = useAccount('infoLocation') || undefined;
  // useState takes `opened` for the first render only; from then on the carousel decides which
  // badge is shown.
  const [badge, setBadge] = useState<Badge>(opened);
  // Passed as a function so that the rule runs once, on opening. The form's callback then sets it
  // to false, which removes the form without waiting for fresh badge data.
  const [isRequestable, setRequestable] = useState(() => canRequest(opened));
  const sheet = useRef<ActionSheetHandle>(null);
  const { width } = useDimensions();
  const isWon = isDone(badge);
  const title = plainText(badge.Type, badge.Title);
  const redeemed = redeemedText(badge);
  const request = requests[badge.Type] ?? article;
  // The profile may not be there yet; with an empty object shareContent falls back to an empty
  // name and an empty ID instead of failing.
  const shared = shareContent(profile ?? {}, settings.DOMAIN_URL);
  const onShareTW = () => void openLink(tweetOf(settings.TWEET_URL, shared));
  // Chosen anew at each render, so the ground changes with the badge when the carousel moves from
  // a won one to one that is still open.
  const Ground = Images.icAchievements[isWon ? 'bg_header_detail' : 'bg_header'];

  // The ground keeps the proportion 390 by 420: a width of 430 gives a height of 463. The carousel
  // gets its position counted from one: the third badge has index 2 and gives 3, and a badge that
  // isn't among `items` gives -1, raised to 0, and so 1. onChange counts from zero, as its page is
  // used directly as an index, and a page without a badge changes nothing. The live region lets a
  // screen reader tell the new texts after a turn.
  return (
    <Wrapper theme="dark" bgImage={false} enabledAvoidKeyboard={false} style={styles.page}>
      <View aria-hidden style={[styles.ground, !isWon && styles.higher]}>
        <Ground width={width} height={Math.round((width * 420) / 390)} />
      </View>
      <HorizontalHeader
        heading={title}
        right={<HeaderLink text="common.button.share" onPress={() => sheet.current?.show()} />}
      />
      {items.length > 1 ? (
        <Carousel
          showArrow
          interval={
            Math.max(
              items.findIndex(({ Type }) => Type === opened.Type),
              0,
            ) + 1
          }
          onChange={(page) => items[page] && setBadge(items[page])}
          items={items.map((item) => (
            <View key={item.Type} style={[styles.picture, { width: Math.ceil(width) }]}>
              <BadgePicture badge={item} size={160} />
            </View>
          ))}
        />
      ) : (
        <View style={styles.picture}>
          <BadgePicture badge={badge} size={160} />
        </View>
      )}
      <View aria-live="polite" style={styles.column}>
        <Text
          originalValue={rewardText(badge, { country: location?.country_code, taxCountry: profile?.TaxCountry })}
          style={styles.reward}
        />
        {redeemed && <Text originalValue={redeemed} style={styles.redeemed} />}
        <View style={styles.progress}>
          <Progress badge={badge} isLarge />
        </View>
        <Text originalValue={title} style={styles.title} />
        <Text originalValue={plainText(badge.Type, badge.Description)} style={styles.text} />
        <Actions badge={badge} />
        {isRequestable && (
          <TrustPilotSubmit
            Source={SUBMIT_TRUSTPILOT_TYPE.BADGE}
            itemDetail={{ Type: badge.Type }}
            requestTitle={request.title}
            requestDes={request.des}
            requestDesValue={{ name: title, store_type: Platform.OS === 'ios' ? 'Apple ID' : 'Google Play' }}
            requestPlaceholder={request.placeholder}
            showUploadFile={badge.Type === 'warming_up_review_app'}
            onCallback={() => setRequestable(false)}
            comp={
              <View style={styles.request}>
                <Text value="common.button.request" style={styles.requestText} />
              </View>
            }
          />
        )}
      </View>
      <ActionSheet
        ref={sheet}
        buttons={[
          ...(facebookShare.isThere()
            ? [
                {
                  title: 'achievement.share.facebook',
                  key: 'SHARE_FB',
                  // This entry is in the sheet only where facebookShare.isThere() holds, just as
                  // the tweet needs a TWEET_URL. The result is dropped, since nothing here waits
                  // for the sharing to end.
                  onPress: () => void shareOnFacebook(shared.link, shared.text),
                },
              ]
            : []),
          ...(settings.TWEET_URL ? [{ title: 'achievement.share.twitter', key: 'SHARE_TW', onPress: onShareTW }] : []),
        ]}
      />
    </Wrapper>
  );
}

/**
 * Stands below the components that use it, which works because they read it when they render,
 * after the whole module has run.
 */
const orange = ['#FFB547', '#FF9F1C'] as const;
const { bold, semiBold } = fontFamily.primary;

/**
 * `higher` pulls the ground of a badge that isn't won up by the status bar and its spacing. The
 * column adds the bottom space of the device to its padding, so the last button stays clear of the
 * screen's edge.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: '#0B1330' },
  ground: { position: 'absolute', top: 0, left: 0 },
  higher: { top: -getHeightStatusBar() - getSpacingStatusBar() },
  picture: { alignItems: 'center', paddingVertical: 10 },
  column: {
    alignItems: 'center',
    rowGap: 12,
    paddingHorizontal: MainHorizontal,
    paddingBottom: getHeightBottomSpace() + 20,
  },
  reward: { textAlign: 'center', fontFamily: bold, fontSize: 26, lineHeight: 34, color: Colors.white },
  redeemed: { textAlign: 'center', fontSize: 14, lineHeight: 20, color: '#E3E7F1' },
  progress: { alignSelf: 'center', width: '80%', maxWidth: 360, marginBottom: 16 },
  title: { textAlign: 'center', fontFamily: bold, fontSize: 18, lineHeight: 24, color: Colors.white },
  text: { textAlign: 'center', lineHeight: 21, color: '#C9D1E4' },
  action: { flexGrow: 0, width: '40%', minWidth: 170, marginTop: 8 },
  onOrange: { fontFamily: semiBold, color: '#2B1A00' },
  request: {
    minWidth: 180,
    minHeight: 46,
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: 8,
    paddingHorizontal: 24,
    borderRadius: 23,
    backgroundColor: '#0344E6',
  },
  requestText: { fontFamily: semiBold, fontSize: 15, lineHeight: 20, color: Colors.white },
});
