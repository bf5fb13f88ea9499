/*
 * Shows the agreement page in a frame of half the window's height and tells its holder when it can
 * be read. The state goes from loading to loaded when the page reports in, and to shown after a
 * short pause in which the script's changes settle unseen. A failure swaps the page for a retry,
 * which mounts it anew from loading.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { ActivityIndicator, LoadFailed } from '../../../components';
import { t } from '../../../i18n';
import { WebPage, type WebPageHandle } from '../../../platform/webPage';
import { Colors } from '../../../theme';
import { agreementScript } from './agreementScript';

/**
 * onReadable should stay the same function between renders: a new one sets off the cleanup below,
 * which reports false, and a page already shown doesn't report true again.
 */
interface AgreementProps {
  uri: string;
  /** Whether it can be read now. */
  onReadable: (isReadable: boolean) => void;
}

/** So long the page takes to put its new look on. */
const dressing = 300;

/** What somebody accepts with a card: the card programme's own page. */
export function Agreement({ uri, onReadable }: AgreementProps) {
  const { height } = useWindowDimensions();
  const page = useRef<WebPageHandle>(null);
  const [state, setState] = useState<'loading' | 'loaded' | 'shown' | 'failed'>('loading');
  const isLoaded = state === 'loaded';
  useEffect(() => {
    if (!isLoaded) return;
    const timer = setTimeout(() => {
      setState('shown');
      onReadable(true);
    }, dressing);
    // If the page fails or goes away within the pause, the timer is dropped, so a late true can't
    // follow the false.
    return () => clearTimeout(timer);
  }, [isLoaded, onReadable]);

  // It comes back unread.
  useEffect(() => () => onReadable(false), [onReadable]);

  return (
    <View style={[styles.frame, { height: height / 2 }]}>
      {state === 'failed' ? (
        <LoadFailed theme="dark" onRetry={() => setState('loading')} />
      ) : (
        <>
          {state !== 'shown' && (
            <View style={styles.spinner}>
              <ActivityIndicator color={Colors.white} />
            </View>
          )}
          <WebPage
            ref={page}
            uri={uri}
            label={t('apto.agreement_title')}
            script={agreementScript}
            takesMixedContent
            drawnInSoftware
            onLoaded={() => {
              // The script is run again on every load, also on one that comes after the page has
              // been shown.
              page.current?.run(agreementScript);
              // A page that is already shown stays so: going back to loaded would hide it under
              // the spinner again.
              setState((before) => (before === 'shown' ? before : 'loaded'));
            }}
            onFailed={() => {
              setState('failed');
              onReadable(false);
            }}
            style={[styles.page, state !== 'shown' && styles.dressing]}
          />
        </>
      )}
    </View>
  );
}

/**
 * While it is being dressed the page is only transparent, not unmounted, as it has to load and run
 * its script behind the spinner.
 */
const styles = StyleSheet.create({
  frame: { backgroundColor: Colors.modalDark },
  page: { backgroundColor: Colors.modalDark },
  dressing: { opacity: 0 },
  spinner: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
});
