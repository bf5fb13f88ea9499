/** The story of the company. Lines that stand in parts have words of another face or colour inside. */
export default {
  block_1: {
    since: 'The beginning',
    title: 'Welcome to Tarvelle',
    des: 'We started with a simple idea: your money should work as hard as you do, and you should decide how. Here’s how that idea grew.',
  },
  block_2: {
    since: 'Our first project',
    title: 'Learning to move money',
    des: 'Before lending, we built a way to send and exchange money directly between people. It taught us what customers need most: clear prices, quick answers, and someone to ask.',
  },
  block_3: {
    since: 'A new direction',
    title: 'Loans that are backed by something',
    des: 'Many people had savings that earned next to nothing, and others owned coins they didn’t want to sell. We brought them together: one lends, and the other borrows against collateral.',
    item_1: {
      title_bold: 'You’re',
      title: ' in control',
      des: 'Choose how much you lend or borrow, at what rate, and for how long.',
    },
    item_2: {
      title_bold: 'Collateral',
      title: ' comes first',
      des: 'Every loan between our customers is secured by collateral that the borrower puts up.',
    },
  },
  block_4: {
    item_1: { since: 'The launch', title: 'Our lending platform opens' },
    item_2: {
      since: 'Soon after',
      title_1: 'The first ',
      title_2: '$1 million',
      title_3: ' in loans',
      des: 'matched between lenders and borrowers',
    },
  },
  block_5: {
    since: 'Today',
    title: 'One app for all of your money',
    des: 'You can now save, lend, borrow, trade, and pay with Tarvelle. Behind the app is a team that builds it, uses it, and answers your questions.',
  },
  block_6: {
    des: 'We want everyone to have access to fair interest rates, wherever they live and whatever they earn.',
    title_bold: 'What we aim for',
    title: 'Finance that’s simple, open, and fair.',
  },
  block_7: {
    des_1: 'Our promise to you',
    des_2_1: 'We’re here to ',
    des_2_2: 'help you',
    des_2_3: ', not to sell to you.',
    des_3: 'If something goes wrong, we tell you what happened and what we’re doing about it.',
    des_4_1: 'And we listen: ',
    des_4_2: 'our best ideas come from you.',
  },
  block_8: { title: 'Thanks for being part of our story.' },
};
