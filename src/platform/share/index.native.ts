import { Platform, Share as Sheet } from 'react-native';
import { ShareDialog } from 'react-native-fbsdk-next';
import { ownerOnly } from '../ownerOnly';
import type { FacebookShare, Share, Shared } from './types';

export type * from './types';

const isAndroid = Platform.OS === 'android';

export const share: Share = (link) =>
  ownerOnly<Shared>({ shared: false }, async () => {
    // Android sends texts only, and says nothing of what became of them.
    const answer = await Sheet.share(isAndroid ? { message: link } : { url: link });
    return { shared: answer.action === Sheet.sharedAction, by: answer.activityType ?? undefined };
  });

export const facebookShare: FacebookShare = {
  isThere: () => true,
  canShow: (content) => ShareDialog.canShow(content),
  show: (content) => ownerOnly(undefined, () => ShareDialog.show(content)),
  setMode: (mode) => ShareDialog.setMode(mode === 'web' && !isAndroid ? 'webview' : mode),
};
