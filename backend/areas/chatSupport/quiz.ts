/*
 * Runs a quiz for the whole chat, one at a time. `startQuiz` opens it and tells people, the
 * endpoints hand out the question and take one answer each, and `endQuiz` posts the result as a
 * card in the group. The state is kept in the world. No timer ends a quiz: `running` notices that
 * its time is up when somebody next asks, so the endpoints go through it instead of reading the
 * state themselves.
 */
import { type Area, Raw, refuseLower } from '../../api.ts';
import { systemTopic } from '../../broker.ts';
import { hour, iso } from '../../time.ts';
import type { World } from '../../world.ts';
import { tell } from '../inbox.ts';
import { webPage } from '../mail.ts';
import { addPoints } from '../membership/book.ts';
import { wantsToHear } from '../notificationSettings.ts';
import { groupID, permissionOf } from './book.ts';
import { postCard } from './cards.ts';
import { nameOf } from './names.ts';

/** Of the notification settings. */
const quizKind = 6;
const points = 100;

/**
 * `correct` counts from 1, like the IDs that are sent out. $1,000 at 6% brings $60 a year and $30
 * in six months, which is answer 2.
 */
const questions = [
  { content: 'What secures a loan on Tarvelle?', answers: ['A promise', 'Collateral', 'A lottery ticket'], correct: 2 },
  {
    content: 'You lend $1,000 at 6% a year. What have you earned after six months?',
    answers: ['$6', '$30', '$60', '$300'],
    correct: 2,
  },
  {
    content: 'What may you tell somebody who says that they are from support?',
    answers: ['Your password', 'The code from your phone', 'Your question', 'Your recovery key'],
    correct: 3,
  },
];

interface Quiz {
  id: number;
  question: (typeof questions)[number];
  ends: number;
  /** In the order in which they came. */
  picks: Map<number, number>;
}
/**
 * `count` goes on growing when a quiz ends; it gives both the next ID and the next question.
 */
const quizzes = (world: World) => world.keep<{ count: number; running?: Quiz }>('chat quiz', () => ({ count: 0 }));

/** Begins a quiz for everybody, in place of one that still runs. */
export function startQuiz(world: World): Quiz {
  // First, so that the earlier quiz still gets its result card before it is replaced.
  endQuiz(world);
  const book = quizzes(world);
  // Uses the count before it goes up: the first quiz has ID 1 and question 0, and the fourth, with
  // three questions, starts over at question 0.
  const question = questions[book.count % questions.length] as Quiz['question'];
  book.count += 1;
  const quiz: Quiz = { id: book.count, question, ends: world.clock.now() + hour, picks: new Map() };
  book.running = quiz;
  // Sent once the quiz is in place, so whoever asks on hearing of it finds it. Nothing waits for
  // the broker, and a failure there doesn't stop the quiz.
  void world.broker.publish(systemTopic, { type: 'quiz' }).catch(() => undefined);
  const link = `tarvelle://chat-support?topic_id=${groupID}&type=quiz` as const;
  for (const { ID } of world.customers) {
    if (wantsToHear(world, ID, quizKind))
      tell(world, ID, { about: 'chat', title: 'Tarvelle Quiz', text: question.content, link });
  }
  return quiz;
}

/** Ends the quiz that runs, and tells the group how it went. */
function endQuiz(world: World) {
  const book = quizzes(world);
  const { running: quiz } = book;
  if (!quiz) return;
  // Cleared before the card is posted, so that another call finds nothing to end and the result
  // appears once.
  book.running = undefined;
  const { question, picks, ends } = quiz;
  const share = (answer: number) => {
    const count = [...picks.values()].filter((pick) => pick === answer).length;
    // A percentage with one decimal: 1 of 3 gives 33.3. With no answers at all it is 0, as
    // dividing would give no number. Rounded shares need not add up to 100.
    return picks.size ? Math.round((count / picks.size) * 1000) / 10 : 0;
  };
  // The map keeps the order of arrival, so the five names on the card are the first who were
  // right.
  const right = [...picks].filter(([, pick]) => pick === question.correct);
  postCard(world, 'quizResult', {
    content: question.content,
    to_date: iso(Math.min(ends, world.clock.now())),
    answers: question.answers.map((content, at) => ({
      id: at + 1,
      content,
      correct: at + 1 === question.correct,
      percentage: share(at + 1),
    })),
    top_users: right.slice(0, 5).map(([ID]) => nameOf(world, world.customer(ID))),
    membership_point: points,
  });
}

function running(world: World): Quiz | undefined {
  const { running: quiz } = quizzes(world);
  // A quiz is over at the very moment of `ends`. The state is read again below because `endQuiz`
  // clears it.
  if (quiz && quiz.ends <= world.clock.now()) endQuiz(world);
  return quizzes(world).running;
}

/** One question for everybody in the chat, and one answer each. */
export const quiz: Area = (api, world) => {
  const path = 'saving-api/content/live-chat-quiz/';
  api.get(path, ({ customer }) => {
    const quiz = running(world);
    // No quiz and one already answered look the same to the caller. The question goes out below
    // without its solution.
    if (!quiz || quiz.picks.has(customer.ID)) return new Raw({});
    return new Raw({
      id: quiz.id,
      content: quiz.question.content,
      answers: quiz.question.answers.map((content, at) => ({ id: at + 1, content })),
      to_date: iso(quiz.ends),
      membership_point: points,
    });
  });

  api.post(`${path}:id/`, ({ customer, params, body }) => {
    const quiz = running(world);
    const answer = Number(body.answer);
    // Null becomes 0 and looks at place -1, where there is nothing; a fraction or a word finds
    // nothing either. The text "2" is fine.
    const isAnswer = quiz?.question.answers[answer - 1] !== undefined;
    // Checked before anything is recorded, so a refused attempt doesn't use up the customer's
    // answer. Staff can't take part.
    if (!quiz || String(quiz.id) !== params.id || !isAnswer || quiz.picks.has(customer.ID) || permissionOf(customer)) {
      throw refuseLower('invalid_answer', 'Invalid answer');
    }
    quiz.picks.set(customer.ID, answer);
    const isRight = answer === quiz.question.correct;
    if (isRight) {
      addPoints(world, customer, points, 'saving_userquizanswer');
      // Copies what else stands in `ExtraInfo`, so that only the badges change.
      customer.profile.ExtraInfo = { ...(customer.profile.ExtraInfo as object), Badges: '2' };
    }
    // The solution is given away only here, after the answer has been recorded for good.
    const result = { result: Number(isRight), correct_answer_id: quiz.question.correct };
    return new Raw({ ...result, membership_point: isRight ? points : 0 });
  });

  const opened = world.keep('quiz notifications opened', () => new Map<number, number>());
  api.post('saving-api/content/frequently-notification-tracking/', ({ customer }) => {
    opened.set(customer.ID, (opened.get(customer.ID) ?? 0) + 1);
    return true;
  });

  // Where the developer begins one.
  api.open.get('outside/quiz', ({ query }) => {
    if (query.turn === 'on') startQuiz(world);
    if (query.turn === 'off') endQuiz(world);
    // Read after the switch, so the page shows the new state and its button offers the opposite.
    const quiz = running(world);
    const [turn, word] = quiz ? ['off', 'End it'] : ['on', 'Start one'];
    return webPage(
      'Quiz in the chat',
      `<p>${quiz ? `${quiz.question.content} ${quiz.picks.size} answered.` : 'None is running.'}</p>
<form><input type="hidden" name="turn" value="${turn}"><button>${word}</button></form>`,
    );
  });
};
