import { useSelector } from 'react-redux';
import { SundaySkyCommonLink } from '@/components/video/SundaySkyCommonLink';
import { areFilmsHidden } from '@/features/onboarding/selectors';
import { useTrackPress } from '@/member/useTrackPress';
import { useAnswer } from '@/module/useAnswer';
import { NavigationService } from '@/navigation/NavigationService';
import { benefitCalls } from '../../calls';
import { benefits } from '../../state';

const PHARMACY = ['Pharmacy', 'Farmacia'];

const CONTENT = {
  doctype: 'carousalcard',
  locale: 'en',
  contentPath: 'commercial/coverage-breakdown/sundaysky',
};
const PRESS = {
  capability: 'SUNDAYSKY',
  subCapability: 'PHARMACY_VIDEO',
  subSubCapability: 'PHARMACY_VIDEO_THUMBNAIL_CLICK_COVERAGE_BREAKDOWN',
};

/** A link to the member's personal videos about medicines, on the pharmacy category. */
export function PharmacyVideos({ label }: { label: string }) {
  const trackPress = useTrackPress();
  const areHidden = useSelector(areFilmsHidden);
  const isWanted = PHARMACY.includes(label) && !areHidden;
  const { answer } = useAnswer(
    benefits,
    benefitCalls.getSundaySkyBenefitsContent,
    isWanted ? CONTENT : undefined,
    { takesHeld: true },
  );
  const play = (screen = '') => {
    trackPress(PRESS, '', { link_type: 'medc button', medc_platform: 'medicare' });
    NavigationService.navigate('dedicatedVideoPage', {
      screen,
      cta_location: 'my coverage breakdown',
      showWebView: true,
    });
  };
  return answer?.map(({ visible, pageTitle, header = '' }) =>
    visible ? <SundaySkyCommonLink key={pageTitle} title={header} onPress={() => play(pageTitle)} /> : null,
  );
}
