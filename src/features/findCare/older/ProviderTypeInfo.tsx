import { AppHeader } from '@/components/page/AppHeader';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { PharmacyHelp } from '../triage/PharmacyHelp';

/** How members get medicines that no pharmacy around the corner has. */
export default function ProviderTypeInfo({ title = '' }: { title?: string }) {
  const { byMailOrSpecial } = useTexts('pharmacy');
  return (
    <>
      <AppHeader title="findCare" />
      <Screen>
        <AppText variant="title">{title}</AppText>
        <AppText>{byMailOrSpecial}</AppText>
        <PharmacyHelp />
      </Screen>
    </>
  );
}
