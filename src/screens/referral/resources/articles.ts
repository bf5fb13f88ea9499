export interface Article {
  /** Its address below that of all articles; its picture stands beside it. */
  slug: string;
  /** Shown as written. */
  desc: string;
}

/** What customers can read, and show to others, before they recommend us. Samples: check them before a release. */
export const articles: Record<'referral' | 'affiliate', Article[]> = {
  referral: [
    {
      slug: 'membership-rewards',
      desc: 'Get $150 and higher referral bonuses with Membership Rewards',
    },
    { slug: 'explain-p2p-investing', desc: 'How do you explain P2P investing to friends and family?' },
    { slug: 'tell-your-friends', desc: 'Tell your friends about us and earn 10% and more on their interest' },
  ],
  affiliate: [
    { slug: 'affiliate-programme', desc: 'How our affiliate programme works, from the first link to the first reward' },
    { slug: 'write-a-review', desc: 'How to write a review that your readers trust' },
    { slug: 'milestones', desc: 'Ten referees in thirty days: a plan for your first milestone' },
  ],
};
