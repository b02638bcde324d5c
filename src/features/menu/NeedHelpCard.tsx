import { useSelector } from 'react-redux';
import { Card } from '@/components/cards/Card';
import { PhoneText } from '@/components/outside/PhoneText';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { getAppId } from './selectors';

/** Whom to call, and when somebody answers. */
export function NeedHelpCard() {
  const texts = useTexts('hamburgerMenu');
  const numbers = ['nuv', 'delegate'].includes(useSelector(getAppId))
    ? [texts.needHelpMedicareNumber, texts.needHelpMedicare2Number]
    : [texts.needHelpDesc1, texts.needHelpDesc2];
  return (
    <Card>
      <AppText variant="bodyBold">{texts.needHelp}</AppText>
      {numbers.filter(Boolean).map(line => (
        <PhoneText key={line}>{line}</PhoneText>
      ))}
      <AppText variant="note">{texts.needHelpDesc3}</AppText>
    </Card>
  );
}
