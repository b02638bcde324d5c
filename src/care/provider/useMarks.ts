/*
 * Builds the list of icons and titles that tell one provider from another. Each possible mark is
 * written down with its condition in `isShown`, and the last step drops those whose condition
 * doesn't hold. The conditions come from the provider's own fields, from the member's plan for the
 * preferred mark, and from visitsOf for the marks about office and video.
 */
import Accessibility from 'lucide-react-native/icons/accessibility';
import Anchor from 'lucide-react-native/icons/anchor';
import Award from 'lucide-react-native/icons/award';
import Building2 from 'lucide-react-native/icons/building-2';
import CalendarCheck from 'lucide-react-native/icons/calendar-check';
import Clock from 'lucide-react-native/icons/clock';
import ThumbsUp from 'lucide-react-native/icons/thumbs-up';
import UserRound from 'lucide-react-native/icons/user-round';
import Video from 'lucide-react-native/icons/video';
import { useSelector } from 'react-redux';
import { useTexts } from '@/member/texts';
import type { Drawing } from '@/themes/drawings';
import { getIsPpnEligible, type ProviderFacts } from '../selectors';
import { visitsOf } from './marks';

interface Mark {
  icon: Drawing;
  /** The plan's own picture, which replaces the icon. */
  logo?: string;
  title: string;
  /**
   * Undefined counts as not shown, so optional fields of a provider can be used as they are.
   */
  isShown: boolean | undefined;
  /** An explanation for members who want to know more. */
  meaning?: string;
}

/** What distinguishes a provider from others, starting with what matters most. */
export function useMarks(provider: ProviderFacts, tellsVisits = false): Mark[] {
  const texts = useTexts('providerSearch');
  const { bhVisitOption3VCO, bhCompareInPersonVirtual, bhCompareInPersonOffice } = useTexts('careTeam');
  const hasPreferred = useSelector(getIsPpnEligible);
  // The office and video marks exclude each other. 'video' and 'officeAndVideo' show the same icon
  // with different titles, while 'office' is only mentioned if `tellsVisits` is set.
  const visits = visitsOf(provider);
  // Indicators must be exactly 'Y', so a missing one hides its mark. The anchor needs both its
  // code and the address of its picture.
  const marks: Mark[] = [
    { icon: Clock, title: texts.open24Hours, isShown: provider.open24Hours },
    { icon: ThumbsUp, title: texts.preferred, isShown: hasPreferred && provider.isPpnProvider },
    { icon: Building2, title: bhCompareInPersonOffice, isShown: tellsVisits && visits === 'office' },
    {
      icon: Video,
      logo: provider.virtualCareLogoURL,
      title: visits === 'video' ? bhVisitOption3VCO : bhCompareInPersonVirtual,
      isShown: visits !== 'office',
      meaning: texts.virtualIcon,
    },
    { icon: Award, title: texts.level1, isShown: provider.providerL1Indicator === 'Y' },
    {
      icon: Anchor,
      logo: provider.anchorLogoURL,
      title: texts.anchor,
      isShown: Boolean(provider.anchorLogoCode && provider.anchorLogoURL),
      meaning: texts.anchorIcon,
    },
    { icon: Accessibility, title: texts.accessible, isShown: provider.handicappedAccessIn === 'Y' },
    { icon: CalendarCheck, title: texts.mCC, isShown: provider.MCCIndicator === 'Y' },
    { icon: UserRound, title: texts.pCP, isShown: provider.PCPIndicator === 'Y' },
  ];
  // Filtering keeps the order above, so the most important mark that applies comes first.
  return marks.filter(({ isShown }) => isShown);
}
