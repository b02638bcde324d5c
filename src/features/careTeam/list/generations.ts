import { useModule } from '@/navigation/useModule';

interface Plan {
  isHmo: boolean;
  isMedicare: boolean;
}

interface Generation {
  /** Who is asked to choose a physician when they have none. */
  asksForPhysician: (plan: Plan) => boolean;
  /** Doctors and places take turns on the page. */
  takesTurns: boolean;
  /** Leads to the plan's other services, to the choice of another physician, and to appointments. */
  leadsOn: boolean;
}

const current: Generation = {
  asksForPhysician: ({ isHmo }) => !isHmo,
  takesTurns: false,
  leadsOn: true,
};

const older: Generation = {
  asksForPhysician: ({ isHmo, isMedicare }) => isHmo || isMedicare,
  takesTurns: true,
  leadsOn: false,
};

/** In what the older page of the care team differs. Links ask for it by the name of its layout. */
export const useGeneration = () => (useModule().layout === 'frog' ? older : current);
