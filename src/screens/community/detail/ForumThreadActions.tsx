import { LinearGradient } from 'expo-linear-gradient';
import Bell from 'lucide-react-native/icons/bell';
import Bookmark from 'lucide-react-native/icons/bookmark';
import Link from 'lucide-react-native/icons/link';
import Pencil from 'lucide-react-native/icons/pencil-line';
import Trash from 'lucide-react-native/icons/trash-2';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import type { ForumTopic } from '../../../api';
import { FilledButton, Text } from '../../../components';
import { Colors, fontFamily, useNarrow } from '../../../theme';
import { ForumSectionHeader } from '../parts/ForumSectionHeader';
import { useOwner } from '../parts/person';

interface ActionItemProps {
  icon: ReactNode;
  /** A text key. */
  title: string;
  onPress: () => void;
}

/** One of two tiles side by side. */
function ActionItem({ icon, title, onPress }: ActionItemProps) {
  const isBeside = !useNarrow();
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => [isBeside && styles.beside, pressed && styles.pressed]}
    >
      <LinearGradient colors={['#292929', '#171717']} style={[styles.tile, isBeside && styles.fill]}>
        {icon}
        <Text value={title} numberOfLines={2} adjustsFontSizeToFit style={styles.title} />
      </LinearGradient>
    </Pressable>
  );
}

export interface ThreadActions {
  onSave: () => void;
  onShare: () => void;
  onToggleNotify: () => void;
  onEdit: () => void;
  onDelete: () => void;
}

/** What can be done with a thread; its author can do more. */
export function ForumThreadActions({ thread, ...actions }: ThreadActions & { thread: ForumTopic }) {
  const isOwn = useOwner();
  const row = [styles.row, useNarrow() && styles.column];
  const { saved, subscribed, user_id } = thread;
  return (
    <View>
      <ForumSectionHeader title="community.actions" />
      <FilledButton
        title="community.share_thread"
        icon={<Link size={18} color={Colors.white} />}
        colors={['#003EFF', '#0066E0']}
        onPress={actions.onShare}
      />
      <View style={row}>
        <ActionItem
          icon={<Bookmark size={20} color={saved ? Colors.torchRed : grey} fill={saved ? Colors.torchRed : 'none'} />}
          title={saved ? 'community.remove_saved_threads' : 'community.add_saved_threads'}
          onPress={actions.onSave}
        />
        <ActionItem
          icon={<Bell size={20} color={subscribed ? Colors.white : grey} fill={subscribed ? Colors.white : 'none'} />}
          title={subscribed ? 'community.turn_off_notify' : 'community.turn_on_notify'}
          onPress={actions.onToggleNotify}
        />
      </View>
      {isOwn(user_id) && (
        <View style={row}>
          <ActionItem icon={<Pencil size={20} color={grey} />} title="community.edit_thread" onPress={actions.onEdit} />
          <ActionItem
            icon={<Trash size={20} color={grey} />}
            title="community.remove_thread"
            onPress={actions.onDelete}
          />
        </View>
      )}
    </View>
  );
}

const grey = '#A9AFBD';

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10, marginTop: 10 },
  column: { flexDirection: 'column' },
  beside: { flex: 1 },
  fill: { flexGrow: 1 },
  pressed: { opacity: 0.7 },
  tile: {
    minHeight: 92,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    padding: 10,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: '#33353C',
  },
  title: {
    fontFamily: fontFamily.primary.medium,
    fontSize: 13,
    lineHeight: 17,
    textAlign: 'center',
    color: '#E6E8EE',
  },
});
