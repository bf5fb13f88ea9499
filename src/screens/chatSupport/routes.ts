import { late } from '../../components/pages/screen';

export const routes = {
  CHAT_SUPPORT: late(() => import('./home/ChatSupport'), 'ChatSupport'),
  CHAT_SUPPORT_GROUP: late(() => import('./conversation/ChatSupportGroup'), 'ChatSupportGroup'),
  CHAT_SUPPORT_THREAD: late(() => import('./threads/ChatSupportThreads'), 'ChatSupportThreads'),
  CHAT_SUPPORT_REPLY: late(() => import('./threads/ChatSupportReply'), 'ChatSupportReply'),
};
