/*
 * Condenses the app's state into one flat record, so that the rules that follow a press can be
 * plain functions of the press and these facts. getFacts reads the root state anew on each call
 * and keeps nothing, so a record shows the moment of its call and doesn't change with the state
 * later.
 */
import { careManagement } from '@/member/careManagement';
import { getNavigationData } from '@/member/links/navigationKeys';
import { canEdit } from '@/member/plan/canEdit';
import { getCurrentSelectedContract } from '@/member/plan/contracts';
import { getDashboardConfig, getPermissions } from '@/member/plan/memberInfo';
import { member } from '@/member/plan/olderMember';
import { getLanguageContent } from '@/member/texts';
import type { NavigationKeys } from '@/services/member/configuration';
import type { Language } from '@/services/member/session';
import { getRoute, type Route } from '@/services/platform';
import { settings } from '@/session/settings';

/** Everything that determines where a press leads. */
export interface Facts {
  navigation?: NavigationKeys;
  route: Route;
  isDigitalPlatform: boolean;
  /**
   * False until an eligibility answer has arrived with exactly true, so a state that is still
   * loading counts as not eligible.
   */
  isCareEligible: boolean;
  /**
   * Undefined as long as the member's visibility rules are missing; the renewal page then gets
   * `renewal: undefined`.
   */
  isPlanRenewed?: boolean;
  /** Some delegates may see the care plan's cards, but not use them. */
  mayEditCards: boolean;
  email?: string;
  language: Language;
  /** Texts that are passed on with a press. */
  ineligibleLinkout: string;
  urgentCareCenters: string;
}

export function getFacts(root: object): Facts {
  const texts = getLanguageContent(root);
  return {
    navigation: getNavigationData(root),
    route: getRoute(),
    isDigitalPlatform: getCurrentSelectedContract(root)?.isDigitalPlatform ?? false,
    isCareEligible: careManagement.read(root).eligibilitySuccess?.data?.isEligible === true,
    isPlanRenewed: member.read(root).visibilityRules?.isPreBillPlanRenewed,
    mayEditCards: canEdit(getPermissions(root), 'carouselActions'),
    email: getDashboardConfig(root)?.email?.email,
    language: settings.read(root).languagePreference,
    ineligibleLinkout: texts.careManagement.ineligibleLinkout,
    urgentCareCenters: texts.careTeam.urgentCareCenters,
  };
}
