export const routes = {
  findCare: () => import('./FindCareContainer'),
  careTeam: () => import('./CareTeamContainer'),
  caregiver: () => import('./CaregiverContainer'),
};
