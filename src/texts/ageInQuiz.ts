type Place = 'One' | 'Two' | 'Three' | 'Four';

/** Four questions, each with its answers, one a line. */
export interface AgeInQuizTexts
  extends Record<`quizQuestion${Place}${'Header' | 'Title' | 'Answers'}`, string> {
  postponeTitle: string;
  postponeReasons: string;
  chooseOne: string;
  chooseSome: string;
  upToThree: string;
  saveForLater: string;
  toChecklist: string;
  answerNotSaved: string;
  savedTitle: string;
  savedText: string;
  takeQuiz: string;
  leaveQuiz: string;
  /** On the first page: not begun, begun, finished. */
  startQuiz: string;
  resumeQuiz: string;
  seeChecklist: string;
}
