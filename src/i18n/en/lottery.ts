/**
 * Words the lottery from investing and picking numbers to draws, rewards and missions. Plurals
 * rely on the caller: num 1 with an empty s gives "1 Ticket", num 3 with s set to 's' gives "3
 * Tickets". Two lists are read by position, so their order matters: numbers holds six ordinals and
 * then the bonus, and weekdays starts on Monday, so a JavaScript getDay() of 3 (Wednesday) needs
 * (3 + 6) % 7 = 2. Status texts depend on their branch: created reads 'Pending' for a reward but
 * 'Matched' for an investment, so the two maps cannot be swapped.
 */
export default {
  title: 'Lending Lottery',
  lending_3:
    'From December 13th to the 26th, when you invest in Lending Lottery for the first time, you can double your rewards.',
  time_draw: 'at 9PM PST',
  referee_offer: 'Receive 25 free tickets after 1st invest',
  lending_form: {
    title: 'Set your own lending terms',
    amount: 'How much do you want to lend?',
    term: 'Length of term',
    term_option: '%{days} Days | %{percent}% APR + Lottery Ticket(s)',
    term_note:
      'Your tickets and interest start once our custodian has received your funds. If you cancel your investment, you get your principal back but lose your tickets, later winnings, and the full rate.',
    total_ticket: 'Total tickets for your investment:',
    num_ticket: '%{num} Ticket%{s}',
    btn_invest: 'Invest now',
    confirm_amount: 'Amount',
    confirm_you_get: 'You get',
    confirm_term: 'Length of term',
    confirm_note:
      'When you click Confirm, your investment will start and you can choose your lottery numbers on the next page.',
    no_answer:
      'We got no answer, so we don’t know whether your investment has started. Please look at your terms before you try again.',
    see_terms: 'See my terms',
    enough_balance: 'Please deposit sufficient funds to start investing',
    desc_time: 'The next lottery draw will start on re%{date} at 9PM PSTre',
  },
  result_before: {
    title: 'Last week’s numbers',
    btn_see_all: 'See all',
    page_title: 'Previous Weeks’ Draws',
    desc: 'See the winning numbers and rewards of our previous weekly draws.',
    btn_show_result: 'Show My Ticket',
    btn_hide_result: 'Hide result',
    matching_numbers: 'Matching numbers',
    reward_count: 'Reward count',
    no_result: 'No winners this week',
    draw_started: 'Draw started: ',
    you_have_ticket: 'You have %{ticket} ticket%{s}  ➤',
  },
  result_current: {
    title: "This Week's Draw",
    live: 'Live draw',
    win: 'One of your tickets has this number!',
    countdown: 'The %{number} will be drawn in ',
    countdown_next: 'We just drew the final number for today.',
    numbers: [
      'first number',
      'second number',
      'third number',
      'fourth number',
      'fifth number',
      'sixth number',
      'Brenmoor bonus',
    ],
    next_number: 'next number',
    won: ' won ',
  },
  ball: {
    weekdays: ['Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat', 'Sun'],
    chosen: 'chosen',
    matched: '%{number} matched',
  },
  ticket: {
    item_title: 'Ticket %{index} of %{total_tickets}',
    btn_confirm: 'Confirm your numbers',
    btn_refresh_all: 'Refresh All',
    btn_refresh: 'Refresh numbers',
    pick: {
      title: 'Congrats!\nYou’ve earned %{num_ticket} lottery ticket%{s}',
      desc: 'Pick six numbers from 1-70 and one number from 1-60 for each ticket. Once confirmed, your numbers can’t be changed.',
      desc_time: 'The next lottery draw will start on',
      manual_title: 'Pick your numbers',
      manual_desc: 'Choose six numbers from 1-70 and one number from 1-60.',
      quick_title: 'Quick pick',
      quick_desc: 'Your seven numbers will be chosen at random.',
    },
    manual: {
      title: 'Choose your numbers',
      desc: 'Choose six numbers from 1-70 and one bonus number from 1-60 for each ticket. Once confirmed, your numbers can’t be changed.',
      item_desc:
        'Your lottery numbers will appear below. To change your numbers, click the ticket refresh button and re-choose.',
      '6_numbers': 'Select your first 6 numbers.',
      '7_numbers': 'Now select your Brenmoor bonus number.',
      des_note:
        'This is the start of the next draw that your tickets are valid for. If you don’t choose your numbers by midnight (PST) on the Sunday before, our system chooses them for you.',
    },
    quick: {
      title: 'Quick pick',
      desc: 'Our system chose your numbers at random. To draw a different set, tap the ticket’s refresh button.',
      desc_2: 'Once confirmed, your numbers can’t be changed.',
      item_desc:
        'Your lottery ticket numbers are below. To generate a different set of numbers, click the ticket refresh button.',
    },
    completed: {
      title: 'Here are your tickets',
      desc: 'Your tickets are saved. You can view them from your Accounts page, and they’re valid for the length of your investment.',
      desc_2: 'Check these numbers against our weekly lottery draws.',
      item_desc: 'These numbers are valid until the end of your term and can’t be changed.',
    },
  },
  history: {
    btn_title: 'History',
    title: 'Lending Lottery History',
    filters: {
      available_ticket: 'Available tickets',
      expired_ticket: 'Expired tickets',
      reward: 'Rewards',
    },
    reward: {
      amount: 'You Win: ',
      status: {
        picked: {
          label: 'Numbers picked',
          desc: 'These are your tickets and the weekly numbers you picked. Look to the purple box above to see if we chose your number.',
        },
        closed: {
          label: 'Numbers picked',
          desc: 'These are your tickets and the weekly numbers you picked. Look to the purple box above to see if we chose your number.',
        },
        wait_approval: {
          label: 'Pending',
          desc: 'Your reward will be paid at the end of your term.',
        },
        created: {
          label: 'Pending',
          desc: 'Your reward will be paid at the end of your term.',
        },
        voided: {
          label: 'Created',
          desc: '',
        },
        cancelled: {
          label: 'Cancelled',
          desc: 'Your reward has either been canceled due to selling your investment or because you won a higher reward in the same draw.',
        },
        transferred: {
          label: 'Paid',
          desc: 'Your reward has been paid to your Tarvelle balance.',
        },
      },
    },
    detail: {
      date: 'Created Date',
      amount: 'Principal',
      term: 'Term',
      days: '%{count} days',
      you_get: 'Rate',
      total_interest: 'Total interest',
      term_end: 'Term ends',
      ticket_number: 'Total number of lottery tickets',
      btn_pick: 'Pick numbers',
      auto_reinvest: 'Auto Reinvest',
      enable_auto_reinvest_question:
        'When your term ends, you can automatically reinvest your principal at the same rate and term to earn another set of lottery tickets. Would you like to reinvest your principal automatically?',
      disable_auto_reinvest_question:
        'Are you sure you want to disable Auto Reinvest? With Auto Reinvest, you earn new lottery tickets every time your term ends, giving you more chances to win the $10 million prize (and other cash rewards, too).',
      no_answer: 'We got no answer. Your investment is shown as it stands now.',
      message_cancel:
        "Are you sure you want to cancel this investment that's giving you 2% APR? If you cancel, you'll lose all tickets, but still earn 1% APR and the prize to date.",
      btn_keep: 'Keep investment',
      btn_cancel: 'Cancel investment',
      status: {
        created: {
          label: 'Matched',
        },
        pending: {
          label: 'Pending',
        },
        closed: {
          label: 'Done',
        },
        voided: {
          label: 'Canceled',
        },
      },
    },
  },
  overview: {
    invest: 'Investment',
    title: 'Overview',
    desc: 'View your winnings, tickets, and more below.',
    total_won: 'Total investment',
    lucky_index: 'Total earning',
    avlb_ticket: 'Pending ticket',
  },
  pending: {
    title: '%{num} pending ticket%{s}',
    desc: 'Pick six numbers from 1-70 and one number from 1-60 for each ticket. Once confirmed, your numbers can’t be changed.',
    expired_date: 'Expired date: %{date}',
  },
  picking: {
    no_ticket: 'Get More Tickets',
  },
  badge_review_trustpilot: {
    title: 'Unlock your rewards',
  },
  dashboard: {
    today: 'Today',
  },
  in_week: {
    aval_ticket: {
      title: 'Your Active Tickets',
      desc: 'If you have a ticket for this week’s draw, you’ll see it below. We update this list every Monday.',
      note: 'There are two types of tickets. You earn invest tickets by investing and can use them for 4 weeks, with a draw each week. You win reward tickets as a lottery prize or in a promotion and can use them for one week.',
      terms: 'Invest Ticket',
      rewards: 'Reward Ticket',
      valid_date: 'Valid Date: %{date}',
    },
  },
  missions: {
    free_ticket: 'Free %{num_ticket} Ticket%{s}',
    send: 'Send Invitation',
    remove: 'Remove',
    num_ticket: '%{num} ticket%{s}',
    submit_done_title: "You've completed this mission",
    submit_done_desc: '%{num_tickets} was credited to your account on\n%{date}',
    upload_video: {
      title: 'Record a video to share your thoughts',
      submit_title: 'Submit the link to your review',
      submit_desc:
        'Please enter the link that contains your video testimonial. We’ll get back to you within 2 business days',
      submit_process_title: "You've submitted the video testimonials",
      submit_process_desc:
        'It may take around 2 business days to review your testimonial. Once approved, 5 tickets will credit to your account instantly',
      link: 'Enter your video’s link here',
      link_required: 'A link to your video is required.',
      link_invalid: 'Your link is invalid.',
      or_file: 'Or upload your testimonial file here',
      choose_file: 'Click to upload video here',
    },
    referral_friend: {
      title: 'Send invitations to 5 friends',
      submit_title: 'Enter your friend’s email address and phone number',
      submit_desc: 'You’ll receive 2 lottery tickets after sending invitations to 5 friends.',
      contact: 'Email/Phone number',
      contact_required: 'Require',
      contact_invalid: 'Email or Phone Number invalid',
      contact_repeated: 'Email or Phone Number has been already',
      contact_own: "You can't add yourself",
      invited: 'This user has been invited',
      registered: 'This user is registered',
    },
    send_invite: {
      title: 'Invite your friend to Lending Lottery',
      submit_title: 'Invite Your Friends',
      submit_desc:
        'When you invite your friends to invest in the Lending Lottery, both of you will earn 25 free tickets after your friend’s 1st lending lottery end.',
      title_num_refer: 'You invited %{number} friends successfully',
      email: 'Email',
      joined_date: 'Joined Date',
      earned: 'Earned: %{tickets}',
    },
  },
  grand_prize: {
    title: 'The Grand Prize',
    see_all: 'See all prizes',
    number_matched_title: 'Matching Numbers',
    bonus: 'bonus',
    odds: '1 chance in %{odds}',
    free_ticket: '%{num} Free Lottery Ticket',
  },
};
