import { AppButton } from '@/components/buttons/AppButton';
import { useTexts } from '@/member/texts';
import { useTrackPress } from '@/member/useTrackPress';
import { NavigationService } from '@/navigation/NavigationService';
import { sendEvent } from '@/services/analytics';

/** The events for a press, by place. */
const PLACES = {
  card: {
    event: ['CareTeam Card', 'user on clicked on sugget an edit link'],
    subCapability: 'FEEDBACKLOOP_ON_PROVIDER_CARD',
    subSubCapability: 'CLICKED_ON_SUGGEST_AN_EDIT_LINK',
  },
  details: {
    event: ['ProviderDetails Page', 'user on clicked on suggest an edit link'],
    subCapability: 'FEEDBACKLOOP_ON_PROVIDER_DETAILS',
    subSubCapability: 'CLICKED_ON_SUGGEST_AN_EDIT',
  },
} as const;

interface SuggestEditProps {
  provider: { displayName?: string; telephoneNumber?: string };
  /** Where the link is: on a card in a list, or on the provider's own page. */
  on: keyof typeof PLACES;
}

/** Lets members report changed numbers and addresses, because they often notice first. */
export function SuggestEdit({ provider, on }: SuggestEditProps) {
  const trackPress = useTrackPress();
  const { suggestEdit } = useTexts('providerSearch');
  const isOnCard = on === 'card';
  const open = () => {
    const { event, ...place } = PLACES[on];
    sendEvent(event[0], 'suggest an edit scenario', event[1]);
    trackPress({ capability: 'FEEDBACKLOOP_SUGGEST_AN_EDIT', ...place });
    NavigationService.navigate('feedbackTool', {
      providerDeatails: provider,
      ...(!isOnCard && { telephoneNumber: provider.telephoneNumber }),
    });
  };
  return (
    <AppButton
      kind={isOnCard ? 'smallLink' : 'link'}
      title={suggestEdit}
      label={isOnCard ? `${suggestEdit}, ${provider.displayName}` : undefined}
      onPress={open}
    />
  );
}
