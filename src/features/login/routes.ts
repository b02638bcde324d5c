export const signedOutRoutes = { login: () => import('./LoginContainer') };
