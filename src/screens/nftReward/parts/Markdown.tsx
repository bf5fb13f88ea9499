import { StyleSheet, View } from 'react-native';
import { Text } from '../../../components';
import { Colors, fontFamily } from '../../../theme';
import { type Piece, readMarkdown } from './readMarkdown';

interface MarkdownProps {
  children: string;
  onLink: (address: string) => void;
}

/** A text with its headings, lists, emphasis and links. */
export function Markdown({ children, onLink }: MarkdownProps) {
  const write = (pieces: Piece[]) =>
    pieces.map(({ text, isBold, isItalic, link }, at) => (
      <Text
        // biome-ignore lint/suspicious/noArrayIndexKey: the pieces of a text stay in their order
        key={at}
        originalValue={text}
        onPress={link ? () => onLink(link) : undefined}
        style={[styles.text, isBold && styles.bold, isItalic && styles.italic, link !== undefined && styles.link]}
      />
    ));
  return (
    <View style={styles.blocks}>
      {readMarkdown(children).map(({ kind, mark, pieces }, at) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the same
        <View key={at} style={styles.row}>
          {mark && <Text originalValue={mark} style={styles.text} />}
          <Text role={kind === 'heading' ? 'heading' : undefined} level={3} style={[styles.text, styles.fill]}>
            {write(pieces)}
          </Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  blocks: { rowGap: 8 },
  row: { flexDirection: 'row', columnGap: 8 },
  fill: { flex: 1 },
  text: { fontSize: 14, lineHeight: 21, color: '#3F4454' },
  bold: { fontFamily: fontFamily.primary.bold },
  italic: { fontFamily: fontFamily.primary.italic },
  link: { color: Colors.mariner, textDecorationLine: 'underline' },
});
