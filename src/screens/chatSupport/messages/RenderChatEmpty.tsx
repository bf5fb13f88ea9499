/*
 * Fills a conversation that has no messages yet with an avatar, a name and a sentence in which
 * that name is marked.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { ChatTopic } from '../../../api';
import { Avatar, ParsedText, Text } from '../../../components';
import { t } from '../../../i18n';
import { Colors, fontFamily } from '../../../theme';
import { avatarConner } from '../shared/sizes';

interface RenderChatEmptyProps {
  item: ChatTopic;
  /**
   * Picks whose picture is shown: the owner's for support, the admin's for the customer.
   */
  fromAdmin?: boolean;
  /** In place of the mirrored form, which a list that stands on its head turns round. */
  emptyContainerStyle?: StyleProp<ViewStyle>;
}

/** The beginning of a conversation. */
export function RenderChatEmpty({ item, fromAdmin, emptyContainerStyle }: RenderChatEmptyProps) {
  // Empty strings fall through as well as missing values. If both are empty, the heading is left
  // out and the sentence gets no rule, as there is nothing to mark.
  const name = item.chat_topic_name || item.owner_email || '';
  const sentence = item.admin_name ? 'chat_support.message_chanel_empty' : 'chat_support.message_empty';
  return (
    <View style={[styles.box, emptyContainerStyle ?? styles.mirrored]}>
      <Avatar
        size={80}
        name={name}
        img={fromAdmin ? item.owner_url : item.admin_url}
        userID={item.owner_id ?? 0}
        containerStyle={{ borderRadius: avatarConner }}
      />
      {name !== '' && <Text originalValue={name} style={styles.name} />}
      <ParsedText parse={name ? [{ pattern: name, style: styles.marked }] : []} style={styles.text}>
        {t(sentence, { name })}
      </ParsedText>
    </View>
  );
}

/**
 * `emptyContainerStyle` replaces `mirrored` and is not merged with it, so a caller that passes a
 * style of its own must add the flip itself if its list needs one.
 */
const styles = StyleSheet.create({
  box: { alignItems: 'center', paddingHorizontal: 30, paddingVertical: 30 },
  mirrored: { transform: [{ scaleY: -1 }] },
  name: { marginTop: 12, fontFamily: fontFamily.primary.bold, fontSize: 18, color: Colors.white, textAlign: 'center' },
  text: { marginTop: 8, lineHeight: 20, color: '#D3D3D4', textAlign: 'center' },
  marked: { color: '#4C93FF' },
});
