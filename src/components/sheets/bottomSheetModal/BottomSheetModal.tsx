import { type ReactNode, type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { Keyboard, ScrollView, type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { tText } from '../../../i18n';
import { getHeightBottomSpace, getHeightStatusBar, MainHorizontal, Spacing, useDimensions } from '../../../theme';
import { Text } from '../../display/text';
import { giveBack } from '../../pages/hooks/useSeenFor';
import { PageScroll } from '../../pages/wrapper/firstError';
import { OnDark } from '../../pages/wrapper/onDark';
import { SelectStyle } from '../../pickers/select/SelectStyle';
import { ModalLayer } from '../modalLayer';
import { BottomSheetModalStyle as styles } from './BottomSheetModalStyle';

export interface BottomSheetModalHandle {
  open(): void;
  close(): void;
}

export interface BottomSheetModalProps {
  isHeader?: boolean;
  /** A text key, a text, or an element that takes the title's place. */
  titleHeader?: ReactNode;
  /** Names the sheet where the title is an element: a text key, or a text. */
  label?: string;
  isHeaderRight?: ReactNode;
  headerStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  theme?: 'light' | 'dark';
  scrollable?: boolean;
  /** A press beside the sheet does nothing. */
  disableDropCancel?: boolean;
  /** Nothing closes the sheet while this holds. */
  disableBackdrop?: boolean;
  /** How dark it is around the sheet. */
  backdropOpacity?: number;
  /** After each time that the sheet has gone. */
  onCLose?: () => void;
  /** Exists only while the sheet is open. */
  children?: ReactNode;
  ref?: Ref<BottomSheetModalHandle>;
}

/** A sheet that rises from the bottom edge: `sheet.current?.open()`. */
export function BottomSheetModal(props: BottomSheetModalProps) {
  const { isHeader = false, titleHeader, isHeaderRight, headerStyle, titleStyle, contentStyle, theme, ref } = props;
  const { scrollable = true, disableDropCancel, disableBackdrop, backdropOpacity, onCLose, children } = props;
  const [isOpen, setOpen] = useState(false);
  const scroll = useRef<ScrollView>(null);
  const close = () => {
    if (disableBackdrop) return;
    Keyboard.dismiss();
    setOpen(false);
  };
  useImperativeHandle(ref, () => ({ open: () => setOpen(true), close }));
  useEffect(() => (isOpen ? giveBack : undefined), [isOpen]);

  const isText = typeof titleHeader === 'string' || typeof titleHeader === 'number';
  const name = props.label ?? (isText ? titleHeader : undefined);
  const isDark = theme === 'dark';
  const { height } = useDimensions();
  const maxHeight =
    height - Math.min(getHeightStatusBar() + Spacing.heightHeaderBar + Spacing.MainVertical, height / 8);
  const top = { paddingTop: isHeader ? 0 : Spacing.MainVertical };
  const content = (
    <>
      {isHeader && (
        <View
          style={[SelectStyle.header, { paddingHorizontal: MainHorizontal }, isDark && styles.darkLine, headerStyle]}
        >
          {isText ? (
            <Text
              role="heading"
              value={titleHeader}
              style={[styles.headerTitle, styles.headerText, isDark && styles.darkText, titleStyle]}
            />
          ) : (
            titleHeader
          )}
          {isHeaderRight}
        </View>
      )}
      <PageScroll value={scroll}>
        <OnDark value={isDark}>{children}</OnDark>
      </PageScroll>
    </>
  );
  return (
    <ModalLayer
      visible={isOpen}
      label={name === undefined ? undefined : tText(name)}
      backdropOpacity={backdropOpacity}
      onBackdropPress={disableDropCancel ? undefined : close}
      onHidden={onCLose}
    >
      <View pointerEvents="box-none" style={styles.container}>
        <View style={[styles.content, { maxHeight }, isDark && styles.dark, contentStyle]}>
          {scrollable ? (
            <ScrollView
              ref={scroll}
              showsVerticalScrollIndicator={false}
              scrollEventThrottle={16}
              keyboardShouldPersistTaps="handled"
              contentContainerStyle={[top, { paddingBottom: getHeightBottomSpace() }]}
            >
              {content}
            </ScrollView>
          ) : (
            // Lists inside scroll by themselves.
            <View style={[styles.still, top]}>{content}</View>
          )}
        </View>
      </View>
    </ModalLayer>
  );
}
