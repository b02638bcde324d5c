import { useTexts } from '@/member/texts';
import { useTrackPress } from '@/member/useTrackPress';
import { sendEvent } from '@/services/analytics';
import { useRewardsLink } from '../useRewardsLink';

/** Every button of the page opens the programme; most tell which one it was. */
export function useHealthyLink() {
  const { healthyProgramLink } = useTexts('rewards');
  const openLink = useRewardsLink();
  const trackPress = useTrackPress();
  return (medc_name?: string, spelling?: Readonly<Record<string, string>>) => {
    openLink(healthyProgramLink);
    if (!medc_name) return;
    trackPress({
      capability: 'REWARDS',
      subCapability: 'HEALTHY_VASKA_REWARDS',
      subSubCapability: medc_name,
    });
    sendEvent('link_click', {
      medc_platform: 'medicare',
      medc_feature: 'REWARDS',
      medc_page: 'HEALTHY_VASKA_REWARDS',
      medc_name,
      ...spelling,
    });
  };
}
