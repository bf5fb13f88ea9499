export default {
  parent_message_new: '%{name} sent a new message',
  confirm_remove: 'Are you sure you want to delete this message?',
  message_empty: 'This is the very beginning of your direct message history with %{name}',
  message_chanel_empty: 'This is the very beginning of the %{name} group.',
  placeholder_input_mess: 'Enter your message...',
  sent_image: '%{name} sent a photo.',
  not_sent: 'Not sent. Tap to try again.',
  unsent: {
    title: 'Your message wasn’t sent',
    des: 'It’s still in the chat, where you can send it again.',
    see: 'See message',
    row: 'Your last message wasn’t sent',
  },
  sending: 'Sending',
  most_files: 'One message takes %{count} files. Send the others with the next one.',
  to_newest: 'To the newest message',
  emoji: 'Emoji',
  react_with: 'React with %{name}',
  photo: {
    open: 'Open photo',
    open_all: 'Open %{count} photos',
    previous: 'Previous photo',
    next: 'Next photo',
    remove: 'Remove %{name}',
  },
  unread: {
    title: 'Chats',
    title_with: 'Chats with %{name}',
    title_waiting: 'Waiting for an answer',
  },
  group: {
    reply: '%{num} Reply',
    replies: '%{num} Replies',
  },
  actions: {
    menu: 'Message options',
    attach: 'Add a file',
    send: 'Send',
    cancel_reply: 'Don’t reply',
    copy_text: 'Copy Message',
    reply: 'Reply Message',
    delete: 'Delete Message',
    pin: 'Pin to Chanel',
    un_pin: 'Unpin from Chanel',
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
    desc: 'Live chat is where our customers and our team talk about lending, borrowing, and investing.',
    desc_1: 'Ask a question, share what you know, or help somebody else.',
    desc_2: 'Here are the answers to the questions we hear most.',
    sections: {
      '1_title': 'What is peer-to-peer lending?',
      '2_title': 'What makes Tarvelle different?',
      '3_title': 'Who can take part?',
      '4_title': 'How do you protect my assets?',
      '5_title': 'How do I deposit money to invest?',
      '6_title': 'Which currencies do you accept?',
      '7_title': 'Are there any fees?',
      '1_desc':
        'Peer-to-peer lending connects people who want to lend money with people who want to borrow it, without a bank in between. Lenders earn interest and borrowers get better terms.',
      '2_desc':
        'Every loan is secured by the borrower’s collateral. If a borrower doesn’t repay, we sell the collateral to pay back the lender.',
      '3_desc': 'Anyone who has verified their identity. Some products aren’t available in every country.',
      '4_desc':
        'Loans are backed by collateral worth more than the loan. You can protect your account with two-factor authentication and email confirmations.',
      '5_desc': 'Tap Deposit on your home screen and choose USD or Crypto. Then follow the steps on screen.',
      '6_desc': 'We accept US dollars, stablecoins, and the cryptocurrencies listed on your Crypto screen.',
      '7_desc':
        'Deposits and withdrawals in USD are free, although your bank might charge its own fees. You can find all other fees under Pricing & Service Times.',
    },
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
    desc: 'Now’s your chance to win membership points on the live chat quiz! Each correct answer will score you %{membership} membership points. And if you answer every question correctly, you’ll be granted a Gamer badge next to your name. But don’t wait too long, the quiz will only appear for 1 hour, and you’re never sure when it will show up again.',
    correct: "Congrats!, You're won %{value} quiz points",
    timelaps: 'TimeLaps',
    alert_turn_on: "Did you enjoy our quiz? Turn on the notification so you don't miss out next time!",
  },
  lottery: {
    title: 'Congratulations\n%{name} on winning $%{amount}!!!',
    desc: 'The grand prize of $10M is still up for grabs and the ONLY way to win BIG is to invest in Lending Lottery.\n1 ticket per $100 invested. Numbers are drawn every night at 9pm PST. Will you be the next lucky winner?\nPlay now',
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
