import { useSyncExternalStore } from 'react';
import { Text } from '../../../components';
import { getTextTimeAgo } from './age';
import { ChatStyle } from './styles';

const minute = 60_000;
/** A browser would leave out plain spaces at the beginning. */
const between = '\u00A0\u00A0•\u00A0\u00A0';
const subscribe = (look: () => void) => {
  const timer = setInterval(look, minute);
  return () => clearInterval(timer);
};

/** How long ago something was, also when somebody looks at it for longer. */
export function TimeAgo({ time, isAfterName = false }: { time?: string; isAfterName?: boolean }) {
  const text = useSyncExternalStore(subscribe, () => getTextTimeAgo(time));
  return <Text originalValue={text && isAfterName ? between + text : text} numberOfLines={1} style={ChatStyle.age} />;
}
