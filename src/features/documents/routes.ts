/*
 * Joins each route's container with the pages that belong to it. They are passed as functions, so
 * no page is imported until its function is called.
 */
import { withScreen } from '@/module/withScreen';

export const routes = {
  documentsAndForms: withScreen(
    () => import('./DocumentsContainer'),
    () => import('./list/DocumentsAndForms'),
    () => import('./older/OlderDocuments'),
  ),
  evidenceOfCoverage: withScreen(
    () => import('./EvidenceOfCoverageContainer'),
    () => import('./mail/EvidenceOfCoverage'),
  ),
  taxStatements: withScreen(
    () => import('./TaxStatementsContainer'),
    () => import('./tax/TaxStatements'),
  ),
};
