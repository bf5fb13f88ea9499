/*
 * Shows the customer's referral code in a field that can be opened for editing, saved, and copied
 * as a link. The stored code comes from the profile, while the text on screen is local state:
 * saving sends it through the order hook, and a failure opens the field again with the text still
 * in it. The measured width and the font scale decide how large the letters are and whether the
 * buttons share a line with the code. The counter for shares is exported, so that other ways of
 * sending the link count alike.
 */
import { useEffect, useRef, useState } from 'react';
import { ActivityIndicator, Platform, Pressable, StyleSheet, TextInput, useWindowDimensions, View } from 'react-native';
import { AuthServices, addEventToGA, checkSwitched, ReferralServices, useOrder } from '../../../api';
import { Images } from '../../../assets/images';
import { copyAndTell } from '../../../components/buttons/copying';
import { GradientButton } from '../../../components/buttons/gradientButton';
import { useSinglePress } from '../../../components/buttons/preventDoubleClick';
import { ownFocus } from '../../../components/display/motion';
import { Text } from '../../../components/display/text';
import { t } from '../../../i18n';
import { tellDone, tellPlainly, useProfile } from '../../../store';
import { type ShareType, shareEvent } from '../../../tables';
import { Colors, fontFamily, fontSize, useNarrow } from '../../../theme';
import { Utils } from '../../../utils';

interface ReferralCodeInputProps {
  type: ShareType;
  /** Only to be copied. */
  hideEdit?: boolean;
}

/**
 * Android gets 100 ms between the field becoming editable and the call for focus; elsewhere the
 * timer adds no delay of its own.
 */
const keyboardPause = Platform.OS === 'android' ? 100 : 0;

/** Counts what is done for a programme, where the programme counts it. */
export function countShare(type: ShareType, key: string) {
  const name = shareEvent(type, key);
  if (name) void addEventToGA(name);
}

const [inset, largestLetters, smallestSize] = [12, 1.5, 12];
/**
 * These go into the room reckoned for the code and into the button styles, so the two have to stay
 * in step.
 */
const [editWidth, copyWidth] = [44, 84];

/** A code that is cut looks like another whole one: a long one is written smaller. */
function sizeOf(code: string, room: number, fontScale: number): number {
  // A letter is taken to be 0.7 of the font size wide, grown by the device's font scale up to 1.5.
  // The field caps its own scaling with the same constant; if the two differed, the estimate would
  // miss the real width.
  const letter = 0.7 * Math.min(fontScale, largestLetters);
  // With a room of 200 and 20 letters at scale 1 this is 176 / 14, about 12.6 before the cap. The
  // cap also catches an empty code, where dividing by zero gives Infinity, and the floor of 9
  // catches the negative room before the first layout.
  return Math.max(Math.min((room - 2 * inset) / (letter * code.length), fontSize.large), 9);
}

