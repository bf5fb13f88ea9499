/*
 * Holds the quotes for the testimonials, grouped by who speaks. The names of the groups serve as
 * tabs and as parts of text keys, so renaming one touches the translations too.
 */
import { MembershipLevel } from '../../../tables';

export interface TestimonialEntry {
  /**
   * Also the React key of the card, so it has to be unique within its group.
   */
  author: string;
  /**
   * Shown as it stands, without translation.
   */
  desc: string;
  /**
   * Decides on the badge and on the title that is read out for it.
   */
  level: MembershipLevel;
}

/** Samples: real customers and their words take their place before a release. */
export const testimonials: Record<'referrers' | 'referees', TestimonialEntry[]> = {
  referrers: [
    {
      author: 'Marisol Vega',
      desc: 'I sent my link to my climbing group. Two of them joined the same evening, and the bonus was there before the weekend.',
      level: MembershipLevel.DIAMOND,
    },
    {
      author: 'Dmitri Halloran',
      desc: 'I can see how far each friend has come, so I know whom to help with their documents.',
      level: MembershipLevel.DIAMOND,
    },
    {
      author: 'Aiko Brandvold',
      desc: 'A share of my sister’s interest arrives every month, and it costs her nothing.',
      level: MembershipLevel.DIAMOND,
    },
  ],
  referees: [
    {
      author: 'Tomas Okafor',
      desc: 'My first loan cost no interest. I paid it back after four weeks and stayed.',
      level: MembershipLevel.PLATINUM,
    },
    {
      author: 'Lena Fairbanks',
      desc: 'A friend explained it to me in two minutes. The trial bonus let me look around before I moved any money.',
      level: MembershipLevel.MEMBER,
    },
    {
      author: 'Callum Reyes',
      desc: 'I wanted to try it with ten dollars first. That was fine with everybody.',
      level: MembershipLevel.MEMBER,
    },
  ],
};
