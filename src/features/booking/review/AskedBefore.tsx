import { AppButton } from '@/components/buttons/AppButton';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { AppText } from '@/components/text/AppText';
import { capital } from '@/format/capital';
import { zonesIn } from '@/format/zones';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { useTimeThere } from '@/member/useTimeThere';
import type { TimeSlot } from '@/services/member/appointments';
import { fill } from '@/texts/fill';
import { slotInWords } from '../time/words';
import { OfficeCall } from '../visit/OfficeCall';
import type { VisitFacts } from '../visit/useVisit';
import { VisitPage } from '../visit/VisitPage';

interface AskedBeforeProps {
  visit: VisitFacts;
  /** The times that the member booked or requested. */
  times: readonly TimeSlot[];
  /** The member confirms that the office has no such visit. */
  onGoOn: () => void;
  /** Going on sends the same booking again, so the button must say that. */
  sendsAgain?: boolean;
  isBusy?: boolean;
}

/** Shown if it's uncertain whether the visit is booked. Only the office can tell. */
export function AskedBefore({ visit, times, onGoOn, sendsAgain, isBusy }: AskedBeforeProps) {
  const language = useLanguage();
  const texts = useTexts('appointmentScheduling');
  const timeThere = useTimeThere(zonesIn(visit.provider.providerState));
  const again = visit.isAskedFor ? texts.sendWishesAgain : texts.bookAgain;
  const name = visit.provider.providerDisplayName ?? '';
  return (
    <VisitPage
      visit={visit}
      name="unknown"
      title={visit.isAskedFor ? texts.unknownWishesTitle : texts.unknownTitle}
      bottom={
        <>
          <OfficeCall visit={visit} isMain />
          <AppButton
            kind="outlined"
            title={sendsAgain ? again : texts.officeKnowsNothing}
            busy={isBusy}
            onPress={onGoOn}
          />
        </>
      }
    >
      <MessageBanner level="warning">{fill(texts.unknownMessage, { name })}</MessageBanner>
      {times.map(slot => (
        <AppText key={slot.ta} variant="bodyBold">
          {capital(slotInWords(slot, language, timeThere))}
        </AppText>
      ))}
    </VisitPage>
  );
}
