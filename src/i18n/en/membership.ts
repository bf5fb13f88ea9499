/**
 * Supplies the English texts for the membership screens, which rest.ts exposes under membership.
 * Placeholders such as %{amount} must be passed under these exact names, and the dollar sign is
 * already in the text: amount 500 and days 180 give "Invested $500 in 180 days". The four tier
 * blocks share one shape, so a caller can pick a block by tier and walk its options, though the
 * values those lines need differ by tier. The cast on the empty member list keeps it typed as
 * strings under strict checking. The 180 days and 100,000 points are fixed wording and must be
 * edited here if the rules change.
 */
export default {
  title: 'Membership',
  history: 'History',
  label_points: 'point%{s}',
  membership_points: 'Your Membership Points',
  expired: '%{point} points will expire on %{date}',
  need_get_lv: 'You need %{point} points to get %{level}',
  get_invest: 'Invested $%{amount} in %{days} days',
  get_borrow: 'Borrowed $%{amount} in %{days} days',
  tier_progress: "Don't lose your benefits: ",
  tier_progress_detail: 'Earn %{amount} points by %{date} to maintain %{level} membership',
  tier_progress_member_detail:
    'For every dollar you invest or borrow, you earn 1 membership point. Each point expires after 180 days.',
  tier_progress_member_diamond_fake:
    'Your free Diamond upgrade ends on %{end_date}. Refer %{number_upgrades_left} more people to extend your membership to %{extend_end_date}.',
  tier_progress_member_diamond_fake_out:
    'Your sixth and final 30-day Diamond upgrade ends on %{start_date_promotion}. To get full Diamond membership and benefits, please continue using the platform until you earn 100,000 points in 180 days.',
  your_membership_activity: 'Your membership activity: ',
  remaining: '%{type} $%{amount} in %{date} days',
  ways: {
    invest: 'Invest',
    or: 'or',
    borrow: 'Borrow',
  },
  get_level_date: 'From %{date}',
  how_membership_work: 'How membership works',
  how_it_work: 'How it works',
  how_it_work_detail:
    'For every dollar you invest or borrow, you earn 1 membership point. Each point lasts 180 days, and you keep your benefits until your points expire. Invest or borrow again to top up your points.',
  every_dollar: 'Every Dollar',
  invest_borrow: 'You invest or borrow',
  membership_point: 'Membership Point',
  your_earn: 'You earn membership point.',
  points: '%{value} points',
  unit: ' Points ',
  member: {
    title_short: 'Member',
    title: 'New Member',
    options: [] as string[],
  },
  gold: {
    title_short: 'Gold',
    title: 'Gold Member',
    options: [
      '$%{reward_us_fiat} for every friend you refer',
      '%{reward_percent}% of your friends’ instant-access interest',
      'One extra ACH transfer at a time',
    ],
  },
  platinum: {
    title_short: 'Platinum',
    title: 'Platinum Member',
    options: [
      'A one-off reward of $%{reward_fiat}',
      '$%{reward_us_fiat} for every friend you refer',
      '%{reward_percent}% of your friends’ instant-access interest',
    ],
  },
  diamond: {
    title_short: 'Diamond',
    title: 'Diamond Member',
    options: [
      'A one-off reward of $%{reward_fiat}',
      '%{reward_star} STAR to lower the rate of a loan',
      '$%{reward_us_fiat} for every friend you refer',
      '%{reward_percent}% of your friends’ instant-access interest',
      'First choice on all secondary market orders',
    ],
  },
  record: {
    title: 'Membership Record >>',
  },
};
