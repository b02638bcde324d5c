import type { Layouts } from '@/module/FeatureModule';
import { needsCover } from '@/module/needsCover';

const caregiverLanding = () => import('./caregivers/CaregiverLanding');
const addCaregiver = () => import('./caregivers/AddCaregiver');

/** The pages about the care team. `digital` only has those for caregivers. */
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
    // Links use these names too, although cards have no page of their own, and tablets have the same form as phones.
    caregiverCard: caregiverLanding,
    addCaregiverTab: addCaregiver,
    confirmation: () => import('./caregivers/Confirmation'),
  },
} satisfies Layouts;
