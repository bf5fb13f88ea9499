import { useEffect, useEffectEvent, useRef } from 'react';
import { appState } from '../platform/appState';
import { screenRecorder } from '../platform/screenRecorder';
import { settings } from '../settings';
import { type UserProfile, useAccount, useCached } from '../store';
import { NavigationEnumTypes as Route, type RouteName, VERSION_APP, VERSION_APP_BUILD } from '../tables';
import { getUserName } from '../utils/profile';
import { navigationRef } from './navigationRef';

/** What must not be seen by others, with everything that is open inside. */
const unseen = new Set<string>([
  Route.BLOG,
  Route.BLOG_DETAIL,
  Route.NOTIFICATIONS,
  Route.NOTIFICATION_DETAIL,
  Route.ABOUT,
  Route.ABOUT_VERSION,
  Route.ACCOUNT,
  Route.LOGIN_ACTIVITY,
  // Talks with other people.
  Route.CHAT_SUPPORT,
  Route.CHAT_SUPPORT_GROUP,
  Route.CHAT_SUPPORT_THREAD,
  Route.CHAT_SUPPORT_REPLY,
  // Passwords, keys and codes. Somebody can sign in anew while the session before is still kept.
  Route.SIGN_IN,
  Route.SIGN_UP,
  Route.SIGN_IN_SCAN_BARCODE,
  Route.LOCK_SCREEN,
  Route.ACCOUNT_DETAIL,
  Route.GOOGLE_AUTHENTICATION,
  Route.GOOGLE_AUTHENTICATION_ENABLE,
  Route.GOOGLE_AUTHENTICATION_DISABLE,
  Route.SMS_CONFIRMATION_STEP_1,
  Route.SMS_CONFIRMATION_STEP_2,
  Route.SMS_CONFIRMATION_STEP_3,
  Route.SMS_AUTHENTICATION,
  // Cards, bank accounts, and gift cards that are as good as money.
  Route.APTO_GROUP,
  Route.PROFILE,
  Route.ENTER_NEW_BANK,
  Route.VOUCHER_COMPLETE,
  Route.VOUCHER_HISTORY,
  // What somebody earns, spends and owes.
  Route.BUDGETING_BOTTOM_TAB,
  // Documents and numbers that prove who somebody is, and what they own.
  Route.SUBMIT_KYC_GROUP,
  Route.ABOUT_YOU,
  Route.ACCREDITATION,
  Route.ACCREDITATION_INCOME,
  Route.ACCREDITATION_ASSETS,
  Route.ACCREDITATION_COMPLETE,
  Route.PDF_VIEWER,
] satisfies RouteName[]);

/** Names of what is open, from the outermost navigator to the screen in front. */
function openRoutes(): string[] {
  const names: string[] = [];
  let state = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  while (state) {
    const route: (typeof state.routes)[number] | undefined = state.routes[state.index];
    if (route) names.push(route.name);
    state = route?.state as typeof state;
  }
  return names;
}

const identityOf = (profile: UserProfile, screen = '') => ({
  email: profile.Email ?? '',
  name: getUserName(profile),
  VersionApp: VERSION_APP,
  VersionBuild: VERSION_APP_BUILD,
  UserID: String(profile.ID),
  screen,
});

/** Starts and stops the film with each step inside the main stack, and with whatever opens over it. */
function useSmartLook(mainStackKey: string) {
  const profile = useAccount('userProfile');
  const latest = useRef({ id: 0, records: false });

  const decide = (records: boolean) => {
    const own = { id: latest.current.id + 1, records };
    latest.current = own;
    return () => latest.current === own;
  };

  const stop = async () => {
    const isLatest = decide(false);
    try {
      if ((await screenRecorder.isRecording()) && isLatest()) await screenRecorder.stopRecording();
    } catch {}
  };

  const start = async (person: UserProfile, screen: string | undefined) => {
    const isLatest = decide(true);
    try {
      await screenRecorder.setUserIdentifier(String(person.ID), identityOf(person, screen));
      if (!isLatest()) return;
      await screenRecorder.startRecording();
      // A stop that was asked for meanwhile found nothing to stop.
      if (!latest.current.records) await screenRecorder.stopRecording();
    } catch {}
  };

  const choose = useEffectEvent(() => {
    const open = openRoutes();
    if (profile && !open.some((name) => unseen.has(name))) void start(profile, open.at(-1));
    else void stop();
  });
  const end = useEffectEvent(() => void stop());

  useEffect(() => {
    screenRecorder.setup(settings.SMART_LOOK_API_CODE).catch(() => undefined);
    let last = appState.current();
    const subscription = appState.subscribe((next) => {
      if (last === 'active' && (next === 'inactive' || next === 'background')) end();
      last = next;
    });
    return () => {
      subscription.remove();
      end();
    };
  }, []);

  // biome-ignore lint/correctness/useExhaustiveDependencies: another profile is a reason to choose anew
  useEffect(() => choose(), [profile]);

  useEffect(() => {
    const look = () => {
      const { routes = [], index = 0 } = navigationRef.getRootState() ?? {};
      return { front: routes[index]?.key, inside: routes.find((route) => route.key === mainStackKey)?.state };
    };
    let last = look();
    return navigationRef.addListener('state', () => {
      const now = look();
      if (now.front !== last.front || now.inside !== last.inside) choose();
      last = now;
    });
  }, [mainStackKey]);
}

function Recorder({ mainStack }: { mainStack: string }) {
  useSmartLook(mainStack);
  return null;
}

/** Films what customers do: in no other build than theirs, and never the platform's own people. */
export function ScreenRecording({ mainStack }: { mainStack: string }) {
  const internal = useCached('userInternal');
  return internal && internal.internal_user !== true && <Recorder mainStack={mainStack} />;
}
