import { StackActions, useNavigation, usePreventRemove, useRoute } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent, useRef } from 'react';
import { useTexts } from '@/member/texts';
import { warnBeforeClosing } from '@/native/page/warnBeforeClosing';
import { NavigationService } from '@/navigation/NavigationService';
import { dropWritten, hasLeft, keepUnsent } from '@/navigation/unsent';
import { ModuleContext } from '@/navigation/useModule';
import { isAllStored } from '@/session/keptForms';
import { askToLeave, type Keeping, type Question, type UnsentState } from './askToLeave';
import { useForgetPage } from './formMemory';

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
 * Asks before members lose what they have written here, however they leave the page. If another page only covers this one,
 * nothing is lost and nobody is asked. While something is being sent, they learn that it continues; if there was no answer
 * (`unknown`), that it may have arrived. Call the returned function before the page closes itself.
 *
 * A text waits for the member's next sign-in if they sign out or close the browser's tab. So they are only asked then while
 * something is being sent, or if the device doesn't store all of it.
 */
export function useUnsent(
  state: 'nothing' | UnsentState,
  { keeping, onLeave, question, isHeldBelow = false, isOnlyHere = false }: Leaving = {},
) {
  const texts = useTexts('general');
  const navigation = useNavigation();
  const { key } = useRoute();
  const screen = useContext(ModuleContext)?.whole;
  const isDone = useRef(false);
  const hasHeld = useRef(false);
  const forgetPage = useForgetPage();
  const closeQuestion = useRef<() => unknown>(() => {});
  const isKept = state !== 'nothing';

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
  const ask: Parameters<typeof keepUnsent>[0]['ask'] = (leave, endsSending) => {
    if (isDone.current || state === 'nothing' || isToldAnyway()) return leave();
    const giveUp = () => {
      // If the sending fails, the text is still needed, so it isn't deleted yet.
      if (state === 'sending') onLeave?.();
      else drop();
      if (state === 'unknown') dropWritten(screen);
      leave();
    };
    closeQuestion.current = askToLeave(state, {
      texts,
      question,
      keeping,
      endsSending,
      leave: giveUp,
      stay: showAgain,
    });
  };
  const askNow = useEffectEvent(ask);
  const dropNow = useEffectEvent(drop);
  const hasLeftNow = useEffectEvent(() => !isDone.current && (state === 'sending' || state === 'unknown'));
  const isAtRisk = useEffectEvent(() => state !== 'written' || isOnlyHere || !isAllStored());
  const keepNow = useEffectEvent(() => {
    if (state === 'written' || state === 'unknown') void keeping?.keep();
  });

  // Once it is sent, there is nothing to decide: the question closes, so that it doesn't cover the result.
  useEffect(() => {
    if (state === 'sending') return () => void closeQuestion.current();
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
      ask: (...leaving) => askNow(...leaving),
      keep: () => keepNow(),
      isAtRisk: () => isAtRisk(),
      hasLeft: () => hasLeftNow(),
      drop: () => dropNow(),
    });
    const stopWarning = warnBeforeClosing(() => isAtRisk());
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
