/*
 * Draws the button that adds a provider to the care team or takes them off, with useSaveProvider
 * holding the saved state and doing the change.
 */
import Heart from 'lucide-react-native/icons/heart';
import HeartOff from 'lucide-react-native/icons/heart-off';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { type SaveEnd, useSaveProvider } from '@/care/provider/useSaveProvider';
import { getFindCareFlags, type ProviderFacts } from '@/care/selectors';
import { AppButton } from '@/components/buttons/AppButton';
import { useTexts } from '@/member/texts';

interface CareTeamChoiceProps {
  provider: ProviderFacts;
  disabled?: boolean;
  /**
   * Receives the result of a change, so the parent decides what the member sees.
   */
  onEnd: (end: SaveEnd) => void;
}

/** Adds the provider to the care team or removes them. Older employers' plans have no care team. */
export function CareTeamChoice({ provider, disabled, onEnd }: CareTeamChoiceProps) {
  const texts = useTexts('providerSearch');
  const flags = useSelector(getFindCareFlags);
  // The hook runs before the early return below, as React needs the same hooks in each render.
  const { isSaved, maySave, toggle } = useSaveProvider(provider, {
    onEnd,
    addressKey: provider.providerLocationKey,
  });
  // Any one of these hides the button completely, whereas disabled leaves it visible.
  if (!maySave || flags?.isLegacyASO || flags?.isLegacyMPP) return null;
  return (
    <AppButton
      kind="smallOutlined"
      icon={isSaved ? HeartOff : Heart}
      title={isSaved ? texts.removeFromCare : texts.addToCare8}
      disabled={disabled}
      onPress={toggle}
      style={styles.choice}
    />
  );
}

/**
 * Takes an equal share of the width when it stands in a row with other flexible items.
 */
const styles = StyleSheet.create({ choice: { flex: 1 } });
