export const routes = {
  findCare: () => import('./FindCareContainer'),
  findCareVirtualHealth: () => import('./VirtualHealthContainer'),
  urgentCare: () => import('./UrgentCareContainer'),
  providerDetails: () => import('./ProviderDetailsContainer'),
  providerReviews: () => import('./ProviderReviewsContainer'),
  careTeam: () => import('./CareTeamContainer'),
  caregiver: () => import('./CaregiverContainer'),
  doctorMatch: () => import('./DoctorMatchContainer'),
};
