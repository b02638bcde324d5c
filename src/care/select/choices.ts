import { createSelector } from 'reselect';
import type { Choice, QuickLink } from '@/services/member/findCareChoices';
import { ALL_IN_SPANISH, ALL_SPECIALTIES } from '../kinds/codes';
import { myCareTeam } from '../state';

type State = typeof myCareTeam.initialState;

const NO_CHOICES: readonly Choice[] = [];

/** Reads the list in an answer. If there is none, always returns the same empty list, so that selectors stay stable. */
const listOf =
  <Item>(read: (state: State) => readonly Item[] | null | undefined, none: readonly Item[] = []) =>
  (root: object) =>
    read(myCareTeam.read(root)) ?? none;

export const getSmartSearchCategoryData = listOf(
  state => state.smartSearchCategoriesSuccess?.data,
  NO_CHOICES,
);
/** The kinds of provider to which a quick link leads. */
export const getSubCategoryCode = listOf(state => state.subCategorySuccess?.data);
/** The links that start a search. */
export const getTriageCategoryType = listOf<QuickLink>(state => state.quickLinkCodeSuccess?.data);
export const getFooterLinks = listOf(state => state.footerLinksSuccess?.data);

/** Kinds of provider, such as "Primary Care". */
export const getCategoryCodesData = createSelector(
  [listOf(state => state.findCareCategoryCodesSuccess?.provider?.planCategoryList)],
  categories =>
    categories.map(({ categoryName, categoryCode }) => ({
      label: categoryName ?? '',
      value: categoryCode ?? '',
    })),
);

/** The specialties of these kinds. */
export const getSubCategoryCodesData = createSelector(
  [listOf(state => state.findCareSubCategoryCodesSuccess?.subCategoryCode?.planSubCategoryList)],
  specialties =>
    specialties.map(({ subCategoryName, subCategoryCode }) => ({
      label: subCategoryName ?? '',
      value: subCategoryCode === ALL_IN_SPANISH ? ALL_SPECIALTIES : (subCategoryCode ?? ''),
    })),
);
