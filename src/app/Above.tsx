import type { RefObject } from 'react';
import { Alert, UnlessLocked } from '../components';
import { CodePushUpdateNewBadge, Toast } from '../features';
import type { ViewCaptureHandle } from '../platform/viewCapture';
import { Curtain } from './Curtain';

/** Whatever is shown over the screens. */
export const Above = ({ refViewShoot }: { refViewShoot: RefObject<ViewCaptureHandle | null> }) => (
  <>
    <Toast refViewShoot={refViewShoot} />
    <Alert />
    <UnlessLocked>
      <CodePushUpdateNewBadge />
    </UnlessLocked>
    <Curtain />
  </>
);
