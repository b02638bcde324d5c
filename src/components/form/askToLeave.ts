import type { GeneralTexts } from '@/texts/general';
import { showAlert } from '../feedback/showAlert';

/** `unknown`: it was sent, but there was no answer. */
export type UnsentState = 'written' | 'sending' | 'unknown';

/** An alternative to losing the text, such as saving a draft. */
export interface Keeping {
  title: string;
  /** Resolves to whether it was saved. */
  keep: () => Promise<boolean>;
}

/** A specific question before the text is lost. */
export interface Question {
  title: string;
  message: string;
  leave: string;
  stay: string;
}

interface Leaving {
  texts: GeneralTexts;
  question?: Question;
  keeping?: Keeping;
  /** What hasn't left the app by then never will. */
  endsSending?: boolean;
  leave: () => void;
  stay: () => void;
}

const usualQuestions = (texts: GeneralTexts, endsSending = false): Record<UnsentState, Question> => ({
  written: {
    title: texts.unsentTitle,
    message: texts.unsentMessage,
    leave: texts.discard,
    stay: texts.keepWriting,
  },
  sending: {
    title: texts.sendingTitle,
    message: endsSending ? texts.sendingEndsMessage : texts.sendingMessage,
    leave: texts.leave,
    stay: texts.stay,
  },
  unknown: {
    title: texts.unknownTitle,
    message: texts.unknownMessage,
    leave: texts.discard,
    stay: texts.stay,
  },
});

/** Asks whether to leave something unsent. Call the returned function once there is nothing left to decide. */
export function askToLeave(state: UnsentState, leaving: Leaving) {
  const { texts, question, keeping, endsSending, leave, stay } = leaving;
  const words = (state === 'written' && question) || usualQuestions(texts, endsSending)[state];
  const save =
    keeping && state !== 'sending'
      ? [{ title: keeping.title, onPress: async () => void ((await keeping.keep()) && leave()) }]
      : [];
  return showAlert({
    title: words.title,
    message: words.message,
    // The button that saves the member's text is the main one.
    buttons: [
      { title: words.leave, onPress: leave, cancels: true },
      { title: words.stay, onPress: stay, cancels: save.length > 0 },
      ...save,
    ],
    // A press beside it may be a slow second one on the button that leaves.
    dismissable: endsSending ? 'byKey' : true,
  });
}
