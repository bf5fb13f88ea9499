import {
  CommunityOrders,
  type ForumTopic,
  type ForumTopicBody,
  forumAddress,
  type KeptText,
  reload,
  sendOrder,
} from '../../../api';
import { setToast } from '../../../store';
import { bodyOf, isBlank } from '../richText';
import { type KeptTexts, savings } from './keptTexts';

/** What the platform is sent of a thread. */
export const topicBody = ({ title, category, body }: KeptText, thread?: ForumTopic): ForumTopicBody => ({
  title: title.trim(),
  category: category?.id,
  ...bodyOf(body, thread?.content),
});

/** A title alone says nothing, and neither does a text that nobody could find again. */
export const isWorthKeeping = ({ title, body }: KeptText) => title.trim() !== '' && !isBlank(body);

/** The last text is the one that stays. */
export const untilSaved = (name: string) => savings.get(name) ?? Promise.resolve();

async function save(texts: KeptTexts, name: string, text: KeptText, thread: ForumTopic | undefined) {
  await untilSaved(name);
  const outcome = await sendOrder(async () =>
    CommunityOrders.saveTopic(thread?.id, topicBody(text, thread), 'preview'),
  );
  if (outcome.result === 'done') {
    // Until the lists have the new text, it is read from here.
    await reload(forumAddress);
    texts.forget(name, text);
    setToast({ message: 'community.draft_saved', status: 'SUCCESS' });
    return;
  }
  if (thread && outcome.error.status === 404) {
    // The draft has gone meanwhile: its text becomes that of a new thread.
    texts.forget(name, text);
    texts.keep(texts.nameNew(), text);
  }
  setToast({ message: 'community.draft_kept', no_send_report: true });
}

/** Stores a text as a draft while its author goes on. Whatever happens, the text stays on this phone until then. */
export function saveDraft(texts: KeptTexts, name: string, text: KeptText, thread?: ForumTopic) {
  texts.keep(name, text);
  const saving = save(texts, name, text, thread);
  savings.set(name, saving);
  void saving.finally(() => savings.get(name) === saving && savings.delete(name));
}
