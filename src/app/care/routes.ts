const careTeam = () => import('./CareTeamContainer');

export const routes = { findCare: () => import('./FindCareContainer'), careTeam, caregiver: careTeam };
