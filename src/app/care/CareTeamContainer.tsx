import { useCostsWhileShown } from '@/care/search/useCostsWhileShown';
import { useAccountRules } from '@/member/account/useAccountRules';
import { FeatureHost, type LinkedLayout } from '@/module/FeatureHost';
import { layouts } from './screens';

interface CareTeamParams extends LinkedLayout {
  /** The first days with a plan ("ubyp") and the doctor match may open any screen. */
  comingFrom?: string;
  comingFromPDM?: boolean;
  /** For whom a doctor is chosen, if not for the member: that person's number in the contract. */
  personNum?: string;
}

const OPEN_TO_ALL = ['addPcp', 'invitetoCareTeam', 'virtualVisit'];

/** All other screens that a link may name lead to the care team's first one. */
const screenOf = ({ screen = '', comingFrom, comingFromPDM }: CareTeamParams) =>
  comingFrom === 'ubyp' || comingFromPDM || OPEN_TO_ALL.includes(screen) ? screen : undefined;

export default function CareTeamContainer({ layout, screen, ...params }: CareTeamParams) {
  useCostsWhileShown();
  useAccountRules();
  return (
    <FeatureHost
      name="CareTeam"
      layouts={layouts}
      link={{ layout, screen }}
      layoutOf={() => 'redesign'}
      screen={screenOf({ screen, ...params })}
      params={params}
    />
  );
}
