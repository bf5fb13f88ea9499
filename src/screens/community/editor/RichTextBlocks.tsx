/*
 * Draws parsed forum text with native views. `RichTextBlocks` goes through the blocks and
 * `OneBlock` picks the view for each kind. Quotes, code and lists contain blocks themselves and
 * call `RichTextBlocks` again, so the nesting follows the data. The colour is handed down on the
 * way, and a quote or a code block sets its own for what it holds.
 */
import ImageOff from 'lucide-react-native/icons/image-off';
import { useState } from 'react';
import { Platform, Pressable, StyleSheet, type TextStyle, View } from 'react-native';
import { Image, Text } from '../../../components';
import { t } from '../../../i18n';
import { openLink } from '../../../platform/openLink';
import { WebPage } from '../../../platform/webPage';
import { Colors, fontFamily } from '../../../theme';
import type { Mark } from '../richText/nodes';
import type { Block, Run } from './blocks';

const { bold, regular } = fontFamily.primary;

/** Letters of one width. */
const codeFace = Platform.OS === 'ios' ? 'Menlo' : 'monospace';

/**
 * Turns the marks of a run into one style, in which later entries win. Code comes last: bold code
 * gets the code face instead of the bold one, and a link in code takes the code colour but keeps
 * its underline.
 */
function lookOf(marks: readonly Mark[], isLink: boolean): TextStyle {
  const has = (mark: Mark) => marks.includes(mark);
  // Both lines have to share one property, or the second would replace the first: a link that is
  // struck through gives `underline line-through`.
  const lines = [(has('underline') || isLink) && 'underline', has('strikethrough') && 'line-through'].filter(Boolean);
  return {
    ...(isLink && { color: '#8CBCF9' }),
    ...(has('bold') && { fontFamily: bold }),
    ...(has('italic') && { fontStyle: 'italic' }),
    ...(lines.length > 0 && { textDecorationLine: lines.join(' ') as TextStyle['textDecorationLine'] }),
    ...(has('code') && styles.code),
  };
}

interface Look {
  color: string;
  /**
   * Set within a code block: letters of one width, without the background that a `code` mark gives
   * to single words.
   */
  isCode?: boolean;
}

function TextRuns({ runs, level, color, isCode }: Look & { runs: Run[]; level?: number }) {
  // Level 1 gives size 24 with a line height of 32.4; a level beyond the table falls back to 16
  // and 21.6. The size is repeated on every run below, because `styles.run` sets 15 itself and
  // would undo what the outer text has.
  const size = level ? { fontSize: sizes[level - 1] ?? 16, lineHeight: (sizes[level - 1] ?? 16) * 1.35 } : undefined;
  return (
    <Text
      {...(level && { role: 'heading', level: 3 })}
      style={[styles.text, { color }, level ? [styles.heading, size] : undefined]}
    >
      {runs.map(({ text, marks, href }, at) => (
        <Text
          // biome-ignore lint/suspicious/noArrayIndexKey: a text is drawn anew as a whole
          key={at}
          {...(href && { onPress: () => void openLink(href) })}
          style={[
            styles.run,
            size,
            { color },
            level ? styles.heading : isCode && styles.inCode,
            lookOf(marks, href !== undefined),
          ]}
        >
          {text}
        </Text>
      ))}
    </Text>
  );
}

/**
 * Looked up by level minus one, so the first entry belongs to level 1.
 */
const sizes = [24, 21, 18, 16, 16, 16];

function Picture({ address }: { address: string }) {
  const [failed, setFailed] = useState(false);
  // A press clears the failure, which mounts the image anew and so loads it again. If that fails
  // too, `onError` leads back here.
  if (failed)
    return (
      <Pressable
        role="button"
        onPress={() => setFailed(false)}
        style={({ pressed }) => [styles.picture, styles.missing, pressed && styles.pressed]}
      >
        <ImageOff size={32} strokeWidth={1.5} color={Colors.cadetBlue} />
        <Text value="community.picture_failed" style={styles.missingText} />
        <Text value="common.button.try_again" style={[styles.missingText, styles.again]} />
      </Pressable>
    );
  return (
    <Image
      source={address}
      role="img"
      aria-label={t('community.picture')}
      onError={() => setFailed(true)}
      style={styles.picture}
    />
  );
}

