/*
 * Draws a heading that can be pressed and, below it, the children while the section is open. It
 * keeps no state of its own: a press only calls the handler given by the host, and the section
 * changes once the host passes a new isOpen. The style sheet for headings and explanations is
 * exported, so that texts a host puts into the section can match it.
 */
import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ArrowAnimation } from '../../../components/display/arrowAnimation';
import { ParsedText } from '../../../components/display/parsedText';
import { Colors, fontFamily } from '../../../theme';

interface BankSectionProps {
  title: string;
  /** The word of the title that tells this section from the others. */
  accent?: string;
  isOpen: boolean;
  /** Opens and closes the section; without it the section stays as it is. */
  onToggle?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Banks of one kind under a heading. */
export function BankSection({ title, accent, isOpen, onToggle, containerStyle, children }: BankSectionProps) {
  // Without onToggle the button role, the expanded state and the arrow go together, and the title
  // takes the heading role instead. isOpen still counts then, so a section that can't be toggled
  // has to get true to show anything. Closing unmounts the children, and state kept inside them is
  // lost.
  return (
    <View style={containerStyle}>
      <Pressable
        role={onToggle && 'button'}
        aria-expanded={onToggle && isOpen}
        disabled={!onToggle}
        onPress={onToggle}
        style={({ pressed }) => [BankSectionStyle.heading, pressed && styles.pressed]}
      >
        <ParsedText
          role={onToggle ? undefined : 'heading'}
          parse={[{ pattern: accent, style: BankSectionStyle.accent }]}
          style={BankSectionStyle.title}
        >
          {title}
        </ParsedText>
        {onToggle && <ArrowAnimation isExpand={isOpen} iconFill={Colors.mineShaft4} />}
      </Pressable>
      {isOpen && children}
    </View>
  );
}

/** Headings and explanations of banks. */
export const BankSectionStyle = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', columnGap: 12, minHeight: 48 },
  title: { flex: 1, fontFamily: fontFamily.primary.semiBold, fontSize: 16, lineHeight: 22 },
  accent: { fontFamily: fontFamily.primary.bold, color: Colors.mariner },
  text: { fontSize: 13, lineHeight: 20, color: Colors.doveGray2 },
  note: { marginTop: 6, fontFamily: fontFamily.primary.italic },
  help: { marginTop: 12, padding: 12, borderWidth: 1, borderColor: Colors.alto, borderRadius: 10 },
});

const styles = StyleSheet.create({ pressed: { opacity: 0.6 } });
