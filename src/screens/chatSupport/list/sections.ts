import type { ChatTopic } from '../../../api';
import { t } from '../../../i18n';

export interface ChatSection {
  title: string;
  data: ChatTopic[];
}

const isOne = (id: unknown, other: unknown) => id !== undefined && String(id) === String(other);

/** The conversations of somebody; whoever answers for support sees those, too, that wait for them and for others. */
export function sectionsOf(
  subscribes: ChatTopic[],
  unread: ChatTopic[],
  reader: { isAdmin: boolean; ID?: number | string },
): ChatSection[] {
  const own = { title: t('chat_support.unread.title'), data: subscribes.filter(({ name }) => name) };
  if (!reader.isAdmin) return [own];
  const waiting = unread
    .filter((record) => !subscribes.some(({ id }) => isOne(id, record.chat_topic_id)))
    .map((record) => ({ ...record, name: record.owner_email }));
  const groups = [
    waiting.filter(({ admin_id }) => isOne(admin_id, reader.ID)),
    waiting.filter(({ admin_id }) => !isOne(admin_id, reader.ID)),
  ].filter((group) => group.length > 0);
  const withName = (data: ChatTopic[]) => {
    const name = data[0]?.admin_name;
    // Nobody takes care of it yet.
    return { title: t(`chat_support.unread.title_${name ? 'with' : 'waiting'}`, { name }), data };
  };
  return [own, ...groups.map(withName)];
}

/** What a row shows: the conversation with its latest message. Nothing is unread of one that the platform doesn't name. */
export function rowOf(item: ChatTopic, unread: ChatTopic[]): ChatTopic & { isFound: boolean } {
  // One that waits for an answer is such a record itself.
  if (item.id === undefined) return { ...item, isFound: false };
  const found = unread.find(({ chat_topic_id }) => isOne(chat_topic_id, item.id));
  return found ? { ...item, ...found, isFound: true } : { ...item, num_unread: 0, isFound: false };
}

export const keyOf = ({ id, chat_topic_id }: ChatTopic) => String(id ?? chat_topic_id);

const capital = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);

export function titleOf({ isFound, admin_name, chat_topic_name, name }: ReturnType<typeof rowOf>): string {
  return capital((isFound && admin_name) || chat_topic_name || name || '');
}

/** The latest message in one line: what it says, or that there is a picture or something new. */
export function previewOf(row: ReturnType<typeof rowOf>, isAdmin: boolean): string {
  const { last_content, last_images_url, last_sender_name = '', owner_email, description, isFound } = row;
  if (last_images_url && !last_content) {
    const name = (isAdmin && isFound && owner_email) || last_sender_name;
    return t('chat_support.sent_image', { name: capital(name) });
  }
  if (last_content || description) return last_content || description || '';
  if (!last_sender_name) return '';
  return capital(t('chat_support.parent_message_new', { name: last_sender_name }).toLowerCase());
}
