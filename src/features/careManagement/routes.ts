export const routes = { careManagement: () => import('./CareManagementContainer') };
