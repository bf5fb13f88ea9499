import { useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  ActivityIndicator,
  Pressable,
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputProps,
  View,
  type ViewStyle,
} from 'react-native';
import { Images } from '../../../assets/images';
import { t, tText } from '../../../i18n';
import { Colors, fontFamily, fontSize, MainHorizontal } from '../../../theme';
import { ownFocus } from '../../display/motion';

interface InputSearchProps extends Pick<TextInputProps, 'testID' | 'placeholderTextColor' | 'autoFocus'> {
  /** Called with the query, and once at first. The spinner waits for its promise. */
  onTextSearch?: (query: string | undefined) => unknown;
  searchText?: string;
  /** A text key, or the text itself. */
  placeholder?: string;
  theme?: 'light' | 'dark';
  config?: { active: string; inactive: string };
  containerStyle?: StyleProp<ViewStyle>;
  /** How long the typing must rest before the query is reported, in milliseconds. */
  pause?: number;
}

const usual = { active: Colors.black as string, inactive: Colors.fuscousGray as string };
const dark = { active: Colors.white, inactive: Colors.cadetBlue };

/** The search box of lists. */
export function InputSearch(props: InputSearchProps) {
  const { onTextSearch, searchText, placeholder = 'common.input_search_placeholder', pause = 1000 } = props;
  const { theme = 'light', config = usual, containerStyle, testID, autoFocus } = props;
  const { active, inactive } = theme === 'dark' ? dark : config;
  const [text, setText] = useState(searchText);
  const [isSearching, setSearching] = useState(false);
  const asked = useRef<string | undefined>(undefined);
  const turn = useRef(0);

  const ask = async () => {
    try {
      await onTextSearch?.(text);
    } catch {
      // The list shows what went wrong.
    }
  };
  const search = useEffectEvent(async () => {
    asked.current = text;
    turn.current += 1;
    const mine = turn.current;
    await ask();
    if (turn.current === mine) setSearching(false);
  });
  useEffect(() => void search(), []);
  useEffect(() => {
    if (!isSearching) return;
    const timer = setTimeout(() => {
      if (text === asked.current) setSearching(false);
      else void search();
    }, pause);
    return () => clearTimeout(timer);
  }, [text, isSearching, pause]);

  const change = (next: string) => {
    setText(next);
    setSearching(true);
  };
  const { height } = StyleSheet.flatten(containerStyle) ?? {};
  return (
    <View style={[styles.box, theme === 'dark' && styles.dark, containerStyle]}>
      <Images.icSearch fill={text ? active : inactive} width={18} height={18} />
      <TextInput
        role="searchbox"
        aria-label={tText(placeholder)}
        testID={testID}
        autoFocus={autoFocus}
        value={text ?? ''}
        onChangeText={change}
        onSubmitEditing={ask}
        placeholder={tText(placeholder)}
        placeholderTextColor={props.placeholderTextColor ?? inactive}
        returnKeyType="search"
        autoCapitalize="none"
        autoCorrect={false}
        maxFontSizeMultiplier={1.3}
        keyboardAppearance={theme}
        style={[styles.input, { color: active, height: typeof height === 'number' ? height + 10 : 50 }]}
      />
      {isSearching && <ActivityIndicator size={20} color={active} />}
      {Boolean(text) && !isSearching && (
        <Pressable role="button" aria-label={t('common.clear')} hitSlop={14} onPress={() => change('')}>
          <Images.icClose width={12} height={12} fill={inactive} />
        </Pressable>
      )}
    </View>
  );
}

let timer: ReturnType<typeof setTimeout> | undefined;

/** One pause for the whole application: when it ends, only the last caller is called. */
export function debounced<Value>(value: Value, callback: (value: Value) => void) {
  clearTimeout(timer);
  timer = setTimeout(() => callback(value), 1000);
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 50,
    paddingHorizontal: 15,
    marginHorizontal: MainHorizontal,
    borderRadius: 10,
    backgroundColor: Colors.alto10,
    overflow: 'hidden',
  },
  dark: { backgroundColor: Colors.mineShaft },
  input: {
    flex: 1,
    minWidth: 0,
    marginHorizontal: 10,
    padding: 0,
    fontFamily: fontFamily.primary.medium,
    fontSize: fontSize.small,
    ...ownFocus,
  },
});
