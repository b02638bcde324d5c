import Mail from 'lucide-react-native/icons/mail';
import { useEffect, useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import { LinkRow } from '@/components/buttons/LinkRow';
import { AppModal } from '@/components/feedback/AppModal';
import { useSending } from '@/components/form/useSending';
import { useTexts } from '@/member/texts';
import { useTrackPress } from '@/member/useTrackPress';
import { sendEvent } from '@/services/analytics';
import type { MemberAddress } from '@/services/member/account';
import type { IdCardRecord } from '@/services/member/idCard';
import { isPellar } from '@/themes/brand';
import type { Generation } from '../generation';
import { mailRequest } from '../requests';
import { idCard } from '../state';
import { MailQuestion } from './MailQuestion';
import { daysToWait, useRefusalWords } from './useRefusalWords';

const SHORT_NOTICE = 3000;

interface MailRowProps {
  card?: IdCardRecord;
  generation: Generation;
}

/** Orders a new card by mail. The result is shown once, to the person who sent the order. */
export function MailRow({ card, generation }: MailRowProps) {
  const texts = useTexts('idCard');
  const { ok } = useTexts('general');
  const { getState } = useStore<object>();
  const trackPress = useTrackPress();
  const wordsFor = useRefusalWords();
  const [isAsking, setAsking] = useState(false);
  const [news, setNews] = useState<{ title: string; message: string; isShort?: boolean }>();
  const tell = (next: typeof news) => {
    setAsking(false);
    setNews(next);
  };
  const isSending = useSelector((root: object) => idCard.read(root).idCardByMailFetching);
  const sending = useSending(idCard.actions.idCardByMailRequest, {
    isWritten: false,
    words: { sent: texts.confirmation, refused: texts.mailFailed, unknown: texts.mailUnknown },
    succeeded: () =>
      tell({
        title: texts.confirmation,
        message: texts.successMailMessage,
        isShort: generation.closesNotice?.(getState()),
      }),
    failed: (end, failure) =>
      // If the plan counts the days until the next order, a card is on its way, whichever order it answers.
      tell(
        end === 'unknown' && !daysToWait(failure)
          ? { title: texts.mailUnknown, message: texts.mailAgain }
          : wordsFor(failure),
      ),
  });
  useEffect(() => {
    if (!news?.isShort) return;
    const timer = setTimeout(() => setNews(undefined), SHORT_NOTICE);
    return () => clearTimeout(timer);
  }, [news]);

  const send = (address: MemberAddress) => {
    const event = { capability: 'ID_CARD', subCapability: 'ID_CARD', subSubCapability: 'REQUEST_ID_CARD' };
    if (!isPellar) trackPress(event);
    sendEvent('id card scenario', 'id card', 'request id card to be mailed to home address');
    return sending.order(mailRequest(address));
  };
  return (
    <>
      <LinkRow icon={Mail} title={texts.mailIdCard} onPress={() => setAsking(true)} />
      {isAsking ? (
        <MailQuestion
          card={card}
          addressOf={generation.addressOf}
          isSending={isSending}
          onSend={send}
          onClose={() => setAsking(false)}
        />
      ) : null}
      <AppModal
        isVisible={news !== undefined}
        title={news?.title}
        message={news?.message}
        buttons={[{ title: ok, onPress: () => setNews(undefined) }]}
        onDismiss={() => setNews(undefined)}
      />
    </>
  );
}
