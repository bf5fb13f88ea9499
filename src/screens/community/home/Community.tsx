/*
 * Shows the start page of the community: fixed lists for the reader, then the categories section
 * by section, and a button to begin a thread. Categories and counts come from two separate hooks,
 * so the fixed lists can be used before their counts are known or when the categories fail. Rows
 * open their lists by themselves; the page keeps only which sections are folded.
 */
import Bookmark from 'lucide-react-native/icons/bookmark';
import Draft from 'lucide-react-native/icons/file-pen-line';
import Hash from 'lucide-react-native/icons/hash';
import History from 'lucide-react-native/icons/history';
import Messages from 'lucide-react-native/icons/messages-square';
import Mine from 'lucide-react-native/icons/user-round-pen';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { forumListUrls, isSettled, useForumCategories, useForumSummary } from '../../../api';
import { Images } from '../../../assets/images';
import { imgBackgroundStyles, LoadFailed, VerticalHeader, Wrapper } from '../../../components';
import { moveNextLayout } from '../../../components/display/layoutMotion';
import { Notification } from '../../../features';
import { getHeightBottomSpace } from '../../../theme';
import { forgetArrived } from '../write/saving';
import { ForumAddTopicButton } from './ForumAddTopicButton';
import { MenuItem } from './MenuItem';
import { SectionHeader } from './SectionHeader';

/**
 * `count` names a field of the summary. `as const` keeps these names as literal types, so that
 * they can index the summary; a row without one gets no badge.
 */
const menus = [
  { name: 'all_threads', Icon: Messages, url: forumListUrls.all },
  { name: 'saved_threads', Icon: Bookmark, url: forumListUrls.saved, count: 'save_count' },
  { name: 'draft_threads', Icon: Draft, url: forumListUrls.drafts, count: 'draft_count' },
  { name: 'recent_threads', Icon: History, url: forumListUrls.recent },
  { name: 'my_threads', Icon: Mine, url: forumListUrls.own },
] as const;

/** Where customers talk to each other: what concerns the reader first, then everything by category. */
export function Community() {
  const categories = useForumCategories();
  const summary = useForumSummary();
  // Ids of the folded sections. It begins empty, so all are open, and it lasts only as long as the
  // page is mounted.
  const [collapsed, setCollapsed] = useState<number[]>([]);
  const { sections } = categories;
  // Runs once when the page mounts. `void` keeps the promise from being taken for a cleanup, and a
  // failure is swallowed because nothing on this page waits for the result.
  useEffect(() => void forgetArrived().catch(() => undefined), []);
  // A failure counts only when there is nothing to show: sections from before stay in use, and so
  // does the button.
  const isMissing = sections.length === 0 && categories.failed;

  const toggle = (id: number) => {
    // Must come before the state changes, since it concerns the layout that follows.
    moveNextLayout();
    // Works from the state before it, so that two quick presses undo each other instead of both
    // starting from the same list.
    setCollapsed((before) => (before.includes(id) ? before.filter((one) => one !== id) : [...before, id]));
  };

  return (
    <Wrapper
      theme="dark"
      bgImage={Images.bgChatC}
      bgImageStyle={imgBackgroundStyles.img}
      scrollEnabled={false}
      // What was there at the last visit can be used at once.
      initLoading={!isSettled(categories) && sections.length === 0}
    >
      <VerticalHeader title="community.title" right={<Notification />} />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        {menus.map(({ name, Icon, url, ...menu }) => (
          <MenuItem
            key={name}
            Icon={Icon}
            label={`community.${name}`}
            desc={`community.${name}_desc`}
            count={'count' in menu ? summary?.[menu.count] : undefined}
            url={url}
          />
        ))}
        {sections.map(({ id, title, data }) => {
          const isCollapsed = collapsed.includes(id);
          return (
            <View key={id}>
              <SectionHeader title={title} collapse={isCollapsed} onPress={() => toggle(id)} />
              {!isCollapsed &&
                data.map((category) => (
                  <MenuItem
                    key={`category-${category.id}`}
                    Icon={Hash}
                    label={category.name}
                    desc={category.description}
                    count={category.topic_new_count}
                    isNew={category.topic_new_count > 0}
                    url={forumListUrls.category(category.id)}
                    id={category.id}
                    parent={title}
                    style={styles.category}
                  />
                ))}
            </View>
          );
        })}
        {isMissing && <LoadFailed theme="dark" onRetry={() => void categories.reload()} />}
      </ScrollView>
      {/* Without categories nothing can be posted. */}
      {!isMissing && <ForumAddTopicButton />}
    </Wrapper>
  );
}

/**
 * The 32 on the left wins over the 20 that a row has on both sides, so categories stand 12 further
 * in than the fixed lists.
 */
const styles = StyleSheet.create({
  /** The last rows can be pulled out from under the button. */
  content: { paddingTop: 12, paddingBottom: getHeightBottomSpace() + 130 },
  category: { paddingLeft: 32 },
});
