/** The questions of the mini course. The platform writes them in parts, each with its own numbers. */
export const parts = [
  {
    Questions: {
      '1': {
        Question: 'You lend $1,000 at 6% a year. What have you earned after six months?',
        Answers: { a: '$6', b: '$30', c: '$60' },
      },
      '2': {
        Question: 'What secures a loan on Tarvelle?',
        Answers: { a: 'The borrower’s coins', b: 'The borrower’s word', c: 'A lottery ticket' },
      },
    },
  },
  {
    Questions: {
      '3': {
        Question: 'What may you tell somebody who says that they are from support?',
        Answers: { a: 'Your password', b: 'The code on your phone', c: 'Your question' },
      },
      '4': {
        Question: 'You need your money before a term ends. What can you do?',
        Answers: {
          a: 'Nothing',
          b: 'Offer the investment on the secondary market',
          c: 'Ask the borrower to pay at once',
        },
      },
      '5': {
        Question: 'Why does an authenticator make your account safer?',
        Answers: {
          a: 'A stolen password alone is no longer enough',
          b: 'You no longer need a password',
          c: 'It hides your balance',
        },
      },
    },
  },
];

/** What is right, in the order of the questions, and why. */
export const solutions: { Answer: string; Info: string }[] = [
  { Answer: 'b', Info: '6% of $1,000 is $60 a year, and half of that in six months.' },
  {
    Answer: 'a',
    Info: 'Borrowers leave coins that are worth more than the loan. They get them back when they have paid.',
  },
  { Answer: 'c', Info: 'Nobody at Tarvelle ever asks for your password or for a code.' },
  { Answer: 'b', Info: 'Other customers can buy it from you before its term ends.' },
  { Answer: 'a', Info: 'Whoever has your password would need your phone, too.' },
];
