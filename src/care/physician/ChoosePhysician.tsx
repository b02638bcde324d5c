import { AppButton } from '@/components/buttons/AppButton';
import { useTexts } from '@/member/texts';
import type { ProviderFacts } from '../selectors';
import type { useChoosePhysician } from './useChoosePhysician';

interface ChoosePhysicianProps {
  provider: ProviderFacts;
  choice: Pick<ReturnType<typeof useChoosePhysician>, 'choose' | 'isRunning'>;
}

/** Makes this provider the one whom the member sees first, unless they are already. */
export function ChoosePhysician({ provider, choice }: ChoosePhysicianProps) {
  const { choosePcp } = useTexts('careTeam');
  if (provider.isCurrentPCP) return null;
  return (
    <AppButton
      kind="outlined"
      title={choosePcp}
      label={`${choosePcp}, ${provider.displayName}`}
      busy={choice.isRunning(provider)}
      onPress={() => choice.choose(provider)}
    />
  );
}
