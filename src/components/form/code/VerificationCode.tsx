/*
 * Draws the step in which a member types a code: the field, the countdown, a link for a new code
 * and one piece of news. The progress lives in `useVerificationCode`, whose result is spread into
 * the props here. `useNews` turns its state into either an error or a note, which decides whether
 * an error message or a quiet status appears below the field.
 */
import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatDate } from '@/format/formatDate';
import { useLanguage } from '@/member/useLanguage';
import { AppButton } from '../../buttons/AppButton';
import { AppText } from '../../text/AppText';
import { useAnnouncement } from '../../text/useAnnouncement';
import { ErrorMessage } from '../ErrorMessage';
import { CodeField } from './CodeField';
import { IntervalTimer } from './IntervalTimer';
import { useCodeWords } from './useCodeWords';
import type { useVerificationCode } from './useVerificationCode';

type CodeStep = ReturnType<typeof useVerificationCode>;
/** The way in which a code is sent. */
type Channel = 'email' | 'text' | 'letter';

/** What the member reads about their code: an error or its progress. */
function useNews(state: CodeStep['state'], channel: Channel): { error?: string; note?: string } {
  const words = useCodeWords();
  const language = useLanguage();
  // The two object states are told apart by their key and not by its value, because the time may
  // be undefined in both. This one leaves the field usable; the locked one below makes it rest.
  if (typeof state === 'object' && 'nextCodeAt' in state)
    return { error: words.enoughSent(formatDate(state.nextCodeAt, 'h:mm aa', { language })) };
  if (typeof state === 'object') {
    const time = formatDate(state.lockedUntil, 'h:mm aa', { language });
    // Without a time to name, the general sentence is used, as `lockedUntil` can't do without one.
    return { error: time ? words.lockedUntil(time) : words.locked };
  }
  if (state === 'typing') return {};
  if (state === 'waiting' || state === 'checking') return { note: words.checking };
  if (state === 'accepted' || state === 'sent') return { note: words[state] };
  // What remains is refused, expired, unknown, short or notSent, which are all errors. The state
  // doubles as the key of its text, so a new state needs words of the same name; `refused` differs
  // by channel.
  return { error: state === 'refused' ? words.refused[channel] : words[state] };
}

interface VerificationCodeProps extends CodeStep {
  channel: Channel;
  /** The text above the field, read out because the field takes the focus at once. */
  told?: readonly string[];
}

/** Six digits that confirm an address or a number: `const code = useVerificationCode({ check, resend })`. */
export function VerificationCode({ channel, told, field, ...step }: VerificationCodeProps) {
  const { state, endsAt, isResting, resend } = step;
  const words = useCodeWords();
  const news = useNews(state, channel);
  const id = useId();
  // `told` does two things: its texts are announced, and its presence, even as an empty list,
  // gives the field the focus at mount.
  useAnnouncement(...(told ?? []));
  return (
    <View style={styles.whole}>
      <CodeField
        ref={field}
        code={step.code}
        onChange={step.change}
        isResting={isResting}
        autoFocus={told !== undefined}
        isWrong={state === 'refused' || state === 'expired' || state === 'short'}
        error={news.error}
        errorId={id}
      />
      {state === 'accepted' ? null : (
        <View style={styles.line}>
          {endsAt ? <IntervalTimer key={endsAt} endsAt={endsAt} /> : null}
          {resend ? (
            <AppButton kind="link" title={words.sendNew} disabled={isResting} onPress={resend} />
          ) : null}
        </View>
      )}
      {news.error ? (
        <ErrorMessage id={id} of={field}>
          {news.error}
        </ErrorMessage>
      ) : (
        <AppText role="status" variant="small">
          {news.note}
        </AppText>
      )}
      {state === 'unknown' ? (
        <AppButton kind="outlined" title={words.checkAgain} onPress={step.submit} />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  whole: { gap: 8, width: '100%', maxWidth: 360 },
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 10,
  },
});
