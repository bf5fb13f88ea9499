import { StyleSheet, View } from 'react-native';
import { CHAT_BADGE_AMBASSADOR, CHAT_BADGE_GAME, type ChatListMessage } from '../../../api';
import type { Drawing } from '../../../assets/images';
import { tags } from '../img/signs';

const tiers: (Drawing | undefined)[] = [undefined, tags.gold, tags.platinum, tags.diamond];
/** A plain record would also know "constructor", which somebody can send, and nobody can draw. */
const badges = new Map<string, Drawing>([
  [CHAT_BADGE_GAME, tags.gamer],
  [CHAT_BADGE_AMBASSADOR, tags.ambassador],
]);

/** What somebody is beside their name: of support or of a tier, and the badge that they have won. */
export function RenderTagMember({ user, sender_membership = 0, sender_badges = '' }: ChatListMessage) {
  const Rank = user.fromAdmin ? tags.admin : tiers[sender_membership];
  const Badge = badges.get(sender_badges);
  if (!Rank && !Badge) return null;
  return (
    <View style={styles.row}>
      {Rank && <Rank width={16} height={16} />}
      {Badge && <Badge width={16} height={16} />}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 3, marginLeft: 5 } });
