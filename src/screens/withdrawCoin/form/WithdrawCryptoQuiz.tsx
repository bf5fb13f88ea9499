import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { WithdrawCoinServices, type WithdrawQuizQuestion } from '../../../api';
import { QuizModal } from '../../../components';
import type { QuizModalHandle } from '../../../components/sheets/quizModal';
import { fillQuiz, type quizNetwork } from './quiz';

export interface WithdrawQuizHandle {
  /** Rejects when the questions can't be had: nobody gets past them by a bad connection. */
  open(): Promise<void>;
}

interface WithdrawCryptoQuizProps {
  network: ReturnType<typeof quizNetwork>;
  quizModalRef: Ref<WithdrawQuizHandle>;
  /** Everything was answered right. */
  onSubmit: () => void;
  /** The screen's loader: on from the right answers until `onSubmit` ends it. */
  setLoading: (loading: boolean) => void;
}

/** What everybody has to know about a network before coins leave over it. */
export function WithdrawCryptoQuiz({ network, quizModalRef, onSubmit, setLoading }: WithdrawCryptoQuizProps) {
  const sheet = useRef<QuizModalHandle>(null);
  const [questions, setQuestions] = useState<WithdrawQuizQuestion[]>();
  useEffect(() => {
    // What fails now is asked for again before it is needed.
    WithdrawCoinServices.getQuiz().then(setQuestions, () => undefined);
  }, []);
  useImperativeHandle(quizModalRef, () => ({
    open: async () => {
      if (!questions) setQuestions(await WithdrawCoinServices.getQuiz());
      sheet.current?.open();
    },
  }));
  return (
    <QuizModal
      ref={sheet}
      title="withdraw_crypto.quiz_title"
      desc="withdraw_crypto.quiz_desc"
      descValues={{ network: network.Network }}
      questions={fillQuiz(questions ?? [], network)}
      onSubmit={onSubmit}
      mainSetLoading={setLoading}
    />
  );
}
