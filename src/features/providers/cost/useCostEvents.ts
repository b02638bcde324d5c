/*
 * Turns presses on the cost page's controls into analytics. useCostEvents binds the triage value
 * to tell once; countControl then looks a control up in CONTROLS and reports it twice, through
 * sendEvent and through tell.
 */
import type { AccumulatorControl } from '@/care/costs/CostAccumulator';
import { type CostTriage, useWantedEvent } from '@/care/useFindCareEvent';
import { sendEvent } from '@/services/analytics';

interface View {
  isOOS: boolean;
  /** The costs outside the network are shown. */
  isOON: boolean;
  costTriageValue?: CostTriage;
}

/**
 * Each entry holds the link type, the name for the link text and the ending of the step. The
 * satisfies clause makes a new AccumulatorControl without an entry fail to compile.
 */
const CONTROLS = {
  inNetwork: ['tab', 'In-Network', 'IN_NETWORK'],
  preferredNetwork: ['tab', 'Preferred-Network', 'PREFERRED_NETWORK'],
  Member: ['toggle', 'Individual', 'INDIVIDUAL'],
  Family: ['toggle', 'Family', 'FAMILY'],
  glossary: ['button', 'View Plan Glossary', 'PLAN_GLOSSARY'],
} as const satisfies Record<AccumulatorControl, readonly string[]>;

/** Logs the member's actions on the cost page. */
export function useCostEvents({ isOOS, isOON, costTriageValue }: View) {
  const tell = useWantedEvent(costTriageValue);
  return {
    tell,
    /** The back end's name for the current page. */
    page: isOON ? 'FIND_CARE_DETAILS_OON' : isOOS ? 'FIND_CARE_DETAILS_OOS' : 'FIND_CARE_DETAILS',
    countControl(control: AccumulatorControl) {
      const [link_type, name, step] = CONTROLS[control];
      // Tabs report INN even while outside costs are shown. With isOON true and isOOS false,
      // Family tells FIND_CARE_DETAILS_ACCUMS_INS_OON, then FIND_CARE_DETAILS_ACCUMS_FAMILY.
      const network = isOON && link_type !== 'tab' ? 'OON' : 'INN';
      sendEvent('link_click', { link_type, link_text: `INN ${isOOS ? 'OOS' : 'INS'} ${name}` });
      tell(
        `FIND_CARE_DETAILS_ACCUMS_${isOOS ? 'OOS' : 'INS'}_${network}`,
        `FIND_CARE_DETAILS_ACCUMS_${step}`,
      );
    },
  };
}
