import { useFocusEffect } from '@react-navigation/native';
import { use, useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { AuthServices } from '../../../api';
import { HorizontalHeader, LoadFailed, Wrapper } from '../../../components';
import { useReturn } from '../../../components/pages/hooks';
import type { ScreenProps } from '../../../components/pages/screen';
import { navigate, resetTo } from '../../../navigation/navigationRef';
import { useProfile } from '../../../store';
import { logUserActivities } from '../activity';
import { firstRoute, viewOf } from '../rules';
import { SubmitKYCStepForm } from '../wizard/SubmitKYCStepForm';
import { NextScreenContext } from './nextScreen';
import { SubmitKYCIntro } from './SubmitKYCIntro';
import { SubmitKYCProcess } from './SubmitKYCProcess';
import { useProgress } from './useProgress';
import { VerifyEmail } from './VerifyEmail';

/** How long the first look at the profile may keep the page covered, in milliseconds. */
const longest = 10_000;

const reload = () => AuthServices.getUserProfile().catch(() => undefined);

/** A cover that goes with the last one who has asked for it. */
function useCover() {
  const [covers, setCovers] = useState(0);
  const setLoading = useCallback((isLoading: boolean) => setCovers((count) => count + (isLoading ? 1 : -1)), []);
  return { isCovered: covers > 0, setLoading };
}

/** The identity check of somebody who isn't verified: whichever part of it they have come to. */
export function SubmitKYC({ navigation }: ScreenProps) {
  const profile = useProfile();
  const progress = useProgress(profile);
  const { nextScreen, nextParams } = use(NextScreenContext);
  const { isCovered, setLoading } = useCover();
  const [isFresh, setFresh] = useState(false);
  const view = progress && viewOf(profile, progress.step);

  /** Verified meanwhile, or a company after all: they belong elsewhere. */
  const follow = useEffectEvent(() => {
    const first = firstRoute(profile);
    if (first === 'SUBMIT_KYC' || !navigation.isFocused()) return;
    if (first === 'SUBMIT_KYC_DETAIL' && nextScreen) {
      navigation.goBack();
      navigate(nextScreen, nextParams);
    } else navigation.replace(first);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each new profile can lead elsewhere
  useEffect(() => follow(), [profile]);

  const isFirst = useRef(true);
  useFocusEffect(
    useCallback(() => {
      follow();
      if (!isFirst.current) return;
      isFirst.current = false;
      const timer = setTimeout(setFresh, longest, true);
      void reload().then(() => {
        clearTimeout(timer);
        setFresh(true);
      });
    }, []),
  );

  // Their address is confirmed in the mail application.
  useReturn(() => void reload());

  const leave = () => {
    if (navigation.canGoBack()) navigation.goBack();
    else resetTo([{ name: 'MAIN' }]);
  };

  const isMail = view === 'verifyEmail';
  return (
    <Wrapper
      bgImage={null}
      scrollEnabled={isMail}
      onRefresh={isMail ? reload : undefined}
      loading={isCovered || !isFresh}
    >
      <HorizontalHeader />
      {!profile && isFresh && <LoadFailed onRetry={() => void reload()} />}
      {isMail && <VerifyEmail setLoading={setLoading} onBack={leave} />}
      {view === 'process' && (
        <SubmitKYCProcess onDetail={() => navigation.navigate('SUBMIT_KYC_DETAIL', { isProcessing: true })} />
      )}
      {view === 'intro' && <SubmitKYCIntro />}
      {view === 'wizard' && <SubmitKYCStepForm setLoading={setLoading} logUserActivities={logUserActivities} />}
    </Wrapper>
  );
}
