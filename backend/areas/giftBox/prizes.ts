/** The kinds of prizes, by the application's names. */
export const kinds = { CASH: 1, CASH_2: 2, POINT_X2: 3, POINT: 4, TICKET: 5, FOOD: 6, LOTTERY: 7, CASH_3: 12 } as const;
type Kind = keyof typeof kinds;

export interface Prize {
  id: number;
  kind: Kind;
  /** Dollars, points, spins or tickets. */
  reward: number;
  /** Stands on the wheel where the reward is none. */
  description: string;
  icon: 'cash' | 'point' | 'point_x2' | 'ticket';
  /** How often it comes, beside the others. */
  weight: number;
}

const prize = (
  id: number,
  kind: Kind,
  reward: number,
  icon: Prize['icon'],
  weight: number,
  description = '',
): Prize => ({
  id,
  kind,
  reward,
  description,
  icon,
  weight,
});

/** What stands on the wheel. */
export const prizes: Prize[] = [
  prize(101, 'CASH', 0.5, 'cash', 30),
  prize(102, 'POINT', 50, 'point', 40),
  prize(103, 'TICKET', 1, 'ticket', 25),
  prize(104, 'LOTTERY', 2, 'ticket', 20),
  prize(105, 'CASH_2', 5, 'cash', 6),
  prize(106, 'POINT_X2', 0, 'point_x2', 10, 'x2 points'),
  prize(107, 'POINT', 500, 'point', 8),
  prize(108, 'CASH_3', 1000, 'cash', 0.1),
];

/** What earns spins, and how many. */
export const rules = {
  send_birthday_wishes: {
    name: 'Send a birthday wish',
    text: 'It’s our birthday! Send us a wish every day.',
    spins: 1,
  },
  share_public_social_media: {
    name: 'Share the Prize Wheel',
    text: 'Tell your friends about the Prize Wheel.',
    spins: 1,
  },
  deposit_fiat: { name: 'Deposit US dollars', text: 'You get a spin for every $1,000, rounded up.', spins: 1 },
  refer_1_friend: { name: 'Refer a friend', text: 'You get your spin once your friend is verified.', spins: 1 },
  exchange_membership_point: { name: 'Buy spins', text: 'Exchange your membership points for spins.', spins: 0 },
  review_app: { name: 'Review our app', text: 'Send us an image of your review in the app store.', spins: 3 },
  lottery_created: { name: 'Join the Lending Lottery', text: 'Lend in the lottery to get a spin.', spins: 1 },
} as const;
export type RuleType = keyof typeof rules;

/** Points for a spin. */
export const pointsPerSpin = 100;
