import { useModule } from '@/navigation/useModule';

interface Plan {
  isHmo: boolean;
  isMedicare: boolean;
}

interface Generation {
  /** Whether members without a physician are asked to choose one. */
  asksForPhysician: (plan: Plan) => boolean;
  /** The page shows either doctors or places. */
  takesTurns: boolean;
  /** Includes doctors about whom only the location is known. */
  showsNameless: boolean;
  /** Shows two doctors side by side in landscape. */
  pairsDoctors: boolean;
  /** Includes links to the plan's other services and to appointments, with events for them. */
  leadsOn: boolean;
  /** Lets members report wrong details on each card. On the current page, they do so on the doctor's own page. */
  takesHints: boolean;
}

const current: Generation = {
  asksForPhysician: ({ isHmo }) => !isHmo,
  takesTurns: false,
  showsNameless: false,
  pairsDoctors: false,
  leadsOn: true,
  takesHints: false,
};

const older: Generation = {
  asksForPhysician: ({ isHmo, isMedicare }) => isHmo || isMedicare,
  takesTurns: true,
  showsNameless: true,
  pairsDoctors: true,
  leadsOn: false,
  takesHints: true,
};

/** The differences between the current page and the older one, which links request by its layout's name. */
export const useGeneration = () => (useModule().layout === 'frog' ? older : current);
