export const routes = { ageInHub: () => import('./MedicareAgeInContainer') };
