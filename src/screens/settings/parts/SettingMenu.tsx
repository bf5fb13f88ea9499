/*
 * Lays out a title and a column of `SettingListItem` rows from a plain array, with room for
 * further content below them. It keeps no state and passes no reset, so it suits rows that lead
 * somewhere rather than switches that may have to go back.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { VerticalHeader, Wrapper } from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import { SettingListItem, type SettingMenuItem } from './SettingListItem';
import { SettingStyle } from './SettingStyle';

interface SettingMenuProps {
  /** Text keys. */
  title: string;
  subtitle?: string;
  /**
   * Each title also serves as the row's React key, so no two items of one menu may share it.
   */
  items: SettingMenuItem[];
  navigation: ScreenProps['navigation'];
  /** Stands below the rows. */
  children?: ReactNode;
}

/** A screen of rows that lead to other screens. */
export const SettingMenu = ({ title, subtitle, items, navigation, children }: SettingMenuProps) => (
  <Wrapper theme="dark" enabledAvoidKeyboard={false}>
    <VerticalHeader title={title} subtitle={subtitle} />
    <View style={[SettingStyle.lstContentContainer, SettingStyle.lstContainer]}>
      {items.map((item) => (
        <SettingListItem key={item.title} item={item} navigation={navigation} />
      ))}
      {children}
    </View>
  </Wrapper>
);
