import type { VendorQuestion } from '@/services/member/appointments';
import { answerIn, choose, tick, withAnswer } from './answers';
import { firstQuestions, joinPage } from './joinPage';

const question = (questionId: string, questionUI = 'radio', more: Partial<VendorQuestion> = {}) => ({
  questionId,
  questionUI,
  answers: ['A', 'B', 'None'].map(answerValue => ({ answerLabel: answerValue, answerValue })),
  ...more,
});
const ids = (questions: readonly VendorQuestion[] = []) => questions.map(({ questionId }) => questionId);

test('a page joins the questions before it, each once, with nothing ticked', () => {
  const a = question('a');
  const ticked = question('c', 'checkbox', { answers: [{ answerLabel: 'X', selected: true }] });
  const joined = joinPage([a], { questions: [ticked, { ...a, questionLabel: 'changed' }] });
  expect(ids(joined)).toEqual(['a', 'c']);
  expect(joined?.[0]).toBe(a);
  expect(joined?.[1]?.answers).toEqual([
    { answerId: '', answerLabel: 'X', answerValue: '', selected: false },
  ]);
});

test('the last page brings its closing questions, and an empty one brings nothing', () => {
  const operationalQuestion = [question('z', 'input', { answers: [{ answerValue: 'of somebody else' }] })];
  const last = { lastQuestion: true, operationalQuestion };
  expect(joinPage([question('a')], last)?.[1]).toMatchObject({ answers: [], isOperationalQuestion: true });
  expect(joinPage([], last)).toBeUndefined();
  expect(joinPage([question('a')], { questions: [] })).toBeUndefined();
  expect(ids(firstQuestions({ ...last, questions: [question('a')] }))).toEqual(['a', 'z']);
});

test('"None" and the others exclude each other', () => {
  const press = (...positions: number[]) => {
    const answers = positions.reduce(
      tick,
      question('a', 'checkbox').answers as VendorQuestion['answers'] & object,
    );
    return answerIn({ questionUI: 'checkbox', answers });
  };
  expect(press(0, 1)).toEqual(['A', 'B']);
  expect(press(0, 1, 2)).toEqual(['None']);
  expect(press(2, 2)).toEqual(['None']);
  expect(press(2, 0)).toEqual(['A']);
  expect(press(0, 0)).toBe('');
});

test('another answer takes away what depends on it, and leaves the closing questions without theirs', () => {
  const closing = { isOperationalQuestion: true };
  const questions = [
    question('a'),
    question('b'),
    question('y', 'radio', closing),
    question('z', 'radio', closing),
  ];
  const answer = (state: Parameters<typeof withAnswer>[0], position: number, value: number) =>
    withAnswer(state, position, choose(questions[position]?.answers ?? [], value));
  const endPage = ({ answered, ...state }: Parameters<typeof withAnswer>[0]) => ({
    ...state,
    answered: answered.map((entry, place) =>
      entry && place === answered.length - 1 ? { ...entry, endsPage: true } : entry,
    ),
  });
  let state: Parameters<typeof withAnswer>[0] = endPage(
    answer({ questions: questions.slice(0, 1), answered: [] }, 0, 0),
  );
  state = answer({ ...state, questions: [...state.questions, ...questions.slice(1, 2)] }, 1, 0);
  state = endPage({ ...state, questions: [...state.questions, ...questions.slice(2)] });
  for (const position of [2, 3]) state = answer(state, position, 0);
  expect(state.answered.map(entry => entry?.answer)).toEqual(['A', 'A', 'A', 'A']);

  expect(answer(state, 0, 0)).toMatchObject({ isCutShort: false, answered: state.answered });
  const other = answer(state, 0, 1);
  expect([ids(other.questions), other.answered.length, other.isCutShort]).toEqual([['a'], 1, true]);
  const otherClosing = answer(state, 2, 1);
  expect(otherClosing.questions.map(answerIn)).toEqual(['A', 'A', 'B', '']);
  expect(otherClosing.answered).toHaveLength(3);
});

test('the rest of a page stays when one of its questions is answered, also the page that is the last', () => {
  const last = {
    lastQuestion: true,
    questions: [question('latex'), question('pregnant')],
    operationalQuestion: [question('z', 'radio')],
  };
  const questions = firstQuestions(last);
  expect(ids(questions)).toEqual(['latex', 'pregnant', 'z']);
  expect(ids(joinPage([question('a')], last))).toEqual(['a', 'latex', 'pregnant', 'z']);
  const first = withAnswer({ questions, answered: [] }, 0, choose(questions[0]?.answers ?? [], 0));
  const changed = withAnswer(first, 0, choose(questions[0]?.answers ?? [], 1));
  expect([first, changed].map(state => [ids(state.questions), state.isCutShort])).toEqual([
    [['latex', 'pregnant', 'z'], false],
    [['latex', 'pregnant', 'z'], false],
  ]);
});
