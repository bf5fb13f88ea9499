import { lazy, Suspense, useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Provider } from 'react-redux';
import { arrival, useArrival } from '../components/pages/screen';
import { loadTexts } from '../i18n';
import { AppNavigation, atRest, loadAhead } from '../navigation';
import { fontsReady } from '../platform/fonts';
import { GestureRoot } from '../platform/gestureRoot';
import { orRenew, untilThere } from '../platform/lateScripts';
import { ViewCapture, type ViewCaptureHandle } from '../platform/viewCapture';
import { beginStart, firstAtOnce, loadForAll, RenderInitialStarting } from '../screens/auth/routes';
import { settings } from '../settings';
import { store, storeReady } from '../store';
import { getDimensions } from '../theme';
import { startUp } from './startup';

const Gallery = lazy(async () => {
  await loadTexts();
  return { default: (await import('./gallery/Gallery')).Gallery };
});

/** Which sheet of the gallery the browser's address asks for; only where developers work. */
const gallerySheet =
  settings.ENV_TYPE === 'development' && typeof document !== 'undefined'
    ? /^#gallery\/?(.*)/.exec(globalThis.location.hash)?.[1]
    : undefined;

/** What every screen relies on: the stored state, and the faces of the texts. Mostly it is there before the first drawing. */
const stage = arrival(async () => {
  // Where the first screen is known at once, it is drawn first. By then somebody may have signed in there.
  void storeReady.then(() => (firstAtOnce() ? void atRest.then(loadForAll) : beginStart()));
  await Promise.all([storeReady, fontsReady]);
  return true;
});
stage.ask();

/** What the first screen does without comes after it. */
const above = arrival(async () => {
  // The gallery opens no screen.
  if (gallerySheet === undefined) await atRest;
  // Without it nobody would be told anything.
  const found = await untilThere(() => orRenew(() => import('./Above')));
  void loadAhead();
  return found;
});

/** The root component: everything is inside it. */
export function App() {
  const refViewShoot = useRef<ViewCaptureHandle>(null);
  const [{ width, height }] = useState(getDimensions);
  const isReady = useArrival(stage);
  const later = useArrival(above);
  useEffect(startUp, []);
  return (
    <GestureRoot style={styles.fill}>
      <Provider store={store}>
        {isReady ? (
          <ViewCapture ref={refViewShoot} width={width} height={height}>
            {gallerySheet === undefined ? (
              <AppNavigation first={firstAtOnce()} />
            ) : (
              <Suspense>
                <Gallery page={gallerySheet} />
              </Suspense>
            )}
            {later && <later.Above refViewShoot={refViewShoot} />}
          </ViewCapture>
        ) : (
          <RenderInitialStarting />
        )}
      </Provider>
    </GestureRoot>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