function OneBlock({ block, ...look }: Look & { block: Block }) {
  const { color } = look;
  // `look` still holds the colour and `isCode`, since `block` alone was taken out of the props.
  if (block.kind === 'text') return <TextRuns runs={block.runs} level={block.level} {...look} />;
  if (block.kind === 'picture') return <Picture address={block.address} />;
  if (block.kind === 'video')
    return (
      <View style={styles.video}>
        <WebPage uri={block.address} label={t('community.video')} isStill isPlayer />
      </View>
    );
  // Neither the colour nor `isCode` from outside goes in: a quote starts with its own grey.
  if (block.kind === 'quote')
    return (
      <View style={styles.quote}>
        <RichTextBlocks blocks={block.blocks} color="#AEB4C2" />
      </View>
    );
  if (block.kind === 'code')
    return (
      <View style={styles.pre}>
        <RichTextBlocks blocks={block.blocks} color={codeInk} isCode />
      </View>
    );
  // What is left is a list, and TypeScript relies on the cases above for that; a new kind of block
  // needs its own case before this. Numbers come from the position, so index 0 shows `1.`, and a
  // nested list counts from 1 again. Items receive the colour but not `isCode`.
  return (
    <View role="list" style={styles.list}>
      {block.items.map((item, at) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a text is drawn anew as a whole
        <View key={at} role="listitem" style={styles.item}>
          <Text style={[styles.text, styles.marker, { color }]}>{block.isNumbered ? `${at + 1}.` : '•'}</Text>
          <View style={styles.itemText}>
            <RichTextBlocks blocks={item} color={color} />
          </View>
        </View>
      ))}
    </View>
  );
}

/** Formatted text with the application's own views. */
export const RichTextBlocks = ({ blocks, ...look }: Look & { blocks: Block[] }) => (
  <>
    {blocks.map((block, at) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: a text is drawn anew as a whole
      <OneBlock key={at} block={block} {...look} />
    ))}
  </>
);

/**
 * Has to stay above `styles`, which reads it as soon as the module loads; the components read it
 * later, when they render.
 */
const codeInk = '#1D2A8C';

/**
 * The spacing of lists adds up: the last text of an item has 8 below it, and the -4 of `itemText`
 * leaves 4, as much as `marker` has. The 4 of `list` then brings the gap after the whole list to
 * 8, the same as after a paragraph.
 */
const styles = StyleSheet.create({
  text: { fontFamily: regular, fontSize: 15, lineHeight: 23, marginBottom: 8 },
  run: { fontFamily: regular, fontSize: 15, lineHeight: 23 },
  heading: { fontFamily: bold, marginTop: 6 },
  code: { fontFamily: codeFace, fontSize: 14, color: codeInk, backgroundColor: '#F0EEFE' },
  inCode: { fontFamily: codeFace, fontSize: 14 },
  picture: {
    width: '100%',
    maxWidth: 400,
    height: 200,
    marginBottom: 12,
    borderRadius: 10,
    backgroundColor: '#26282E',
  },
  missing: { height: 'auto', minHeight: 200, alignItems: 'center', justifyContent: 'center', padding: 12, gap: 8 },
  missingText: { textAlign: 'center', fontSize: 14, lineHeight: 20, color: '#C9CEDA' },
  again: { fontFamily: fontFamily.primary.semiBold, color: Colors.malibu },
  pressed: { opacity: 0.6 },
  video: { width: '100%', maxWidth: 400, height: 200, marginBottom: 12, borderRadius: 10, overflow: 'hidden' },
  quote: { marginVertical: 4, paddingLeft: 14, borderLeftWidth: 4, borderColor: '#4A5BFC' },
  pre: { marginBottom: 8, paddingTop: 8, paddingHorizontal: 12, borderRadius: 5, backgroundColor: '#F0EEFE' },
  list: { marginBottom: 4 },
  item: { flexDirection: 'row' },
  marker: { width: 26, textAlign: 'center', marginBottom: 4 },
  itemText: { flex: 1, marginBottom: -4 },
});
