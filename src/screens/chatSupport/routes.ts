/*
 * Ties the route names of the chat to their screens, each given as a function that imports it, not
 * as a top-level import.
 */
import { late, unfilmed } from '../../components/pages/screen';

export const routes = unfilmed({
  CHAT_SUPPORT: late(() => import('./home/ChatSupport'), 'ChatSupport'),
  CHAT_SUPPORT_GROUP: late(() => import('./conversation/ChatSupportGroup'), 'ChatSupportGroup'),
  CHAT_SUPPORT_THREAD: late(() => import('./threads/ChatSupportThreads'), 'ChatSupportThreads'),
  CHAT_SUPPORT_REPLY: late(() => import('./threads/ChatSupportReply'), 'ChatSupportReply'),
});
