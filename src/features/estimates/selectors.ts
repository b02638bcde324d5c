import { myCareTeam } from '@/care/state';
import { getCurrentSelectedContract, getPrimaryUser } from '@/member/contracts';
import { getDashboardConfig } from '@/member/memberInfo';
import type { CarePath, ServiceCategory } from '@/services/member/estimateRecords';
import type { Option, Procedure } from '@/services/member/providers';

const care = myCareTeam.read;

/** For whom costs are worked out. */
export const getPartyId = (root: object): string | undefined =>
  getDashboardConfig(root)?.partyId ||
  getCurrentSelectedContract(root)?.partyId ||
  getPrimaryUser(root)?.loggedInPartyId;

const NO_CATEGORIES: readonly ServiceCategory[] = [];
const NO_AREAS: readonly string[] = [];
const NO_PATHS: readonly CarePath[] = [];
const NO_OPTIONS: readonly Option[] = [];
const NO_PROCEDURES: readonly Procedure[] = [];

// What others may read of the newest answers. The pages here ask with `useAnswer`, each for its own.

export const getSosCategoryData = (root: object) =>
  care(root).sosCategoriesSuccess?.categories ?? NO_CATEGORIES;
export const getSosSubCategoryData = (root: object) =>
  care(root).sosSubCategoriesSuccess?.subCategories ?? NO_AREAS;
export const getSosCodesData = (root: object) => care(root).sosCodesSuccess?.carePaths ?? NO_PATHS;
export const getSosSetDefaultsData = (root: object) => care(root).sosSetDefaultsSuccess;
export const getSosCompareEstimatesData = (root: object) => care(root).sosCompareEstimatesSuccess;
export const getSosCostDetailData = (root: object) => care(root).sosCostDetailSuccess;
export const getSosOONCostDetailData = (root: object) => care(root).sosOONCostDetailSuccess;
export const getSosSelectedProvidersData = (root: object) => care(root).sosSelectedProvidersSuccess;

/** The lists that lead to one procedure: category, kind of service, procedure. */
export const getSubCategoryData = (root: object) =>
  care(root).subCategoriesSuccess?.subCategories ?? NO_OPTIONS;
export const getProcedureCodeData = (root: object) =>
  care(root).procedureCodesSuccess?.procedureCodes ?? NO_PROCEDURES;

/** The same for the procedures of one provider. */
export const getProviderProcCategoryData = (root: object) =>
  care(root).providerProcCategoriesSuccess?.categories ?? NO_OPTIONS;
export const getProviderProcSubCategoryData = (root: object) =>
  care(root).providerProcSubCategoriesSuccess?.subCategories ?? NO_OPTIONS;
export const getProviderProcCodeData = (root: object) =>
  care(root).providerProcCodesSuccess?.procedureCodes ?? NO_PROCEDURES;
