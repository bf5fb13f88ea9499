/** A task that brings free tickets. */
export interface LotteryMission {
  type: 'INVITE_FRIEND' | 'REFERRAL_FRIEND' | 'UPLOAD_VIDEO';
  tickets: number;
  /** A text key. */
  title: string;
}

export const missions: LotteryMission[] = [
  { type: 'INVITE_FRIEND', tickets: 25, title: 'lottery.missions.send_invite.title' },
  { type: 'REFERRAL_FRIEND', tickets: 2, title: 'lottery.missions.referral_friend.title' },
  { type: 'UPLOAD_VIDEO', tickets: 5, title: 'lottery.missions.upload_video.title' },
];

/** The values of "Free 25 Tickets". */
export const ticketValues = ({ tickets }: Pick<LotteryMission, 'tickets'>) => ({
  num_ticket: tickets,
  s: tickets > 1 ? 's' : '',
});
