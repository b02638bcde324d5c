export const routes = { healthStatements: () => import('./HealthStatementsContainer') };