/** The customer's own code: to be changed, and copied as a link. */
export function ReferralCodeInput({ type, hideEdit = false }: ReferralCodeInputProps) {
  const { ReferralCode: stored = '' } = useProfile() ?? {};
  const [text, setText] = useState(stored);
  const [isEdited, setEdited] = useState(false);
  /** A code that the platform doesn't give: its link would lead to nobody, or to a stranger. */
  const [refused, setRefused] = useState('');
  const field = useRef<TextInput>(null);
  const [width, setWidth] = useState(0);
  const { fontScale } = useWindowDimensions();
  // While somebody types, the stored code is measured, so the layout doesn't jump between one line
  // and two with the letters.
  const shown = isEdited ? stored : text;
  // A width of 320 leaves 192 beside both buttons. At scale 1, 24 letters then get 168 / 16.8 =
  // 10, which is under 12, so the code moves to its own line and is measured again with the full
  // 320.
  const besideButtons = sizeOf(shown, width - copyWidth - (hideEdit ? 0 : editWidth), fontScale);
  // Where there is little room the code has a line of its own, and the buttons stand below it.
  const isAlone = useNarrow() || (width > 0 && besideButtons < smallestSize);
  const size = isAlone ? sizeOf(shown, width, fontScale) : besideButtons;
  const order = useOrder();
  // Focus waits for the render in which the field is no longer read-only. The cleanup drops a
  // pending focus when editing ends or the component goes away.
  useEffect(() => {
    if (!isEdited) return;
    const timer = setTimeout(() => field.current?.focus(), keyboardPause);
    return () => clearTimeout(timer);
  }, [isEdited]);

  const edit = () => {
    countShare(type, 'editcode');
    setEdited(true);
  };
  const save = async () => {
    setEdited(false);
    // An emptied or unchanged text closes the field without a request. The empty text stays in the
    // state, so copying needs its own fallback.
    if (!text || text === stored) return;
    await order.send(ReferralServices.changeCode(text), async (outcome) => {
      // A refusal skips the second check. Any other outcome still has to pass it with the code
      // that was sent before success is told.
      if (outcome.result !== 'refused' && (await checkSwitched(outcome, { ReferralCode: text }))) {
        tellDone('referral.update_code_success');
      } else {
        // Remembered so that copying doesn't build a link from this code.
        setRefused(text);
        setEdited(true);
        tellPlainly('referral.update_code_fail');
      }
      void AuthServices.updateBadgeAction(type);
    });
  };
  // Both stand at one place: a double press would end what it began.
  const change = useSinglePress(isEdited ? save : edit);
  const copy = () => {
    // With ABC stored and XYZ refused, the link is built from ABC, and likewise when the field was
    // emptied.
    void copyAndTell(Utils.getLinkReferral(text && text !== refused ? text : stored));
    void AuthServices.updateBadgeAction(type);
    countShare(type, 'copycode');
  };

  // The computed letter size is left off while editing and before the width is known; then the
  // size in `code` holds.
  return (
    <View
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={[styles.box, isAlone && styles.wrapped, isEdited && styles.edited]}
    >
      <TextInput
        ref={field}
        aria-label={t('referral.code')}
        value={text}
        onChangeText={setText}
        onSubmitEditing={save}
        readOnly={!isEdited || order.busy}
        placeholder={t('affiliate.enter_email')}
        placeholderTextColor={Colors.doveGray}
        autoCapitalize="none"
        autoComplete="off"
        autoCorrect={false}
        spellCheck={false}
        maxFontSizeMultiplier={largestLetters}
        style={[styles.code, isAlone && styles.alone, !isEdited && width > 0 && { fontSize: size }]}
      />
      {!hideEdit && (
        <Pressable
          role="button"
          aria-label={t(isEdited ? 'common.button.save' : 'common.button.edit')}
          aria-busy={order.busy}
          disabled={order.busy}
          onPress={change}
          style={({ pressed }) => [styles.edit, pressed && styles.pressed]}
        >
          {order.busy ? (
            <ActivityIndicator color={Colors.blueRibbon} size={20} />
          ) : isEdited ? (
            <Images.icCheck width={20} height={20} fill={Colors.blueRibbon} />
          ) : (
            <Images.icEdit width={20} height={20} fill={Colors.black} />
          )}
        </Pressable>
      )}
      <GradientButton colors={['#1E61DC', '#0031D9']} onPress={copy} style={[styles.copy, isAlone && styles.rest]}>
        <Text value="common.button.copy" style={styles.copyText} />
      </GradientButton>
    </View>
  );
}

/**
 * Three entries make the layout with two lines: `wrapped` lets the row break, `alone` gives the
 * code a full line, and `rest` lets the copy button fill what the edit button leaves.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 52,
    borderRadius: 12,
    backgroundColor: '#F1F3F8',
    borderWidth: 1,
    borderColor: '#868D9C',
    overflow: 'hidden',
  },
  wrapped: { flexWrap: 'wrap' },
  edited: { borderColor: Colors.blueRibbon },
  code: {
    ...ownFocus,
    flex: 1,
    minWidth: 0,
    height: 50,
    paddingHorizontal: inset,
    fontFamily: fontFamily.primary.bold,
    fontSize: fontSize.large,
    color: Colors.mineShaft4,
  },
  edit: { width: editWidth, height: 44, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.6 },
  copy: { minWidth: copyWidth, minHeight: 50 },
  alone: { flexGrow: 0, flexShrink: 0, flexBasis: '100%' },
  rest: { flex: 1, minWidth: 0 },
  copyText: { fontFamily: fontFamily.primary.semiBold, fontSize: fontSize.normal, color: Colors.white },
});
