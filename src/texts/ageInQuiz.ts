type Place = 'One' | 'Two' | 'Three' | 'Four';

/** Four questions and their answers, one answer per line. */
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
  /** The button on the first page: not started, started, finished. */
  startQuiz: string;
  resumeQuiz: string;
  seeChecklist: string;
}
