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
import { useProof } from './useProof';

interface Notice {
  title: string;
  message: string;
}

interface Patience {
  /** Whether the page sends its request again once the connection is back. */
  goesOnByItself?: boolean;
}

/** For steps that prove who somebody is. Once the connection is back, somebody else may be there. */
interface Proof {
  /** Whether the fields have any text. */
  isTyped: boolean;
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

const runNow = (goOn: () => void) => goOn();

/**
 * Sends the request of one step. `answered` handles the statuses that are specific to the step, and returns `false` for
 * unknown ones. All other problems are shown in `notice`. Return the promise to the button, so that it stays disabled
 * meanwhile, even if a lost connection causes a delay.
 */
export function useStep<Payload, Name extends string, Answer extends object & Record<Name, string | null>>(
  creator: Creator<Payload, Answer>,
  name: Name,
  answered: (status: string, answer: Answer) => unknown,
  proof?: Proof,
) {
  const { clear, fail, meets, notice } = useHurdles({ goesOnByItself: !proof });
  const [isSent, setSent] = useState(false);
  // Browsers bring deleted text back when somebody undoes it.
  const [wasTyped, setTyped] = useState(false);
  if (proof?.isTyped && !wasTyped) setTyped(true);
  const begin = useProof(proof ? (isSent ? 'sent' : wasTyped ? 'typed' : null) : null);
  const latest = useRef({ line: lostLine(), sendAgain: (): unknown => undefined, arrive: runNow });
  useEffect(() => () => latest.current.line.giveUp(), []);
  const send = useOutcome(creator, {
    succeeded: answer => {
      clear();
      setSent(false);
      const status = answer?.[name];
      if (meets(status, answer) || !answer) return;
      latest.current.arrive(() => {
        if (answered(status ?? '', answer) === false) fail();
      });
    },
    failed: async () => {
      fail();
      if (proof) return;
      const { line, sendAgain } = latest.current;
      if (!wasPlanReached() && (await line.untilGood()) === 'good') await sendAgain();
    },
  });
  return {
    notice,
    ask: (...payload: Parameters<typeof send>) => {
      clear();
      setSent(true);
      const arrive = proof ? begin() : runNow;
      latest.current = { line: lostLine(), sendAgain: () => send(...payload), arrive };
      return send(...payload);
    },
  };
}
