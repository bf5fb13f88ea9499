export default {
  title: 'Communicate',
  live_chat: 'Live chat',
  live_chat_desc: 'Get help from our support staff and other customers.',
  community: 'Community',
  community_desc: 'Discuss all things Tarvelle in our community forum.',
};
