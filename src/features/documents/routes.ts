export const routes = {
  documentsAndForms: () => import('./DocumentsContainer'),
  taxStatements: () => import('./TaxStatementsContainer'),
};
