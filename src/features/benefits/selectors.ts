import { createSelector } from 'reselect';
import { getLanguageContent } from '@/member/texts';
import type { BenefitSuggestion } from '@/services/member/benefits';
import { login } from '@/session/login';
import { type Benefit, mapBenefit } from './records';
import { benefits } from './state';

const answer = (root: object) => benefits.read(root).benefits;

const GROUPS_WITHOUT_VIDEO_VISITS = ['99996', '99997'];

/** True for plans with video visits of their own, whose members can't use the usual ones. */
export function hideTeledoc(root: object): boolean {
  const plan = login.read(root).setInterstitialContextSuccess?.context.selectedPlan;
  if (plan?.segment === 'Individual Under 65') return Boolean(plan.planName?.includes('myVaska'));
  return GROUPS_WITHOUT_VIDEO_VISITS.includes(plan?.groupNumber ?? '');
}

const OVERVIEW = 'benefits.headers.os.value';
const VIDEO_VISIT = 'benefitstext.vvtelemedviateladoc';
const EXTRA_COVERAGE = 'benefits.extracoverage';

/** Keeps a category's prices, because some plans have both prices and documents. */
const inPapers = (
  priced: readonly Benefit[],
  key: string,
  label: string,
  isAdultDental = false,
): Benefit => ({
  ...mapBenefit({ label: [{ key, text: label }], pdfPage: true, isAdultDental }),
  childBenefit: priced.find(category => category.key === key)?.childBenefit ?? [],
});

/** All categories in the back end's order, without those that have no name. */
export const getBenefits = createSelector([answer], given =>
  (given?.memberBenefit ?? []).map(mapBenefit).filter(({ label }) => label),
);

/** The categories to choose from. Vision and dental categories that consist of documents come last. */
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

/** Identifies the member's personal video. */
export const getMemberUUID = (root: object) => benefits.read(root).sundaySkyVideoDataSuccess?.uuid ?? '';

/** The results of a search, without those that the member can't open. */
export const findSuggested = (
  suggestions: readonly BenefitSuggestion[] = [],
  categories: readonly Benefit[],
) =>
  suggestions.flatMap(({ headerKey, categoryKey }) => {
    const category = categories.find(({ key }) => key === headerKey);
    const found = category?.childBenefit.find(({ key }) => key.trim() === categoryKey.trim());
    return category && found ? { category, found } : [];
  });

/** The results of the latest search. */
export const getBenefitSuggestions = createSelector(
  [(root: object) => benefits.read(root).keywordSuccess?.suggestions, getBenefitList],
  findSuggested,
);
