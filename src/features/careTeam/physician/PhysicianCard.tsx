import { FoundProvider } from '@/care/provider/FoundProvider';
import type { ProviderRecord } from '@/care/selectors';
import { AppButton } from '@/components/buttons/AppButton';
import { useTexts } from '@/member/texts';
import type { CareScreens } from '@/navigation/screenTables';
import { useModule } from '@/navigation/useModule';
import type { usePhysicians } from './usePhysicians';

export interface Choice {
  choose: (provider: ProviderRecord) => void;
  isRunning: (provider: ProviderRecord) => boolean;
}

interface PhysicianCardProps {
  provider: ProviderRecord;
  number: number;
  found: Pick<ReturnType<typeof usePhysicians>, 'isPricing' | 'reviewOf'>;
  choice: Choice;
}

/** A doctor whom the member can see first from now on. */
export function PhysicianCard({ provider, number, found, choice }: PhysicianCardProps) {
  const { choosePcp } = useTexts('careTeam');
  const { forVisit } = useTexts('providerSearch');
  const { navigate } = useModule<CareScreens>();
  return (
    <FoundProvider
      provider={provider}
      number={number}
      isPricing={found.isPricing}
      costNote={forVisit}
      review={found.reviewOf(provider)}
      onPress={() => navigate('providerDetails', { data: provider })}
    >
      {provider.isCurrentPCP ? null : (
        <AppButton
          kind="outlined"
          title={choosePcp}
          label={`${choosePcp}, ${provider.displayName}`}
          busy={choice.isRunning(provider)}
          onPress={() => choice.choose(provider)}
        />
      )}
    </FoundProvider>
  );
}
