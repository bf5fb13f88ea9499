import { lazy, type ReactNode, Suspense, use, useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Provider } from 'react-redux';
import { Alert, UnlessLocked } from '../components';
import { CodePushUpdateNewBadge } from '../features';
import { loadTexts } from '../i18n';
import { AppNavigation } from '../navigation';
import { fontsReady } from '../platform/fonts';
import { GestureRoot } from '../platform/gestureRoot';
import { ViewCapture, type ViewCaptureHandle } from '../platform/viewCapture';
import { RenderInitialStarting } from '../screens/auth/routes';
import { settings } from '../settings';
import { store, storeReady } from '../store';
import { getDimensions } from '../theme';
import { Curtain } from './Curtain';
import { startUp } from './startup';
import { Toast } from './toast/Toast';

const Gallery = lazy(async () => {
  await loadTexts();
  return { default: (await import('./gallery/Gallery')).Gallery };
});

/** Which sheet of the gallery the browser's address asks for; only where developers work. */
const gallerySheet =
  settings.ENV_TYPE === 'development' && typeof document !== 'undefined'
    ? /^#gallery\/?(.*)/.exec(globalThis.location.hash)?.[1]
    : undefined;

/** Holds the screens back until the stored state is there again, and the faces of their texts. */
function StoreGate({ children }: { children: ReactNode }) {
  use(storeReady);
  use(fontsReady);
  return children;
}

/** The root component: everything is inside it. */
export function App() {
  const refViewShoot = useRef<ViewCaptureHandle>(null);
  const [{ width, height }] = useState(getDimensions);
  useEffect(startUp, []);
  return (
    <GestureRoot style={styles.fill}>
      <Provider store={store}>
        <Suspense fallback={<RenderInitialStarting />}>
          <StoreGate>
            <ViewCapture ref={refViewShoot} width={width} height={height}>
              {gallerySheet === undefined ? <AppNavigation /> : <Gallery page={gallerySheet} />}
              <Toast refViewShoot={refViewShoot} />
              <Alert />
              <UnlessLocked>
                <CodePushUpdateNewBadge />
              </UnlessLocked>
              <Curtain />
            </ViewCapture>
          </StoreGate>
        </Suspense>
      </Provider>
    </GestureRoot>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
