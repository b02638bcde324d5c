import { AppButton } from '@/components/buttons/AppButton';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { OfficeCall } from '../visit/OfficeCall';
import type { VisitFacts } from '../visit/useVisit';
import { VisitPage } from '../visit/VisitPage';

interface AskedBeforeProps {
  visit: VisitFacts;
  /** In words: "Tuesday, December 29, 9:00 AM". */
  times: readonly string[];
  /** The office has no such visit, says the member. */
  onGoOn: () => void;
  isBusy?: boolean;
}

/** Nobody knows whether the visit stands, and only the office can tell. */
export function AskedBefore({ visit, times, onGoOn, isBusy }: AskedBeforeProps) {
  const texts = useTexts('appointmentScheduling');
  return (
    <VisitPage
      visit={visit}
      name="unknown"
      title={texts.unknownTitle}
      bottom={
        <>
          <OfficeCall visit={visit} isMain />
          <AppButton kind="outlined" title={texts.officeKnowsNothing} busy={isBusy} onPress={onGoOn} />
        </>
      }
    >
      <MessageBanner level="warning">{texts.unknownMessage}</MessageBanner>
      {times.map(time => (
        <AppText key={time} variant="bodyBold">
          {time}
        </AppText>
      ))}
    </VisitPage>
  );
}
