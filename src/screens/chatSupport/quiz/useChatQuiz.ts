import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { type ChatQuiz, ChatServices, fetchTool, reload, SettingServices } from '../../../api';
import { askYes } from '../../../components';
import type { QuizQuestion } from '../../../components/fields/quizAnswers';
import { useTimer } from '../../../components/pages/hooks';
import { t } from '../../../i18n';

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
  const latest = useRef(0);
  /** Somebody has asked to see it, and no answer has come since. */
  const isAwaited = useRef(false);
  const timer = useTimer();

  const load = async (isShown = false) => {
    latest.current += 1;
    const mine = latest.current;
    isAwaited.current ||= isShown;
    try {
      const found = await ChatServices.getQuiz();
      if (mine !== latest.current) return;
      setQuiz(found && recordOf(found));
      if (found && isAwaited.current) setShowQuiz(true);
      isAwaited.current = false;
    } catch {
      // What was known stays.
    }
  };
  const begin = useEffectEvent(() => {
    void load(opensAtOnce);
    if (opensAtOnce) void ChatServices.trackQuizNotification();
  });
  useEffect(() => {
    begin();
    return () => {
      latest.current = -1;
    };
  }, []);

  /** Who has played and would miss the next one is asked whether they want to hear of it. */
  const offerNotifications = async () => {
    const settings = await SettingServices.getNotificationSettings().catch(() => []);
    const setting = settings.find(({ Name }) => Name === 'Quiz');
    if (!setting || setting.IsOn || latest.current < 0) return;
    timer.start(async () => {
      const question = { des: 'chat_support.quiz.alert_turn_on', yes: 'Turn on', no: 'common.button.cancel' };
      if (!(await askYes(question))) return;
      const { url = '', data } = SettingServices.changeNotification(setting.Type, true);
      await fetchTool.post(url, data).catch(() => undefined);
      void reload(url);
    }, afterSheet);
  };

  return { quiz, showQuiz, setShowQuiz, load, getQuiz: () => load(), offerNotifications };
}
