import { useTexts } from '@/member/texts';
import { useTrackPress } from '@/member/useTrackPress';
import { useModule } from '@/navigation/useModule';
import { sendEvent } from '@/services/analytics';
import type { layouts } from '../screens';

/** Every button of the page leads to the programme's own site, after a notice; most tell which one it was. */
export function useHealthyLink() {
  const { healthyProgramLink } = useTexts('rewards');
  const { navigate } = useModule<typeof layouts.digital>();
  const trackPress = useTrackPress();
  return (medc_name?: string, spelling?: Readonly<Record<string, string>>) => {
    navigate('thirdPartyDisclaimer', { data: { link: healthyProgramLink } });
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
