/*
 * Lets the member switch between the networks of a plan, or names the single one there is. It
 * keeps no choice itself: the parent passes the selected network and hears of a new one through
 * onSelect.
 */
import { DropDownButton } from '@/components/form/DropDownButton';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { sendEvent } from '@/services/analytics';
import type { Network } from './selectors';

interface NetworkChoiceProps {
  networks: readonly Network[];
  selected: Network;
  onSelect: (network: Network) => void;
}

/** Chooses the network. If the plan has only one, just shows its name. */
export function NetworkChoice({ networks, selected, onSelect }: NetworkChoiceProps) {
  const texts = useTexts('deductibles');
  // The Record type makes a network without a name here a compile error.
  const names: Record<Network, string> = {
    inNetwork: texts.inNetwork,
    outNetwork: texts.outOfNetwork,
    tier1Network: texts.tierOne,
    tier2Network: texts.tierTwo,
    pnNetwork: texts.preferredNetwork,
  };
  // An empty list also ends here and gives an empty text.
  if (networks.length < 2)
    return <AppText variant="small">{networks.map(network => names[network])}</AppText>;
  return (
    <DropDownButton
      face="box"
      title={texts.network}
      entries={networks.map(value => ({ label: names[value], value }))}
      selected={selected}
      onSelect={({ value }) => {
        sendEvent('Benefits scenario', 'deductibles', 'accumulator list');
        onSelect(value);
      }}
    />
  );
}
