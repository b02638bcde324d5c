import { useContext } from 'react';
import { useSelector } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { Card } from '@/components/cards/Card';
import { PhoneText } from '@/components/outside/PhoneText';
import { AppText } from '@/components/text/AppText';
import { getMemberContractPlanName } from '@/member/plan/memberFlags';
import { useTexts } from '@/member/texts';
import { HelpContext } from '@/navigation/HelpContext';
import { getAppId } from './selectors';

/** The plan's phone number and hours, and other ways to get help. */
export function NeedHelpCard({ close }: { close: () => void }) {
  const texts = useTexts('hamburgerMenu');
  const openHelp = useContext(HelpContext);
  const { isDentalOnly } = useSelector(getMemberContractPlanName);
  const numbers = ['nuv', 'delegate'].includes(useSelector(getAppId))
    ? [texts.needHelpMedicareNumber, texts.needHelpMedicare2Number]
    : // Nurses are only available to members of health plans.
      [texts.needHelpDesc1, isDentalOnly ? '' : texts.needHelpDesc2];
  return (
    <Card>
      <AppText variant="bodyBold">{texts.needHelp}</AppText>
      {numbers.filter(Boolean).map(line => (
        <PhoneText key={line}>{line}</PhoneText>
      ))}
      <AppText variant="note">{texts.needHelpDesc3}</AppText>
      {openHelp ? (
        <AppButton
          kind="smallLink"
          startsLeft
          title={texts.moreHelp}
          onPress={() => {
            close();
            openHelp();
          }}
        />
      ) : null}
    </Card>
  );
}
