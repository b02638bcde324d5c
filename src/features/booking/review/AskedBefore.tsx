import { AppButton } from '@/components/buttons/AppButton';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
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
  isBusy?: boolean;
}

/** Shown if it's uncertain whether the visit is booked. Only the office can tell. */
export function AskedBefore({ visit, times, onGoOn, isBusy }: AskedBeforeProps) {
  const language = useLanguage();
  const texts = useTexts('appointmentScheduling');
  const name = visit.provider.providerDisplayName ?? '';
  return (
    <VisitPage
      visit={visit}
      name="unknown"
      title={visit.isAskedFor ? texts.unknownWishesTitle : texts.unknownTitle}
      bottom={
        <>
          <OfficeCall visit={visit} isMain />
          <AppButton kind="outlined" title={texts.officeKnowsNothing} busy={isBusy} onPress={onGoOn} />
        </>
      }
    >
      <MessageBanner level="warning">{fill(texts.unknownMessage, { name })}</MessageBanner>
      {times.map(slot => (
        <AppText key={slot.ta} variant="bodyBold">
          {slotInWords(slot, language)}
        </AppText>
      ))}
    </VisitPage>
  );
}
