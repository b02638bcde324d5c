import type { Layouts } from '@/module/FeatureModule';
import { needsCover } from '@/module/needsCover';

const caregiverLanding = () => import('./caregivers/CaregiverLanding');
const addCaregiver = () => import('./caregivers/AddCaregiver');

/** The people who look after the member; in `digital`, only those who help with the plan. */
export const layouts = {
  redesign: {
    myCareTeam: () => import('./list/MyCareTeam'),
    ...needsCover({ addPcp: () => import('./physician/AddPcp') }),
    invitetoCareTeam: () => import('./invite/InviteToCareTeam'),
    familyFriendDetail: () => import('./share/FamilyFriendDetail'),
  },
  digital: {
    caregiverLanding,
    addCaregiver,
    // Links may name these: there is no page for one card, and tablets have no form of their own.
    caregiverCard: caregiverLanding,
    addCaregiverTab: addCaregiver,
    confirmation: () => import('./caregivers/Confirmation'),
  },
} satisfies Layouts;
