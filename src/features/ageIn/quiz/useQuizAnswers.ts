import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { useTexts } from '@/member/texts';
import { useKeptState } from '@/navigation/useModule';
import { ask } from '@/slices/flowMiddleware';
import { ageInModule } from '../state';
import { type Choices, quizOf } from './choices';

export const PLACES = ['One', 'Two', 'Three', 'Four'] as const;
export type Place = (typeof PLACES)[number];

/** The option "I'll sign up later", which leads to a question about the reason. */
export const LATER = 1;

const linesOf = (text: string) => text.split('\n');

/** The member's answers, which are saved so that they are available on any device. */
export function useQuizAnswers(saved: Choices) {
  const dispatch = useDispatch();
  const texts = useTexts('ageInData');
  const [choices, setChoices] = useKeptState('choices', saved);
  const [stored, setStored] = useState(saved);
  const [problem, setProblem] = useState<'missing' | 'notSaved'>();
  const [isSaving, setSaving] = useState(false);
  const words = PLACES.map(place => linesOf(texts[`quizQuestion${place}Answers`]));
  const reasons = linesOf(texts.postponeReasons);
  return {
    choices,
    /** The options of each question. */
    words,
    reasons,
    problem,
    setProblem,
    isSaving,
    isSaved: JSON.stringify(choices) === JSON.stringify(stored),
    choose(question: number, places: readonly number[]) {
      setProblem(undefined);
      const answers = choices.answers.map((old, at) => (at === question ? places : old));
      // Only members who sign up later have a reason.
      setChoices({ answers, reason: answers.at(-1)?.includes(LATER) ? choices.reason : undefined });
    },
    chooseReason: (reason: number) => setChoices({ ...choices, reason }),
    /** Resolves to whether the answers were saved, or to undefined if the member has signed out. */
    async save() {
      setSaving(true);
      const quiz = quizOf(choices, words, reasons);
      const { ended } = await ask({ dispatch }, ageInModule.actions.postSaveQuizRequest(quiz));
      setSaving(false);
      if (ended === 'void') return undefined;
      if (ended === 'succeeded') setStored(choices);
      setProblem(ended === 'succeeded' ? undefined : 'notSaved');
      return ended === 'succeeded';
    },
  };
}

export type QuizAnswers = ReturnType<typeof useQuizAnswers>;
