import { gamepad } from '../../../assets/images/art/life';
import { crown, gem, medal, ticket, trophy } from '../../../assets/images/art/prizes';
import { bulb, megaphone, question, shield, star } from '../../../assets/images/art/signs';
import { thing } from '../../../assets/images/ink';

/** Beside the name of whoever has written. */
export const tags = {
  admin: thing(shield('@blue', 'check'), 16),
  gold: thing(crown, 16),
  platinum: thing(star('@platinum'), 16),
  diamond: thing(gem(), 16),
  gamer: thing(gamepad, 16),
  ambassador: thing(megaphone, 16),
};

export const cardSigns = {
  lottery: thing(ticket, 40),
  quiz: thing(question, 40),
  promotion: thing(gem('@gold', '#B85F05'), 40),
  tips: thing(bulb, 32),
  trophy: thing(trophy, 64),
};

/** For the first three places. */
export const medals = [
  thing(medal('1'), 22),
  thing(medal('2', '@platinum', '#74859F'), 22),
  thing(medal('3', '@coral', '#B8380F'), 22),
];
