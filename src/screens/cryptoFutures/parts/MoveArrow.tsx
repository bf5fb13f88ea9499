import ArrowDown from 'lucide-react-native/icons/arrow-down';
import ArrowUp from 'lucide-react-native/icons/arrow-up';
import { Colors } from '../../../theme';

/** Which way a price moves. The figure beside it says the rest. */
export function MoveArrow({ to, color = Colors.white }: { to: 'up' | 'down'; color?: string }) {
  const Arrow = to === 'up' ? ArrowUp : ArrowDown;
  return <Arrow size={15} strokeWidth={2.5} color={color} />;
}
