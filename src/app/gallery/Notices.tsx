/*
 * Offers one button for each kind of message that lies over the screens. Pressing it writes to the
 * store, and the message is drawn elsewhere, by whatever listens there.
 */
import { View } from 'react-native';
import { fetchTool } from '../../api';
import { FilledButton } from '../../components';
import { setAlert, setNotifyBadge, setToast } from '../../store';

/**
 * Long enough to show how a message wraps.
 */
const long =
  'The bank has refused this transfer because the name on the account differs from yours. Please check it and try again.';

/** What lies over all screens: messages, the error report, alerts and won badges. */
const notices: Record<string, () => unknown> = {
  // Each entry is a function, so nothing is raised before its button is pressed. The error with a
  // report first makes a request and raises its message only if that fails.
  success: () => setToast({ message: 'Your profile has been saved.', status: 'SUCCESS' }),
  warning: () => setToast({ message: 'Prices are a minute old.', status: 'WARN' }),
  'error without report': () => setToast({ message: long, no_send_report: true }),
  'error with report': () => fetchTool.get('api/plaid/nothing').catch(() => setToast({ message: 'common.error' })),
  'long error': () => setToast({ message: long }),
  // Title, text and buttons; neither button has an action of its own.
  alert: () => setAlert('Leave this page?', long, [{ text: 'Stay' }, { text: 'Leave' }]),
  'won badge': () =>
    setNotifyBadge({
      title: 'achievement.list_title_win',
      des: "You've won the 2FA badge and 500 reward points.",
      icon: 'active_getting_started_on_2fa',
    }),
};

export default function Notices() {
  return (
    <View style={{ gap: 10, padding: 20 }}>
      {Object.entries(notices).map(([title, raise]) => (
        <FilledButton key={title} title={title} onPress={raise} />
      ))}
    </View>
  );
}
