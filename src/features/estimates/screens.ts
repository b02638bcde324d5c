/*
 * Maps the names of the estimate screens to functions that import their pages, so a page's module
 * is loaded when its function is called and not with this table. The keys are the names used for
 * navigation, so renaming one means changing its callers too.
 */
import type { Layouts } from '@/module/FeatureModule';

/** Prices of care before there is a bill, for one service or a whole treatment. */
export const layouts = {
  redesign: {
    CostEstimateSOS: () => import('./steps/CostEstimateSOS'),
    CostEstimate: () => import('./single/CostEstimate'),
    CustomLocationPage: () => import('./steps/CustomLocationPage'),
    CostEstimateServiceSelect: () => import('./steps/CostEstimateServiceSelect'),
    CostEstimateServiceCategory: () => import('./steps/CostEstimateServiceCategory'),
    CarePathSelection: () => import('./steps/CarePathSelection'),
    costEstimateCategory: () => import('./single/CostEstimateCategory'),
    // Opens the same page as `costEstimateCategory`; both names have to keep working for
    // navigation.
    CostEstimateSubCategory: () => import('./single/CostEstimateCategory'),
    AccurateCostEstimate: () => import('./builder/AccurateCostEstimate'),
    AddHospitalPreviliges: () => import('./choice/AddHospitalPreviliges'),
    CompareEstimatesPage: () => import('./compare/CompareEstimatesPage'),
    CostEstimateResults: () => import('./results/CostEstimateResults'),
    CostSummary: () => import('./results/CostSummary'),
    HowThisApplies: () => import('./results/HowThisApplies'),
    SelectedProviders: () => import('./results/SelectedProviders'),
  },
} satisfies Layouts;
