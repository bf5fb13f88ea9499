import { useSyncExternalStore } from 'react';
import { Text } from '../../../components';
import { getTextTimeAgo } from './age';
import { ChatStyle } from './styles';

const minute = 60_000;
const subscribe = (look: () => void) => {
  const timer = setInterval(look, minute);
  return () => clearInterval(timer);
};

/** How long ago something was, also when somebody looks at it for longer. */
export function TimeAgo({ time, before = '' }: { time?: string; before?: string }) {
  const text = useSyncExternalStore(subscribe, () => getTextTimeAgo(time));
  return <Text originalValue={text && before + text} numberOfLines={1} style={ChatStyle.age} />;
}
