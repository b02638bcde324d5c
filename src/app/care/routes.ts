export const routes = {
  findCare: () => import('./FindCareContainer'),
  findCareVirtualHealth: () => import('./VirtualHealthContainer'),
  urgentCare: () => import('./UrgentCareContainer'),
  providerDetails: () => import('./ProviderDetailsContainer'),
  careTeam: () => import('./CareTeamContainer'),
  caregiver: () => import('./CaregiverContainer'),
};
