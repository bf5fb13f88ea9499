import { useEffect, useEffectEvent, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Images } from '../../../assets/images';
import { Text, Toggle } from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import type { RouteParams } from '../../../navigation/navigationRef';
import { openLink } from '../../../platform/openLink';
import { SettingStyle } from './SettingStyle';

/** The route that a row opens, and what it takes. */
type Target =
  | {
      [Name in keyof RouteParams]: undefined extends RouteParams[Name]
        ? { screen: Name; screenOption?: RouteParams[Name] }
        : { screen: Name; screenOption: RouteParams[Name] };
    }[keyof RouteParams]
  | { screen?: undefined; screenOption?: undefined };

/** One row of a menu of settings: a way to a screen or an address, or a switch. */
export type SettingMenuItem = Target & {
  /** Text keys, or texts. */
  title: string;
  des?: string;
  /** An address for the browser, the mail or the telephone. It goes before `screen`. */
  link?: string;
  /** Only with a switch: called when it is moved. */
  onPress?: (item: SettingMenuItem) => void;
  rightToggle?: boolean;
  /** How the switch stands until somebody moves it, and after a reset. */
  value?: boolean;
  disabled?: boolean;
};

interface SettingListItemProps {
  item: SettingMenuItem;
  navigation: ScreenProps['navigation'];
  /** Turned on, it puts every switch back to its value, and is turned off again. */
  isReset?: boolean;
  setIsReset?: (isReset: boolean) => void;
}

export function SettingListItem({ item, navigation, isReset = false, setIsReset }: SettingListItemProps) {
  const { title, des, screen, screenOption, link, onPress, rightToggle, value = false, disabled } = item;
  const [isOn, setOn] = useState(value);
  const [last, setLast] = useState(value);
  if (value !== last) {
    setLast(value);
    setOn(value);
  }
  const putBack = useEffectEvent(() => {
    setOn(value);
    setIsReset?.(false);
  });
  useEffect(() => {
    if (isReset) putBack();
  }, [isReset]);

  const isInactive = Boolean(disabled) || !(screen || link || onPress);
  const open = () => {
    if (link) void openLink(link);
    else if (screen) navigation.navigate(screen, { ...screenOption });
  };
  const move = (next: boolean) => {
    setOn(next);
    onPress?.(item);
  };

  const texts = (
    <View style={[styles.texts, rightToggle && styles.besideSwitch, isInactive && styles.inactive]}>
      <Text value={title} style={SettingStyle.itemTitle} />
      {Boolean(des) && <Text value={des} style={SettingStyle.itemNote} />}
    </View>
  );
  if (rightToggle) {
    return (
      <View style={SettingStyle.itemContainer}>
        <Toggle label={texts} name={title} value={isOn} onValueChange={move} disabled={isInactive} style={styles.row} />
      </View>
    );
  }
  return (
    <Pressable
      role={link ? 'link' : 'button'}
      disabled={isInactive}
      onPress={open}
      style={({ pressed }) => [SettingStyle.itemContainer, pressed && styles.pressed]}
    >
      {texts}
      <Images.icArrowNext2 />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  texts: { flex: 1, marginRight: 10 },
  // The switch is higher than a line of text: all rows are of one height.
  row: { flex: 1, marginVertical: -12 },
  besideSwitch: { paddingVertical: 12 },
  inactive: { opacity: 0.6 },
  pressed: { opacity: 0.9 },
});
