import { useEffect, useRef, useState } from 'react';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { PhoneText } from '@/components/outside/PhoneText';
import { formatDate } from '@/format/formatDate';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { lostLine } from '@/services/lostLine';
import { wasPlanReached } from '@/services/reach';
import { type Judged, type JudgedInside, STATUS } from '@/services/registration/statuses';
import type { Creator } from '@/slices/actions';
import { useOutcome } from '@/slices/useOutcome';
import { fill } from '@/texts/fill';
import { lockedUntil } from '../calls/judged';
import { startAgain } from './leave';

interface Notice {
  title: string;
  message: string;
}

interface Patience {
  /** Whether the page sends its request again once the connection is back. */
  goesOnByItself?: boolean;
}

/** Problems that can occur in any step, with their texts: no answer, too many attempts, or an expired session. */
export function useHurdles({ goesOnByItself = true }: Patience = {}) {
  const texts = useTexts('registration');
  const language = useLanguage();
  const [notice, setNotice] = useState<Notice>();

  const fail = () =>
    setNotice({
      title: texts.notCheckedTitle,
      message: wasPlanReached() ? texts.notChecked : goesOnByItself ? texts.notReached : texts.offline,
    });
  const lock = (until: Date | undefined) => {
    const time = formatDate(until, 'h:mm aa', { language });
    setNotice({
      title: texts.lockedTitle,
      message: time ? fill(texts.lockedUntil, { time }) : texts.locked,
    });
  };
  return {
    /** Shown above the step's buttons. */
    notice: notice ? (
      <MessageBanner level="error" title={notice.title}>
        <PhoneText variant="small">{notice.message}</PhoneText>
      </MessageBanner>
    ) : null,
    clear: () => setNotice(undefined),
    fail,
    /** Whether this status is one of these problems. If so, it is shown. */
    meets(status: string | null | undefined, answer: (Judged & JudgedInside) | null) {
      if (!status) fail();
      else if (status === STATUS.locked) lock(lockedUntil(answer ?? {}));
      else if (status === STATUS.tokenExpired) startAgain(texts);
      else return false;
      return true;
    },
  };
}

/**
 * Sends the request of one step. `answered` handles the statuses that are specific to the step, and returns `false` for
 * unknown ones. All other problems are shown in `notice`. Return the promise to the button, so that it stays disabled
 * meanwhile, even if a lost connection causes a delay.
 */
export function useStep<Payload, Name extends string, Answer extends object & Record<Name, string | null>>(
  creator: Creator<Payload, Answer>,
  name: Name,
  answered: (status: string, answer: Answer) => unknown,
) {
  const { clear, fail, meets, notice } = useHurdles();
  const latest = useRef({ line: lostLine(), sendAgain: (): unknown => undefined });
  useEffect(() => () => latest.current.line.giveUp(), []);
  const send = useOutcome(creator, {
    succeeded: answer => {
      clear();
      const status = answer?.[name];
      if (meets(status, answer) || !answer) return;
      if (answered(status ?? '', answer) === false) fail();
    },
    failed: async () => {
      fail();
      const { line, sendAgain } = latest.current;
      if (!wasPlanReached() && (await line.untilGood()) === 'good') await sendAgain();
    },
  });
  return {
    notice,
    ask: (...payload: Parameters<typeof send>) => {
      clear();
      latest.current = { line: lostLine(), sendAgain: () => send(...payload) };
      return send(...payload);
    },
  };
}
