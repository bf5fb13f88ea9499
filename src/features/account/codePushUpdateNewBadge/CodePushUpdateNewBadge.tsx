import { Suspense, useState } from 'react';
import { useSelector } from 'react-redux';
import { ModalLayer } from '../../../components/sheets/modalLayer';
import { t } from '../../../i18n';
import { navigate } from '../../../navigation/navigationRef';
import { lateView } from '../../../platform/lateScripts';
import { openLink } from '../../../platform/openLink';
import { type BadgeNotice, type RootState, setNotifyBadge, store } from '../../../store';
import { NavigationEnumTypes as Route } from '../../../tables';
import { Colors } from '../../../theme';

// The badge drawings weigh more than the first screen.
const BadgeCard = lateView(async () => (await import('./BadgeCard')).BadgeCard);

const isWebLink = (link: string) => /^(https?|tarvelle):/i.test(link);

function follow({ btnPress, actionLink, actionName }: BadgeNotice) {
  if (btnPress) btnPress();
  else if (actionLink) {
    if (isWebLink(actionLink)) void openLink(actionLink);
  } else navigate(actionName || Route.ACHIEVEMENT);
}

/** Tells of new badges and rewards: mounted once, shown when the store is given a notice. */
export function CodePushUpdateNewBadge() {
  const raised = useSelector((state: RootState) => state.toast.notifyBadge);
  const [shown, setShown] = useState(raised);
  const [left, setLeft] = useState<BadgeNotice | null>(null);
  // What leaves stays to be seen until it has gone.
  if (raised && raised !== shown && !left) setShown(raised);

  const leave = (notice: BadgeNotice, isFollowed = false) => {
    if (left) return;
    setLeft(notice);
    if (isFollowed) follow(notice);
  };
  const hidden = () => {
    // A notice that came meanwhile is shown next.
    if (left && store.getState().toast.notifyBadge === left) setNotifyBadge(null);
    left?.onClose?.();
    setShown((now) => (now === left ? null : now));
    setLeft(null);
  };
  return (
    <ModalLayer
      visible={shown !== null && !left}
      label={t('achievement.notify_new_badge.title')}
      motion="bounce"
      backdropColor={Colors.black}
      onBackdropPress={!shown || shown.isDisableBackdrop ? undefined : () => leave(shown)}
      onHidden={hidden}
    >
      <Suspense fallback={null}>
        {shown && <BadgeCard notice={shown} onClose={() => leave(shown)} onPress={() => leave(shown, true)} />}
      </Suspense>
    </ModalLayer>
  );
}
