import type { FormCheck } from '@/components/form/checkForm';
import { useForm } from '@/components/form/useForm';
import { useTexts } from '@/member/texts';

export const NUMBERS = ['1', '2', '3'] as const;

type Chosen = Record<`${'Q' | 'A'}${(typeof NUMBERS)[number]}`, string>;

const NOTHING: Chosen = { Q1: '', A1: '', Q2: '', A2: '', Q3: '', A3: '' };

const plain = (text: string) => text.trim().toLowerCase();
const isBetween = (text: string, least: number, most: number) =>
  text.trim().length >= least && text.trim().length <= most;

/**
 * Three security questions for the account with this user id, either chosen or typed, with their answers. `take`
 * returns them once all are valid.
 */
export function useSecurityQuestions(userId: string) {
  const texts = useTexts('registration');
  const check = (
    field: keyof Chosen,
    message: string,
    isGood: (text: string, values: Chosen) => boolean,
  ): FormCheck<Chosen> => ({ fails: values => !isGood(values[field], values), message, fields: [field] });

  const checks = NUMBERS.flatMap(number => {
    const [question, answer] = [`Q${number}`, `A${number}`] as const;
    const before = NUMBERS.filter(other => other < number);
    return [
      check(question, texts.questionLength, text => isBetween(text, 4, 255)),
      check(question, texts.questionTwice, (text, values) =>
        before.every(other => plain(values[`Q${other}`]) !== plain(text)),
      ),
      check(answer, texts.answerLength, text => isBetween(text, 3, 30)),
      check(answer, texts.answerTwice, (text, values) =>
        [values[question], ...before.map(other => values[`A${other}`])].every(
          other => plain(other) !== plain(text),
        ),
      ),
    ];
  });
  const form = useForm(NOTHING, checks, { about: userId });
  return {
    form,
    take: () => (form.check(checks, { every: true }) ? form.values : undefined),
  };
}
