import { useTexts } from '@/member/texts';
import { useTrackPress } from '@/member/useTrackPress';
import { useModule } from '@/navigation/useModule';
import { sendEvent } from '@/services/analytics';
import type { layouts } from '../screens';

/**
 * Opens the programme's website after a notice, as all buttons on this page do. Most also log which one was pressed.
 */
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
