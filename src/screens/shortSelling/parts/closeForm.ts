import type { OrderOutcome } from '../../../api';
import type { ScreenNavigation } from '../../../components/pages/screen';
import { tellLostShort } from '../../../features';
import { tellDone } from '../../../store';

interface Sent {
  navigation: Pick<ScreenNavigation, 'goBack' | 'isFocused'>;
  /** What is said once it is done. */
  message: string;
  /** Where it is seen, should nobody know. */
  place: Parameters<typeof tellLostShort>[0];
}

/** Leaves a form whose order was not refused, and tells what became of it. */
export function closeForm(outcome: Exclude<OrderOutcome<unknown>, { result: 'refused' }>, sent: Sent) {
  const { navigation, message, place } = sent;
  if (navigation.isFocused()) navigation.goBack();
  if (outcome.result === 'unknown') tellLostShort(place);
  else tellDone(message);
}
