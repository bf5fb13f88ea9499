import type { ReactNode } from 'react';
import { FlatList, Pressable, StyleSheet, View } from 'react-native';
import { tText } from '../../../i18n';
import {
  Colors,
  fontFamily,
  fontSize,
  GlobalStyle,
  getHeightStatusBar,
  MainHorizontal,
  MainVertical,
} from '../../../theme';
import { Text } from '../../display/text';
import { ModalLayer } from '../../sheets/modalLayer';
import type { PickerOption } from '../select';
import { closesByChoice, fieldOf } from '../select/options';

export interface DrawnOptions {
  options?: readonly PickerOption[];
  /** Draws an option. */
  getLabelOption?(option: PickerOption): ReactNode;
  getValueOption?(option: PickerOption): unknown;
  /** Draws the chosen option. */
  getActiveLabelOption?(option: PickerOption): ReactNode;
}

interface PickerModalProps extends DrawnOptions {
  visible: boolean;
  title?: string;
  selectedItem?: PickerOption;
  onSelect(option: PickerOption): void;
  onCancel: () => void;
  /** The option that can't be chosen, told by its `key`. */
  disabledItem?: PickerOption;
}

/** A list of drawn options. Whoever shows it closes it as well. */
export function PickerModal(props: PickerModalProps) {
  const { visible, title, options = [], selectedItem, onSelect, onCancel, disabledItem } = props;
  const getLabel = props.getLabelOption ?? ((option) => fieldOf(option, 'label') as ReactNode);
  const getActive = props.getActiveLabelOption ?? ((option) => fieldOf(option, 'activeLabel') as ReactNode);
  const getValue = props.getValueOption ?? ((option) => fieldOf(option, 'value'));
  const banned = fieldOf(disabledItem, 'key');

  const row = (option: PickerOption) => {
    const isActive = Boolean(selectedItem) && getValue(option) === getValue(selectedItem);
    const isOff = banned !== undefined && fieldOf(option, 'key') === banned;
    return (
      <Pressable
        role="radio"
        aria-checked={isActive}
        testID={fieldOf(option, 'testID') as string | undefined}
        disabled={isOff}
        onPress={() => onSelect(option)}
        style={({ pressed }) => [styles.row, isActive && styles.active, (pressed || isOff) && styles.dimmed]}
      >
        {isActive ? (getActive(option) ?? getLabel(option)) : getLabel(option)}
      </Pressable>
    );
  };
  return (
    <ModalLayer visible={visible} label={tText(title)} onBackdropPress={onCancel}>
      <View pointerEvents="box-none" style={styles.frame}>
        <View style={styles.sheet}>
          <View style={styles.header}>
            <Text role="heading" value={title} style={styles.title} />
            <Pressable role="button" hitSlop={14} onPress={onCancel}>
              <Text value="common.button.done" style={styles.done} />
            </Pressable>
          </View>
          <FlatList
            role="radiogroup"
            aria-label={tText(title)}
            {...closesByChoice}
            data={[...options]}
            keyExtractor={(_option, at) => String(at)}
            renderItem={({ item }) => row(item)}
            extraData={selectedItem}
            initialNumToRender={20}
          />
        </View>
      </View>
    </ModalLayer>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, justifyContent: 'flex-end', paddingTop: getHeightStatusBar() + 20 },
  sheet: {
    ...GlobalStyle.common.borderCornerLight,
    width: '100%',
    maxWidth: 560,
    alignSelf: 'center',
    flexShrink: 1,
    paddingBottom: getHeightStatusBar() + 20,
    overflow: 'hidden',
  },
  header: {
    ...GlobalStyle.common.headerBorderBottom,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: MainHorizontal,
    paddingVertical: MainVertical + 5,
  },
  title: { flex: 1, fontFamily: fontFamily.primary.semiBold, fontSize: fontSize.normal, color: Colors.primary },
  done: { fontFamily: fontFamily.primary.semiBold, color: Colors.cobalt },
  row: { minHeight: 44, justifyContent: 'center' },
  active: { backgroundColor: '#0A41DA' },
  dimmed: { opacity: 0.5 },
});
