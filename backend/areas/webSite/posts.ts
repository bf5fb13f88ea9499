/** People who write, and the column in which they do. */
export const authors = [
  { name: 'Mara Ellison', description: 'Savings' },
  { name: 'Theo Brandt', description: 'Crypto' },
  { name: 'Imani Cole', description: 'Security' },
  { name: 'Luis Ferrer', description: 'Company news' },
];

/**
 * A post has neither a date nor an ID. Its place in posts is all that tells how new it is, so a
 * new one goes to the top of the list. The author is an index that starts at 0: with the four
 * authors above, 0 to 3 are valid, and the type doesn't stop a 4, which would find nobody. Add an
 * author at the end of that list. One put in front would shift the others, and the posts with
 * author 0 would pass to the newcomer.
 */
export interface Post {
  /**
   * No two posts in the list share a title, but the type doesn't demand it, so a new title has to
   * be compared by hand.
   */
  title: string;
  /** By its place among the authors. */
  author: number;
  /**
   * One string for each paragraph, in reading order. The tuple asks for at least one, so a post
   * with an empty list doesn't compile, and the first paragraph can be read without a check for
   * undefined. The newest post has three paragraphs and the others have two, so code that reads
   * them has to cope with different lengths. The strings hold plain characters, with typographic
   * quotes and dashes written directly and no HTML among them.
   */
  text: [first: string, ...more: string[]];
}

