import type { StyleProp, ViewStyle } from 'react-native';
import { View } from 'react-native';
import { useBadgeReminder } from '../../../api';
import { Animations } from '../../../assets/animations';
import { Text } from '../../../components/display/text';
import { useOnDark } from '../../../components/pages/wrapper';
import { tGroup } from '../../../i18n';
import { navigate } from '../../../navigation/navigationRef';
import { ScenePlayer } from '../../../platform/scenePlayer';
import { NavigationEnumTypes as Route } from '../../../tables';
import { BadgeReminderStyle } from './BadgeReminderStyle';

interface BadgeReminderProps {
  /** The programme. */
  type: 'deposit' | 'invest' | 'borrow';
  containerStyle?: StyleProp<ViewStyle>;
}

/** Says how near the next badge is, and leads to it. */
export function BadgeReminder({ type, containerStyle }: BadgeReminderProps) {
  const isOnDark = useOnDark();
  const { data: reminder } = useBadgeReminder(type);
  if (!reminder) return null;
  const { key, badge } = reminder;
  const { text0, texthl, link, text1 } = tGroup(`badge_reminder.${key}`);
  const open = badge && (() => navigate(Route.ACHIEVEMENT_DETAIL, badge));
  const color = isOnDark && { color: '#D5D8E2' };
  return (
    <View style={[BadgeReminderStyle.container, containerStyle]}>
      <ScenePlayer source={Animations.reminderStar} style={BadgeReminderStyle.reminderStar} />
      <Text style={[BadgeReminderStyle.reminderText, color]}>
        {text0}
        {texthl}
        {link && (
          <Text onPress={open} style={[BadgeReminderStyle.reminderLink, isOnDark && BadgeReminderStyle.linkOnDark]}>
            {link}
          </Text>
        )}
        {text1}
      </Text>
    </View>
  );
}
