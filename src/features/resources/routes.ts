/**
 * Loads the page on demand; both route names share this loader.
 */
const resources = () => import('./ResourcesContainer');

export const signedOutRoutes = { resources, overResources: resources };
