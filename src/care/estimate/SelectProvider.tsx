import { StyleSheet } from 'react-native';
import { AppButton } from '@/components/buttons/AppButton';
import { ErrorMessage } from '@/components/form/ErrorMessage';
import { useTexts } from '@/member/texts';
import type { ServiceOfEstimate } from '../search/wanted';
import type { ProviderFacts } from '../selectors';
import { useSelectProvider } from './useSelectProvider';

interface SelectProviderProps {
  provider: ProviderFacts;
  service: ServiceOfEstimate;
  kind?: 'hospital';
}

/** Chooses this provider for one part of a treatment. */
export function SelectProvider({ provider, service, kind }: SelectProviderProps) {
  const texts = useTexts('setsOfServicesCompare');
  const { select, isSaving, problem } = useSelectProvider(service);
  return (
    <>
      {/* Above the button, because a message below it could be off the screen. */}
      {problem ? <ErrorMessage>{texts[problem]}</ErrorMessage> : null}
      <AppButton
        kind="outlined"
        title={texts.selectProvider}
        label={`${texts.selectProvider}, ${provider.displayName ?? ''}`}
        disabled={isSaving}
        onPress={() => select(provider, kind)}
        style={styles.choice}
      />
    </>
  );
}

const styles = StyleSheet.create({ choice: { marginTop: 8 } });
