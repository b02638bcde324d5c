export const routes = {
  findCare: () => import('./FindCareContainer'),
  urgentCare: () => import('./UrgentCareContainer'),
  providerDetails: () => import('./ProviderDetailsContainer'),
  careTeam: () => import('./CareTeamContainer'),
  caregiver: () => import('./CaregiverContainer'),
};
