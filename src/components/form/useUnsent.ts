import { StackActions, useNavigation, usePreventRemove, useRoute } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent, useRef } from 'react';
import { useTexts } from '@/member/texts';
import { warnBeforeClosing } from '@/native/page/warnBeforeClosing';
import { NavigationService } from '@/navigation/NavigationService';
import { dropWritten, hasLeft, keepUnsent } from '@/navigation/unsent';
import { ModuleContext } from '@/navigation/useModule';
import { showAlert } from '../feedback/showAlert';
import { useForgetPage } from './formMemory';

/** What else the member can do than lose it, such as saving a draft. */
export interface Keeping {
  title: string;
  /** Resolves to whether it is safe now. */
  keep: () => Promise<boolean>;
}

/** Asked before what is written is lost, in words of its own. */
export interface Question {
  title: string;
  message: string;
  leave: string;
  stay: string;
}

interface Leaving {
  /** Offered to a member who would lose what they wrote. */
  keeping?: Keeping;
  /** The member gives the page up: a page that has kept a copy drops it then. */
  onLeave?: () => void;
  /** Asked instead of the usual question. */
  question?: Question;
  /** What the screen below holds too survives the way back. */
  isHeldBelow?: boolean;
}

/**
 * Asks before the member loses what they have written here, whichever way they leave: a tab, a link, the menu, the way
 * back, a sign-out, the browser's reload. A page that only covers this one takes nothing away, so nobody asks. While it
 * is being sent, who leaves learns that it goes on, and where no answer came (`unknown`), that it may have arrived. Call
 * what this returns before the page leaves by itself.
 */
export function useUnsent(
  state: 'nothing' | 'written' | 'sending' | 'unknown',
  { keeping, onLeave, question, isHeldBelow = false }: Leaving = {},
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
  /** Other pages may cover what was written. */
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
  const ask = (leave: () => void) => {
    if (isDone.current || isToldAnyway()) return leave();
    const isSending = state === 'sending';
    const canKeep = keeping !== undefined && !isSending;
    const giveUp = () => {
      // What is on its way may still come back.
      if (isSending) onLeave?.();
      else drop();
      if (state === 'unknown') dropWritten(screen);
      leave();
    };
    const keepAndLeave = async () => {
      if (await keeping?.keep()) giveUp();
    };
    closeQuestion.current = showAlert({
      title,
      message,
      // What keeps the member's words is the main answer.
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
        ...(canKeep ? [{ title: keeping.title, onPress: keepAndLeave }] : []),
      ],
    });
  };
  const askNow = useEffectEvent(ask);
  const dropNow = useEffectEvent(drop);
  const hasLeftNow = useEffectEvent(() => !isDone.current && (state === 'sending' || state === 'unknown'));
  const keepNow = useEffectEvent(() => {
    if (state === 'written' || state === 'unknown') void keeping?.keep();
  });

  // Once it is sent there is nothing to decide: the question closes, and doesn't cover what came of it.
  useEffect(() => {
    if (state === 'sending') return () => closeQuestion.current();
  }, [state]);
  usePreventRemove(isKept, ({ data }) => {
    const leave = () => navigation.dispatch(data.action);
    if (NavigationService.isForced()) leave();
    // Whoever asks about what has left lets go of this one, too.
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
      ask: leave => askNow(leave),
      keep: () => keepNow(),
      hasLeft: () => hasLeftNow(),
      drop: () => dropNow(),
    });
    const stopWarning = warnBeforeClosing();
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
