import type { Layouts } from '@/module/FeatureModule';

const documentsAndFormsDetail = () => import('./detail/DocumentsAndFormsDetail');
const documentsAndForms = () => import('./list/DocumentsAndForms');

/** The papers of the plan. */
export const layouts = {
  digital: {
    documentsAndForms,
    documentsAndFormsDetail,
    EstimatesDetail: documentsAndFormsDetail,
    taxStatements: () => import('./tax/TaxStatements'),
  },
} satisfies Layouts;
