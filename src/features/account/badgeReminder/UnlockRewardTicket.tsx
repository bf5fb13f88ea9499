import { useFocusEffect } from '@react-navigation/native';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { refreshReviewBadge, reloadReviewBadge, useReviewBadge } from '../../../api';
import { Animations } from '../../../assets/animations';
import { Text } from '../../../components/display/text';
import { t } from '../../../i18n';
import { ScenePlayer } from '../../../platform/scenePlayer';
import { TrustPilotSubmit } from '../trustPilotSubmit';
import { BadgeReminderStyle } from './BadgeReminderStyle';

const look = () => void refreshReviewBadge();

interface UnlockRewardTicketProps {
  /** From where the reward is asked for: a value of `SUBMIT_TRUSTPILOT_TYPE`. */
  Source: string;
  containerStyle?: StyleProp<ViewStyle>;
  showText?: boolean;
}

/** A gift for whoever reviews the platform, until they have asked for it. */
export function UnlockRewardTicket({ Source, containerStyle, showText = false }: UnlockRewardTicketProps) {
  const { data: badge } = useReviewBadge();
  useFocusEffect(look);
  if (!badge) return null;
  const title = t('lottery.badge_review_trustpilot.title');
  return (
    <TrustPilotSubmit
      Source={Source}
      itemDetail={badge}
      requestDesValue={{ name: badge.Title }}
      onCallback={() => void reloadReviewBadge()}
      label={title}
      comp={
        <View style={containerStyle}>
          <ScenePlayer source={Animations.giftBox} style={BadgeReminderStyle.reminderStar} />
          {showText && <Text originalValue={title} style={[BadgeReminderStyle.reminderText, styles.title]} />}
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({ title: { marginTop: 5 } });
