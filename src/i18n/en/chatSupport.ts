export default {
  parent_message_new: '%{name} sent a new message',
  confirm_remove: 'Are you sure you want to delete this message?',
  message_empty: 'This is the very beginning of your direct message history with %{name}',
  message_chanel_empty: 'This is the very beginning of the %{name} group.',
  placeholder_input_mess: 'Enter your message...',
  sent_image: '%{name} sent a photo.',
  unread: {
    title: 'Chats',
    title_with: 'Chats with %{name}',
  },
  group: {
    reply: '%{num} Reply',
    replies: '%{num} Replies',
  },
  actions: {
    copy_text: 'Copy Message',
    reply: 'Reply Message',
    delete: 'Delete Message',
  },
  thread: {
    title: 'Threads',
    more_reply: '%{num} more repl%{s}',
    new_message: 'New',
    placeholder_text_reply: 'Reply',
    placeholder_text_reply_detail: 'Add a reply',
  },
  faq: {
    title: 'Why have we introduced live chat?',
  },
  statistic: {
    total_users: 'Total Live Chat users',
    total_messages: 'Total of messages',
  },
  pin_message: {
    title: 'Pined message',
    pined_image: 'Pined an image',
    pined: 'Pined',
  },
  reply_message: {
    title: 'Replying to %{name}',
  },
  quiz: {
    title: 'Tarvelle Quiz',
    correct: "Congrats!, You're won %{value} quiz points",
    timelaps: 'TimeLaps',
    alert_turn_on: "Did you enjoy our quiz? Turn on the notification so you don't miss out next time!",
  },
  ambassador: {
    title: 'Ambassador Program',
    desc: 'When you share your investing knowledge, talk to or help other Tarvelle customers on our Live Chat, you’ll get $50* and an Ambassador Badge pinned to your name.',
    desc_note: '*The $50 and badge are for the customer who contributes the most on Live Chat.',
    desc_foot: 'Start chatting now for a chance to nab $50 and a badge pinned to your name.',
    congrats:
      'Congratulations to %{name} who contributed messages last week! Start chatting now for a chance to nab $50 and %{num_message} badge%{num_messages} pinned to your name.',
  },
  promotion_referral: {
    title: 'Our free Diamond Upgrade offer is officially back!',
    desc: 'This December, when you refer a friend who deposits a minimum of $50, you can experience a free 30-day Diamond Membership.',
  },
  spin_wheel: {
    title: 'Our Prize Wheel is back!',
    desc: "We're giving away more cash prizes, membership points, and other bonuses when you spin our Prize Wheel on the Tarvelle app. Join now!",
  },
};
