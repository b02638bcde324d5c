export const routes = {
  documentsAndForms: () => import('./DocumentsContainer'),
  evidenceOfCoverage: () => import('./EvidenceOfCoverageContainer'),
  taxStatements: () => import('./TaxStatementsContainer'),
};
