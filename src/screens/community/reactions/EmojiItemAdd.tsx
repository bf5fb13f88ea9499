/*
 * Shows a pill-shaped button that opens the emoji sheet and passes the picked emoji to the
 * caller's handler. The sheet is mounted at the first press and stays mounted afterwards, so rows
 * where nobody adds a reaction don't carry one.
 */
import Smile from 'lucide-react-native/icons/smile-plus';
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useTimer } from '../../../components/pages/hooks';
import { EmojiSheet } from '../../../features';
import { t } from '../../../i18n';
import { useSheet } from '../parts/useSheet';
import { pillLook } from './EmojiItem';

export interface EmojiItemAddProps {
  handleReaction: (emoji: string) => void;
  btnStyle?: StyleProp<ViewStyle>;
  iconWidth?: number;
  iconHeight?: number;
  /** Has a second for what has to go first. */
  onBeforeOpenPicker?: () => void;
}

const second = 1000;

/** Opens all emojis, to react with one that nobody has chosen yet. */
export function EmojiItemAdd(props: EmojiItemAddProps) {
  const { handleReaction, btnStyle, iconWidth = 16, iconHeight = 16, onBeforeOpenPicker } = props;
  const { isThere, sheet, open: openSheet } = useSheet();
  const timer = useTimer();
  // Without onBeforeOpenPicker the sheet opens at once. With it, the callback runs first and the
  // sheet follows 1000 ms later, so that whatever the caller closes has time to leave the screen.
  const open = () => {
    if (!onBeforeOpenPicker) return openSheet();
    onBeforeOpenPicker();
    timer.start(openSheet, second);
  };
  return (
    <>
      <Pressable
        role="button"
        aria-label={t('community.add_reaction')}
        hitSlop={{ top: 6, bottom: 6, left: 3, right: 3 }}
        onPress={open}
        style={({ pressed }) => [pillLook, btnStyle, pressed && styles.pressed]}
      >
        <Smile width={iconWidth} height={iconHeight} color="#A9AFBD" />
      </Pressable>
      {isThere && <EmojiSheet sheet={sheet} label="community.add_reaction" onPick={handleReaction} />}
    </>
  );
}

const styles = StyleSheet.create({ pressed: { opacity: 0.6 } });
