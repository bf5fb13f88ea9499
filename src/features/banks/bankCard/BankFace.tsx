/*
 * Draws a bank's name, masked number and owner over a picture, without knowing what its buttons
 * do. Choosing, status and corner are passed in, and each is left out if absent. The layers
 * matter: the area for choosing lies at the bottom, the texts above it let presses through, and
 * the status and the corner receive their own.
 */
import type { ReactNode } from 'react';
import { ImageBackground, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Images } from '../../../assets/images';
import { Text } from '../../../components/display/text';
import { useProfile } from '../../../store';
import { Colors, fontFamily } from '../../../theme';
import { Utils } from '../../../utils';
import type { CardBank } from './types';

interface BankFaceProps {
  bank: CardBank;
  /** In the blue of the bank that counts. */
  isLit: boolean;
  /**
   * Only told to screen readers through aria-checked; the look depends on isLit alone.
   */
  isChosen?: boolean;
  /** Without it there is nothing to choose. */
  onPress?: () => void;
  /** Stands below the names, and takes its own presses. */
  status?: ReactNode;
  /** Lies over the card's upper right corner. */
  corner?: ReactNode;
  /**
   * Applied last, so the caller sets the size and can override the card's own look.
   */
  style?: StyleProp<ViewStyle>;
}

/**
 * Used as the spoken name of the card, such as "Bank, 6789". A missing part leaves its side of the
 * comma empty.
 */
export const nameOf = ({ InstitutionName, AccountMask }: CardBank) => `${InstitutionName ?? ''}, ${AccountMask ?? ''}`;

/** A bank drawn as a card: what it is called, and whose account it is. */
export function BankFace({ bank, isLit, isChosen = false, onPress, status, corner, style }: BankFaceProps) {
  // Stands in when the bank has no account name; an empty name counts as none.
  const owner = Utils.getUserName(useProfile());
  // False when the card is not lit, which a style list ignores.
  const color = isLit && styles.onBlue;
  // The Pressable comes before the content and therefore lies beneath it. "box-none" lets presses
  // fall through the content's empty space but still reach the status, and "none" takes the texts
  // out of the way. Wrapping the content in the Pressable instead would nest the status's button
  // within another.
  return (
    <ImageBackground
      source={isLit ? Images.bgLinkBank : Images.bgAddLinkBank}
      style={[styles.card, isLit ? styles.lit : styles.framed, style]}
      imageStyle={styles.picture}
    >
      {onPress && (
        <Pressable
          role="radio"
          aria-checked={isChosen}
          aria-label={nameOf(bank)}
          onPress={onPress}
          style={({ pressed }) => [styles.press, pressed && styles.pressed]}
        />
      )}
      <View pointerEvents="box-none" style={styles.content}>
        <View pointerEvents="none">
          <Text
            originalValue={bank.InstitutionName}
            numberOfLines={1}
            style={[styles.name, color, corner !== undefined && styles.besideCorner]}
          />
          <Text originalValue={`**** **** **** ${bank.AccountMask ?? ''}`} style={[styles.number, color]} />
          <Text originalValue={bank.AccountName || owner} numberOfLines={1} style={[styles.owner, color]} />
        </View>
        {status}
      </View>
      {corner}
    </ImageBackground>
  );
}

/**
 * The name keeps 18 + 32 = 50 points free on the right when there is a corner. The gear of
 * BankCard, 44 wide and 4 from the edge, takes up 48 of them, so a long name is cut off before it.
 */
const styles = StyleSheet.create({
  card: { borderRadius: 16, overflow: 'hidden' },
  picture: { borderRadius: 16 },
  /** Until its picture is there. */
  lit: { backgroundColor: Colors.mariner },
  framed: { borderWidth: 1, borderColor: '#D5E2F8' },
  press: { ...StyleSheet.flatten(StyleSheet.absoluteFill), borderRadius: 16 },
  pressed: { backgroundColor: '#00000014' },
  content: { flex: 1, justifyContent: 'space-between', paddingHorizontal: 18, paddingTop: 16, paddingBottom: 14 },
  name: { fontFamily: fontFamily.primary.semiBold, fontSize: 16, lineHeight: 22 },
  besideCorner: { marginRight: 32 },
  number: { marginTop: 8, fontFamily: fontFamily.primary.medium, fontSize: 15, lineHeight: 21, letterSpacing: 1 },
  owner: { marginTop: 4, fontSize: 13, lineHeight: 18 },
  onBlue: { color: Colors.white },
});
