export default {
  title: 'Achievement History',
  badge_achieved: 'Badges achieved',
  total_cash_earned: 'Total cash earned',
  total_point_earned: 'Total points earned',
  badge_record: 'Badges Record',
};
