import type { PropsWithChildren } from 'react';
import { useSelector } from 'react-redux';
import type { CostTriage } from '@/care/useFindCareEvent';
import { useWantedEvent } from '@/care/useFindCareEvent';
import { useTexts } from '@/member/texts';
import type { ProviderDetailsRecord } from '@/services/member/providerRecords';
import type { Procedure } from '@/services/member/providers';
import { Section } from '../Section';
import { getCostFlow } from '../selectors';
import { ProcedureSearch } from './ProcedureSearch';

interface ProviderToProcedureProps extends PropsWithChildren {
  provider: ProviderDetailsRecord;
  onChoose: (procedure: Procedure) => Promise<void>;
  costTriageValue?: CostTriage;
}

/** Lets the member see the provider's other procedures and their prices. The children are below the button. */
export function ProviderToProcedure(props: ProviderToProcedureProps) {
  const { provider, onChoose, costTriageValue, children } = props;
  const { ptpAccordion } = useTexts('providerSearch');
  const isTriage = useSelector(getCostFlow) === 'triage';
  const tell = useWantedEvent(costTriageValue);
  const count = () =>
    tell(isTriage ? 'FIND_CARE_DETAILS' : 'FIND_CARE_DETAILS_COMMON_COST', 'NEW_COST_DROPDOWN');
  return (
    <Section title={ptpAccordion} onToggle={count}>
      <ProcedureSearch provider={provider} onChoose={onChoose}>
        {children}
      </ProcedureSearch>
    </Section>
  );
}
