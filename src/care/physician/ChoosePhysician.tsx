import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { hasSuccessor } from '../careTeam';
import type { ProviderFacts } from '../selectors';
import type { useChoosePhysician } from './useChoosePhysician';

interface ChoosePhysicianProps {
  provider: ProviderFacts;
  choice: Pick<ReturnType<typeof useChoosePhysician>, 'choose' | 'isRunning' | 'title' | 'needsNone'>;
}

/** The code of providers who take no new patients. */
const CLOSED = 'CL';

/**
 * Makes this provider the primary care physician of the member or a relative. Hidden if they already are, or can't be.
 */
export function ChoosePhysician({ provider, choice }: ChoosePhysicianProps) {
  // If the member has chosen another doctor for later, they can still change their mind and stay.
  const mayStay = useSelector((root: object) => hasSuccessor(root, provider));
  if (choice.needsNone) return null;
  if ((provider.isCurrentPCP && !mayStay) || provider.acceptingNewPatientsCode === CLOSED) return null;
  return (
    <AppButton
      kind="outlined"
      title={choice.title}
      label={`${choice.title}, ${provider.displayName}`}
      busy={choice.isRunning(provider)}
      onPress={() => choice.choose(provider)}
      style={styles.choice}
    />
  );
}

const styles = StyleSheet.create({ choice: { marginVertical: 8 } });
