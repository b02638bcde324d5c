/*
 * Shows a card whose link opens the dental claims website in the app's WebViewPage, or nothing if
 * the dashboard config has no address for it. With asksFirst a press goes to leave from
 * useLeaveApp, which was given open, and the card also holds the terms from that hook. Otherwise
 * the press calls open directly.
 */
import { useSelector } from 'react-redux';
import { Card } from '@/components/cards/Card';
import { useLeaveApp } from '@/components/outside/useLeaveApp';
import { AppText } from '@/components/text/AppText';
import { getDashboardConfig } from '@/member/plan/memberInfo';
import { useTexts } from '@/member/texts';
import { useTrackPress } from '@/member/useTrackPress';
import { NavigationService } from '@/navigation/NavigationService';

const PRESS = {
  capability: 'MY_CLAIMS',
  subCapability: 'CLAIMS_MY_CLAIMS',
  subSubCapability: 'VIEW_DENTAL_CLAIMS',
};

interface DentalClaimsProps {
  /** The member first has to accept that other rules apply there. */
  asksFirst?: boolean;
}

/** If a partner of the plan handles dental care, its claims are on a separate website. */
export function DentalClaims({ asksFirst = false }: DentalClaimsProps) {
  const texts = useTexts('claims');
  const trackPress = useTrackPress();
  const responseURL = useSelector((root: object) => getDashboardConfig(root)?.urls?.dentalClaims);

  // Tracking belongs to opening, not to the press: with asksFirst, a press alone doesn't reach
  // this code until useLeaveApp calls it.
  const open = (address: string) => {
    trackPress(PRESS, texts.dentalClaimsDesc, { medc_platform: 'medicare' });
    NavigationService.navigate('WebViewPage', { responseURL: address });
  };
  const { leave, terms } = useLeaveApp(open);
  // This has to stay below the hooks, because React expects the same ones in each render, whether
  // or not there is an address.
  if (!responseURL) return null;
  return (
    <Card>
      <AppText variant="heading">{texts.dentalClaimsHeader}</AppText>
      <AppText>
        <AppText
          onPress={() => (asksFirst ? leave(responseURL) : open(responseURL))}
          accessibilityHint={texts.navigateToDentalClaims}
        >
          {texts.dentalClaimsDesc}
        </AppText>
        {` ${texts.dentalClaimsDesc1}`}
      </AppText>
      {terms}
    </Card>
  );
}
