import { withScreen } from '@/module/withScreen';

export const routes = {
  findCare: withScreen(
    () => import('./FindCareContainer'),
    () => import('@/features/findCare/start/FindCare'),
    () => import('@/features/findCare/older/OlderFindCare'),
  ),
  findCareVirtualHealth: withScreen(
    () => import('./VirtualHealthContainer'),
    () => import('@/features/providers/virtual/VirtualVisit'),
  ),
  urgentCare: withScreen(
    () => import('./UrgentCareContainer'),
    () => import('@/features/findCare/results/ProviderSearch'),
  ),
  providerDetails: () => import('./ProviderDetailsContainer'),
  providerReviews: () => import('./ProviderReviewsContainer'),
  careTeam: withScreen(
    () => import('./CareTeamContainer'),
    () => import('@/features/careTeam/list/MyCareTeam'),
  ),
  caregiver: () => import('./CaregiverContainer'),
  doctorMatch: withScreen(
    () => import('./DoctorMatchContainer'),
    () => import('@/features/doctorMatch/quiz/FindDoctors'),
  ),
};
