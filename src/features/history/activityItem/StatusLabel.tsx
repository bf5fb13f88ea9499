import type { StyleProp, TextStyle } from 'react-native';
import { Text } from '../../../components/display/text';
import { Tooltips } from '../../../components/sheets/tooltips';
import type { ShownStatus } from '../../../tables';
import { readable } from '../../../theme';
import { statusLinks } from './statusLinks';

/** A status in its colour; where there is more to say, a press says it. */
export function StatusLabel({ item, style }: { item: ShownStatus; style: StyleProp<TextStyle> }) {
  const color = item.color && readable(item.color);
  const look = [style, { color }];
  if (!item.desc) return <Text value={item.label} style={look} />;
  return <Tooltips label={item.label} des={item.desc} desParse={statusLinks()} labelStyle={look} iconColor={color} />;
}
