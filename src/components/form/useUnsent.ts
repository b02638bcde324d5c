import { StackActions, useNavigation, usePreventRemove, useRoute } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent, useRef } from 'react';
import { useTexts } from '@/member/texts';
import { inTime } from '@/native/inTime';
import { warnBeforeClosing } from '@/native/page/warnBeforeClosing';
import { NavigationService } from '@/navigation/NavigationService';
import { dropWritten, hasLeft, keepUnsent } from '@/navigation/unsent';
import { ModuleContext } from '@/navigation/useModule';
import { isAllStored } from '@/session/keptForms';
import { showAlert } from '../feedback/showAlert';
import { useForgetPage } from './formMemory';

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

/** In milliseconds: how long a draft may take to be saved after somebody has asked to sign out. */
const PATIENCE = 10_000;

interface Leaving {
  /** Offered to members who would lose their text. */
  keeping?: Keeping;
  /** The member leaves the page. If it has stored a copy, it should now delete that. */
  onLeave?: () => void;
  /** Replaces the usual question. */
  question?: Question;
  /** The screen below also has this text, so going back doesn't lose it. */
  isHeldBelow?: boolean;
  /** The device doesn't store all of it, such as a file. */
  isOnlyHere?: boolean;
}

/**
 * Asks before members lose what they have written here, however they leave: by a tab, a link, the menu, the
 * back button or a sign-out. If another page only covers this one, nothing is lost and nobody is asked. While
 * something is being sent, they learn that it continues; if there was no answer (`unknown`), that it may have
 * arrived. Call the returned function before the page closes itself.
 *
 * If they close or reload the browser's tab, the text waits for their next sign-in. So the browser only asks
 * while something is being sent, or if the device doesn't store all of it.
 */
export function useUnsent(
  state: 'nothing' | 'written' | 'sending' | 'unknown',
  { keeping, onLeave, question, isHeldBelow = false, isOnlyHere = false }: Leaving = {},
) {
  const texts = useTexts('general');
  const navigation = useNavigation();
  const { key } = useRoute();
  const screen = useContext(ModuleContext)?.whole;
  const isDone = useRef(false);
  const hasHeld = useRef(false);
  const forgetPage = useForgetPage();
  const closeQuestion = useRef(() => {});
  const isKept = state !== 'nothing';

  const [title, message] = {
    nothing: [],
    written: [question?.title ?? texts.unsentTitle, question?.message ?? texts.unsentMessage],
    sending: [texts.sendingTitle, texts.sendingMessage],
    unknown: [texts.unknownTitle, texts.unknownMessage],
  }[state];
  /** Closes pages that cover what was written. */
  const showAgain = () => {
    const { key: target, routes } = navigation.getState() ?? { routes: [] };
    const above = routes.length - 1 - routes.findIndex(route => route.key === key);
    if (above > 0 && above < routes.length)
      NavigationService.dispatch({ ...StackActions.pop(above), target });
  };
  const isToldAnyway = () => state === 'written' && hasLeft(screen);
  const drop = () => {
    forgetPage();
    onLeave?.();
  };
  const ask: Parameters<typeof keepUnsent>[0]['ask'] = (leave, leaving = {}) => {
    const { signingOut, endsSending } = leaving;
    if (isDone.current || !isKept || isToldAnyway()) return leave();
    const isSending = state === 'sending';
    const canKeep = keeping !== undefined && !isSending;
    const giveUp = () => {
      // If the sending fails, the text is still needed, so it isn't deleted yet.
      if (isSending) onLeave?.();
      else drop();
      if (state === 'unknown') dropWritten(screen);
      leave();
    };
    const keepAndLeave = async ({ keep }: Keeping) => {
      const isSaved = signingOut ? inTime(keep(), new Error('late'), PATIENCE).catch(() => false) : keep();
      if (await isSaved) giveUp();
      else signingOut?.end();
    };
    const close = showAlert({
      title,
      message: isSending && endsSending ? texts.sendingEndsMessage : message,
      // The button that saves the member's text is the main one.
      buttons: [
        {
          title: isSending ? texts.leave : (question?.leave ?? texts.discard),
          onPress: giveUp,
          cancels: true,
        },
        {
          title: state === 'written' ? (question?.stay ?? texts.keepWriting) : texts.stay,
          onPress: showAgain,
          cancels: canKeep,
        },
        ...(canKeep ? [{ title: keeping.title, onPress: () => keepAndLeave(keeping) }] : []),
      ],
      // At a sign-out, a press beside the question may be a slow second one on "Sign out", so it is no answer.
      dismissable: signingOut ? 'byKey' : true,
    });
    closeQuestion.current = () => {
      const wasOpen = close();
      if (!wasOpen || !signingOut) return;
      showAlert({
        title: texts.logout,
        message: texts.logoutQuestion,
        dismissable: false,
        buttons: [
          { title: texts.cancel, cancels: true },
          { title: texts.logoutYes, onPress: () => askNow(leave, leaving) },
        ],
      });
    };
  };
  const askNow = useEffectEvent(ask);
  const dropNow = useEffectEvent(drop);
  const hasLeftNow = useEffectEvent(() => !isDone.current && (state === 'sending' || state === 'unknown'));
  const wouldLose = useEffectEvent(() => state !== 'written' || isOnlyHere || !isAllStored());
  const keepNow = useEffectEvent(() => {
    if (state === 'written' || state === 'unknown') void keeping?.keep();
  });

  // Once it is sent, there is nothing to decide: the question closes, so that it doesn't cover the result.
  useEffect(() => {
    if (state === 'sending') return () => closeQuestion.current();
  }, [state]);
  usePreventRemove(isKept, ({ data }) => {
    const leave = () => navigation.dispatch(data.action);
    if (NavigationService.isForced()) leave();
    // The question about what was sent covers this form too.
    else if (!isToldAnyway()) ask(leave);
  });
  useEffect(() => {
    if (state === 'written' || state === 'unknown') hasHeld.current = true;
  }, [state]);
  useEffect(() => {
    if (!isKept) return;
    isDone.current = false;
    const forget = keepUnsent({
      screen: isHeldBelow ? undefined : screen,
      ask: (leave, leaving) => askNow(leave, leaving),
      keep: () => keepNow(),
      hasLeft: () => hasLeftNow(),
      drop: () => dropNow(),
    });
    const stopWarning = warnBeforeClosing(() => wouldLose());
    return () => {
      forget();
      stopWarning();
    };
  }, [isKept, screen, isHeldBelow]);

  return () => {
    isDone.current = true;
    if (hasHeld.current) forgetPage();
  };
}
