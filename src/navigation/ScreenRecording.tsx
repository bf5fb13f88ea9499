import { useEffect, useEffectEvent, useRef } from 'react';
import type { AnyScreen, ScreenTable } from '../components/pages/screen';
import { appState } from '../platform/appState';
import { screenRecorder } from '../platform/screenRecorder';
import { settings } from '../settings';
import { type UserProfile, useCached, useProfile } from '../store';
import { type RouteKey, routeName, VERSION_APP, VERSION_APP_BUILD } from '../tables';
import { getUserName } from '../utils/profile';
import { navigationRef } from './navigationRef';
import { allScreens } from './screens';

const unfilmedIn = (screens: ScreenTable): string[] =>
  (Object.entries(screens) as [RouteKey, AnyScreen][]).flatMap(([route, { isUnfilmed, inside = {} }]) =>
    isUnfilmed ? routeName(route) : unfilmedIn(inside),
  );
const unfilmed = new Set(unfilmedIn(allScreens));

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
  const profile = useProfile();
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
    if (profile && !open.some((name) => unfilmed.has(name))) void start(profile, open.at(-1));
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
