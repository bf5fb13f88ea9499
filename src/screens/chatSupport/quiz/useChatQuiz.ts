import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { type ChatQuiz, ChatServices, SettingServices } from '../../../api';
import { askYes } from '../../../components';
import type { QuizQuestion } from '../../../components/fields/quizAnswers';
import { useTimer } from '../../../components/pages/hooks';
import { t } from '../../../i18n';
import { oneAtATime } from '../live/oneAtATime';

/** The running quiz, as its question is drawn. */
export type QuizRecord = QuizQuestion & Omit<ChatQuiz, 'answers'>;

const recordOf = ({ answers, ...quiz }: ChatQuiz): QuizRecord => ({
  ...quiz,
  Question: t('chat_support.quiz.desc', { membership: quiz.membership_point ?? 0 }),
  Answers: Object.fromEntries(answers.map(({ id, content }) => [String(id), content])),
});

/** The sheet has gone by then. */
const afterSheet = 800;

/** The quiz that runs in the chat. `opensAtOnce`: a notification has led here. */
export function useChatQuiz(opensAtOnce: boolean) {
  const [quiz, setQuiz] = useState<QuizRecord>();
  const [showQuiz, setShowQuiz] = useState(false);
  const isOver = useRef(false);
  /** Somebody has asked to see it, and no answer has come since. */
  const isAwaited = useRef(false);
  const timer = useTimer();

  const [ask] = useState(() =>
    // When it fails, what was known stays.
    oneAtATime(async () => {
      const wasAwaited = isAwaited.current;
      const found = await ChatServices.getQuiz();
      if (isOver.current) return;
      const record = found && recordOf(found);
      // Whoever is choosing an answer keeps it.
      setQuiz((known) => (JSON.stringify(known) === JSON.stringify(record) ? known : record));
      if (found && isAwaited.current) setShowQuiz(true);
      // One that was announced meanwhile is still to come.
      if (found || wasAwaited) isAwaited.current = false;
    }),
  );
  const load = (isShown = false) => {
    isAwaited.current ||= isShown;
    return ask();
  };
  const begin = useEffectEvent(() => {
    void load(opensAtOnce);
    if (opensAtOnce) void ChatServices.trackQuizNotification();
  });
  useEffect(() => {
    isOver.current = false;
    begin();
    return () => {
      isOver.current = true;
    };
  }, []);

  /** Who has played and would miss the next one is asked whether they want to hear of it. */
  const offerNotifications = async () => {
    const settings = await SettingServices.getNotificationSettings().catch(() => []);
    const setting = settings.find(({ Name }) => Name === 'Quiz');
    if (!setting || setting.IsOn || isOver.current) return;
    timer.start(async () => {
      const question = {
        des: 'chat_support.quiz.alert_turn_on',
        yes: 'chat_support.quiz.turn_on',
        no: 'common.button.cancel',
      };
      if (await askYes(question)) void SettingServices.turnOnNotification(setting.Type);
    }, afterSheet);
  };

  return { quiz, showQuiz, setShowQuiz, load, getQuiz: () => load(), offerNotifications };
}
