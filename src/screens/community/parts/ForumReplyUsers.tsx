/*
 * Loads the users of a place and lists them as authors without a date.
 */
import { View } from 'react-native';
import { type ForumUser, useForumUsers } from '../../../api';
import { ForumAuthor } from './ForumAuthor';
import { ForumCommonList } from './ForumCommonList';

const MemberItem = ({ user }: { user: ForumUser }) => (
  <View role="listitem">
    <ForumAuthor user={user} />
  </View>
);

/** Who takes part; nothing until that is known. */
export function ForumReplyUsers({ place }: { place: Parameters<typeof useForumUsers>[0] }) {
  const { data } = useForumUsers(place);
  // Covers both a missing answer and a count of 0, so no heading stands above an empty list.
  if (!data?.count) return null;
  return (
    <ForumCommonList title="community.members" count={data.count}>
      {data.results.map((user, at) => (
        <MemberItem key={user.user_id ?? `at ${at}`} user={user} />
      ))}
    </ForumCommonList>
  );
}
