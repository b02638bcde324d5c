import type { DisabilityAnswer, Question, QuestionSet } from '@/services/member/aboutMember';

/** The member's answers by question. For typed answers, this is the text. */
export interface DisabilityAnswers {
  chosen: Readonly<Record<string, string | undefined>>;
  /** The selected answers, for questions that allow several. */
  ticked: Readonly<Record<string, readonly string[]>>;
  /** What the plan may do with each answer. */
  allowed: Readonly<Record<string, boolean | undefined>>;
  /** The questions and permissions that the member has changed. */
  touched: readonly string[];
}

const YES = '1';
const MAIN = 'Q15';
const FOLLOW_UPS = ['Q15', 'Q15a', 'Q15b'];
const isPermission = ({ code }: Question) => code === 'Q15b';
const selectedIn = ({ answers = [] }: Question) =>
  answers.flatMap(({ id = '', selected }) => (selected ? [id] : []));

const numberOf = ({ code = '' }: Question) => Number(/\d+/.exec(code)?.[0] ?? 0);

/** The questions sorted by number, each followed by its follow-up questions. */
const questionsOf = ({ questions = [], branchingQuestions = [] }: QuestionSet): Question[] =>
  [...questions, ...branchingQuestions].sort(
    (one, other) => numberOf(one) - numberOf(other) || (one.code ?? '').length - (other.code ?? '').length,
  );

export function answersIn(set: QuestionSet): DisabilityAnswers {
  const all = questionsOf(set);
  const chosen = all
    .filter(question => !isPermission(question))
    .map(({ id, answers = [], personalEnteredText }) => [
      id,
      answers.length ? answers.find(({ selected }) => selected)?.id : personalEnteredText,
    ]);
  const ticked = all
    .filter(question => !FOLLOW_UPS.includes(question.code ?? '') && selectedIn(question).length > 1)
    .map(question => [question.id, selectedIn(question)]);
  const allowed = all
    .filter(isPermission)
    .flatMap(({ answers = [] }) => answers.map(({ id, selected }) => [id, selected === true]));
  return {
    chosen: Object.fromEntries(chosen),
    ticked: Object.fromEntries(ticked),
    allowed: Object.fromEntries(allowed),
    touched: [],
  };
}

/** Applies the member's changes to the plan's latest answers. */
export function changedOver(
  set: QuestionSet,
  { chosen, ticked, allowed, touched }: DisabilityAnswers,
): DisabilityAnswers {
  const newest = answersIn(set);
  const own = <Value>(values: Readonly<Record<string, Value>>) =>
    Object.fromEntries(Object.entries(values).filter(([id]) => touched.includes(id)));
  return {
    chosen: { ...newest.chosen, ...own(chosen) },
    ticked: { ...newest.ticked, ...own(ticked) },
    allowed: { ...newest.allowed, ...own(allowed) },
    touched,
  };
}

const codeOf = ({ id, answers = [] }: Question, { chosen }: DisabilityAnswers) =>
  answers.find(answer => answer.id === chosen[id])?.selectedCode;

const saidYes = (all: readonly Question[], answers: DisabilityAnswers) => {
  const main = all.find(({ code }) => code === MAIN);
  return main !== undefined && codeOf(main, answers) === YES;
};

/** Follow-up questions are only shown if the previous answer calls for them. */
export const shownQuestions = (set: QuestionSet, answers: DisabilityAnswers) => {
  const all = questionsOf(set);
  return all.filter(({ code = '' }) => !['Q15a', 'Q15b'].includes(code) || saidYes(all, answers));
};

/**
 * The answers to send. This includes all answers, except that for "Q15" and its follow-up questions, only changes are
 * sent.
 */
export function requestOf(set: QuestionSet, answers: DisabilityAnswers): DisabilityAnswer[] {
  const { chosen, ticked, allowed, touched } = answers;
  const all = questionsOf(set);
  const isYes = saidYes(all, answers);
  const main = all.find(({ code }) => code === MAIN);
  const isWithdrawn = !isYes && main !== undefined && touched.includes(main.id);
  return all.flatMap((question): DisabilityAnswer[] => {
    const { id, code = '', disabilityType: type, answers: options = [] } = question;
    if (isPermission(question))
      return options
        .filter(option => isWithdrawn || (isYes && touched.includes(option.id ?? '')))
        .map(option => ({
          ...option,
          questionId: id,
          code,
          touched: true,
          preferenceCode: option.selectedCode,
          optType: isYes ? 'EXPRESSED' : 'IMPLIED',
          optValue: isYes && allowed[option.id ?? ''] ? YES : '0',
        }));
    const isTouched = touched.includes(id);
    if (!options.length) {
      if (chosen[id]) return [{ selectedCode: YES, type, code, text: chosen[id] }];
      // Clearing a field deletes the earlier answer.
      return isTouched ? [{ selectedCode: '', type, code }] : [];
    }
    const several = isTouched ? ticked[id] : undefined;
    // Without any answer, the earlier ones are deleted, as are those to questions that no longer apply.
    if (several?.length === 0) return [{ selectedCode: '', type, code }];
    if (code === 'Q15a' && !isYes)
      return isWithdrawn && selectedIn(question).length
        ? [{ selectedCode: '', type, code, touched: true }]
        : [];
    if (several || (!isTouched && !FOLLOW_UPS.includes(code)))
      return options
        .filter(option => (several ? several.includes(option.id ?? '') : option.selected))
        .map(({ selectedCode }) => ({ selectedCode, type, code }));
    const selectedCode = codeOf(question, answers);
    if (selectedCode === undefined || !isTouched) return [];
    return [{ selectedCode, type, code, ...(FOLLOW_UPS.includes(code) && { touched: true }) }];
  });
}