/** What stands in the blog, the newest first. */
export const posts: Post[] = [
  {
    title: 'Three habits that make saving easy',
    author: 0,
    text: [
      'People who save well aren’t stricter than others. They decide once, and then let the decision work for them.',
      'Pay yourself first: move a fixed amount on the day your salary arrives, before you can miss it. Keep what you save in another place than what you spend. And look at your balance once a week, not once an hour.',
      'None of this needs a large income. Somebody who puts $25 aside every week has $1,300 after a year, and interest on top.',
    ],
  },
  {
    title: 'Why we ask for a second code – and why you should want us to',
    author: 2,
    text: [
      'A password can be guessed, reused or read over your shoulder. A code that changes every thirty seconds can’t.',
      'With Google Authentication, a thief who has your password still stands in front of a closed door. Turn it on under Security, and write the key on paper: it opens your account when your phone is gone.',
    ],
  },
  {
    title: 'What moves the price of a coin?',
    author: 1,
    text: [
      'Supply is written into the code of most coins, so nearly everything depends on how many people want them today.',
      'That’s why news, interest rates and plain moods move prices so quickly. If you borrow against your coins, leave some room: a loan of half their value survives a fall that one of 70% doesn’t.',
    ],
  },
  {
    title: 'A new home for your account settings',
    author: 3,
    text: [
      'Your name, your picture, your password and the place of your balance now stand on one page.',
      'Open your account and tap your greeting at the top. Every switch there shows what is really stored with us, also when your connection breaks in the middle.',
    ],
  },
  {
    title: 'Fixed term or instant access?',
    author: 0,
    text: [
      'Money you may need tomorrow belongs where you can reach it. Money you won’t touch until summer can earn more.',
      'Start with three months of expenses on your balance. Spread what is left over several terms: then a part of it comes back every few weeks, and you choose anew.',
    ],
  },
  {
    title: 'How to spot an e-mail that isn’t from us',
    author: 2,
    text: [
      'It’s in a hurry, it threatens to close your account, and it wants you to sign in behind a link.',
      'We never ask for your password, nor for a code. If you’re in doubt, close the e-mail and open the application yourself: whatever we have to tell you is in your inbox there.',
    ],
  },
  {
    title: 'Collateral, explained with a bicycle',
    author: 1,
    text: [
      'Your neighbor lends you $100 and keeps your bicycle in her garage until you pay. That’s all there is to collateral.',
      'With us the bicycle is a coin, and the garage is our custody. You get your coins back when you repay, and the lender sleeps well in between.',
    ],
  },
  {
    title: 'Behind the scenes: a day with our support team',
    author: 3,
    text: [
      'The first question of the day arrives at 6:12, and it’s about a transfer that somebody made at midnight.',
      'Most people want to know where their money is. So we taught the application to say it: every movement now tells what it waits for, and for how long.',
    ],
  },
  {
    title: 'Compound interest for impatient people',
    author: 0,
    text: [
      'Interest earns interest. For a long time you hardly notice, and then you can’t overlook it.',
      'At 4% a year, $10,000 become more than $12,100 in five years and more than $14,800 in ten, without another cent from you. The best time to begin was ten years ago. The second best is today.',
    ],
  },
  {
    title: 'What happens when you turn on e-mail confirmations',
    author: 2,
    text: [
      'From then on, no withdrawal leaves before you open a link that only you get.',
      'It takes you ten seconds and costs a thief everything. If you turn it off again, we hold withdrawals for a day, in case it wasn’t you.',
    ],
  },
  {
    title: 'Stablecoins aren’t all the same',
    author: 1,
    text: [
      'A coin that is worth a dollar is only as good as the dollar behind it.',
      'Ask who keeps the reserves, who checks them, and how quickly you get dollars back. We list a stablecoin only when all three have an answer.',
    ],
  },
  {
    title: 'Your first $1,000: a plan',
    author: 0,
    text: [
      'The first thousand is the hardest. It’s also the one that changes most: a broken washing machine is no crisis any more.',
      'Give it a name, give it a date, and divide. $1,000 until Christmas is $84 a month from January, or less than three dollars a day.',
    ],
  },
  {
    title: 'We’re answering at night now',
    author: 3,
    text: [
      'Money questions don’t keep office hours. From this month, neither do we.',
      'You reach us by phone from Monday to Thursday until 3 in the morning, Pacific time, and by chat on the weekend too.',
    ],
  },
  {
    title: 'Wallet addresses: check the ends, then check again',
    author: 2,
    text: [
      'Coins that go to a wrong address are gone. Nobody can call them back, and neither can we.',
      'Save the addresses you use under Security, with a name. And compare the first and the last six characters before you confirm.',
    ],
  },
  {
    title: 'What is a loan originator?',
    author: 0,
    text: [
      'Our partners lend to people and companies in their own countries. You can lend through them, loan by loan.',
      'Each loan shows who made it, how it is rated, and whether the partner buys it back when a borrower is late. Begin small, and spread widely.',
    ],
  },
  {
    title: 'Borrow without selling',
    author: 1,
    text: [
      'Selling a coin can cost you taxes, and its future. Borrowing against it costs interest, and nothing else.',
      'Choose the term that fits your plan, and keep an eye on the value of your collateral. We write to you long before anything would be sold.',
    ],
  },
  {
    title: 'How we choose our partners',
    author: 3,
    text: [
      'Of thirty companies that wanted to work with us last year, we took four.',
      'We read their books, talk to their customers, and ask what happened in their worst year. Who hasn’t had one yet has to wait.',
    ],
  },
  {
    title: 'An emergency fund that doesn’t sleep',
    author: 0,
    text: [
      'Money for bad days has to be there at once. That doesn’t mean that it can’t earn anything until then.',
      'On your balance it earns interest every second, and you can withdraw it whenever the roof leaks.',
    ],
  },
  {
    title: 'Lost your phone? Do these four things',
    author: 2,
    text: [
      'Stay calm, and take the nearest computer.',
      'Sign in and look at your login activity. Change your password: that signs the lost phone out. Write to us if you can’t pass the second factor. Then call your carrier.',
    ],
  },
  {
    title: 'Swapping coins: what you see is what you get',
    author: 1,
    text: [
      'A swap shows you its price before you confirm, and holds it while you think.',
      'When the time is up, you see the new price and decide anew. Nothing is bought behind your back.',
    ],
  },
  {
    title: 'A budget for people who hate budgets',
    author: 0,
    text: [
      'Forget the twenty categories. You need three: what has to be paid, what makes you happy, and what is for later.',
      'Half, a third, and the rest. If the first one is larger than half, that’s where to look.',
    ],
  },
  {
    title: 'What we learned from 1,000 of your letters',
    author: 3,
    text: [
      'You wrote, and we counted. A third of you wanted to know the same thing: when does my money arrive?',
      'Now every deposit says so, on the day that you make it. Keep writing.',
    ],
  },
  {
    title: 'Good passwords are boring',
    author: 2,
    text: [
      'Four ordinary words that have nothing to do with each other beat one clever word with a dollar sign in it.',
      'Use another one for each account, and let a password manager remember them. The only one that you have to know by heart is the manager’s.',
    ],
  },
  {
    title: 'Bull, bear, and you',
    author: 1,
    text: [
      'When prices rise, everybody is a genius. When they fall, everybody knew it.',
      'Decide on a quiet day what you’ll do on a loud one, and write it down. Then do that.',
    ],
  },
  {
    title: 'Saving together',
    author: 0,
    text: [
      'Two people who save for the same thing reach it sooner than either of them alone, and not only because there are two.',
      'Agree on the amount, on the date, and on who may open the jar. Then tell each other how it’s going.',
    ],
  },
  {
    title: 'Our application has a new look',
    author: 3,
    text: [
      'Fewer lines, larger numbers, and one place for each thing. That was the plan.',
      'We tried it with forty of you, threw half of it away, and built it again. Tell us what we missed.',
    ],
  },
  {
    title: 'Welcome to our blog',
    author: 3,
    text: [
      'Here we write about money: how to keep it, how to grow it, and how to keep others from taking it.',
      'No advice that we wouldn’t follow ourselves, and no word that needs a dictionary. Stay a while.',
    ],
  },
];
