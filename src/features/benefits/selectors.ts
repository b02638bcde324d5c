import { getLanguageContent } from '@/member/texts';
import type { BenefitSuggestion } from '@/services/member/benefits';
import { login } from '@/session/login';
import { createSelector } from '@/slices/createSelector';
import { type Benefit, mapBenefit } from './records';
import { benefits } from './state';

const answer = (root: object) => benefits.read(root).benefits;

const GROUPS_WITHOUT_VIDEO_VISITS = ['99996', '99997'];

/** Some plans have video visits of their own, so that the usual ones are not for their members. */
export function hideTeledoc(root: object): boolean {
  const plan = login.read(root).setInterstitialContextSuccess?.context.selectedPlan;
  if (plan?.segment === 'Individual Under 65') return Boolean(plan.planName?.includes('myVaska'));
  return GROUPS_WITHOUT_VIDEO_VISITS.includes(plan?.groupNumber ?? '');
}

const OVERVIEW = 'benefits.headers.os.value';
const VIDEO_VISIT = 'benefitstext.vvtelemedviateladoc';
const EXTRA_COVERAGE = 'benefits.extracoverage';

/** Some plans name prices too. */
const inPapers = (
  priced: readonly Benefit[],
  key: string,
  label: string,
  isAdultDental = false,
): Benefit => ({
  ...mapBenefit({ label: [{ key, text: label }], pdfPage: true, isAdultDental }),
  childBenefit: priced.find(category => category.key === key)?.childBenefit ?? [],
});

/** All categories as the back end has them. What has no name tells nothing. */
export const getBenefits = createSelector([answer], given =>
  (given?.memberBenefit ?? []).map(mapBenefit).filter(({ label }) => label),
);

/** The categories to choose from. Eyes and teeth that the plan looks after in papers of their own come last. */
export const getBenefitList = createSelector(
  [
    getBenefits,
    (root: object) => answer(root)?.planInfo,
    hideTeledoc,
    (root: object) => getLanguageContent(root).benefits,
  ],
  (categories, planInfo, hidesVideoVisit, texts): Benefit[] => {
    if (!categories.length) return [];
    const hasVision = planInfo?.integratedPediatricVisionIndicator === 'Yes';
    const isAdultVision = planInfo?.integratedAdultVisionIndicator === 'Yes';
    const isAdultDental = planInfo?.integratedAdultDentalIndicator === 'Yes';
    const hasDental = isAdultDental || planInfo?.integratedPediatricDentalIndicator === 'Yes';
    const papers = [
      ...(hasVision ? [inPapers(categories, 'vision', texts.vision, isAdultVision)] : []),
      ...(hasDental ? [inPapers(categories, 'dental', texts.dental, isAdultDental)] : []),
    ];
    const shown = categories.filter(
      ({ key }) => key && key !== EXTRA_COVERAGE && papers.every(other => other.key !== key),
    );
    return [
      ...shown.map(category =>
        hidesVideoVisit && category.key === OVERVIEW
          ? { ...category, childBenefit: category.childBenefit.filter(({ key }) => key !== VIDEO_VISIT) }
          : category,
      ),
      ...papers,
    ];
  },
);

/** Names the video that was made for the member. */
export const getMemberUUID = (root: object) => benefits.read(root).sundaySkyVideoDataSuccess?.uuid ?? '';

/** What a search has found, as far as the member can open it. */
export const findSuggested = (
  suggestions: readonly BenefitSuggestion[] = [],
  categories: readonly Benefit[],
) =>
  suggestions.flatMap(({ headerKey, categoryKey }) => {
    const category = categories.find(({ key }) => key === headerKey);
    const found = category?.childBenefit.find(({ key }) => key.trim() === categoryKey.trim());
    return category && found ? { category, found } : [];
  });

/** What the last search has found. */
export const getBenefitSuggestions = createSelector(
  [(root: object) => benefits.read(root).keywordSuccess?.suggestions, getBenefitList],
  findSuggested,
);
