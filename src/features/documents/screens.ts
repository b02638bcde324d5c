/*
 * Maps page names to the functions that import them, separately for each layout. The same name can
 * lead to different pages, as `documentsAndForms` does.
 */
import type { Layouts } from '@/module/FeatureModule';

/**
 * Shared by both layouts, and by the estimates, which open in the same detail page.
 */
const documentsAndFormsDetail = () => import('./detail/DocumentsAndFormsDetail');

/** The pages with the plan's documents. */
export const layouts = {
  digital: {
    documentsAndForms: () => import('./list/DocumentsAndForms'),
    documentsAndFormsDetail,
    EstimatesDetail: documentsAndFormsDetail,
    taxStatements: () => import('./tax/TaxStatements'),
  },
  frog: {
    documentsAndForms: () => import('./older/OlderDocuments'),
    documentsAndFormsDetail,
    reqDocumentsByMail: () => import('./mail/ReqDocumentsByMail'),
    evidenceOfCoverage: () => import('./mail/EvidenceOfCoverage'),
  },
} satisfies Layouts;
