import Navigation from 'lucide-react-native/icons/navigation';
import Phone from 'lucide-react-native/icons/phone';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTexts } from '@/member/texts';
import { AppButton } from '../buttons/AppButton';
import { handleMaps, type Place } from './handleMaps';
import { useCall } from './useCall';

interface ReachPlaceProps extends PropsWithChildren {
  /** The person or place that screen readers name with the buttons. */
  name: string;
  telephoneNumber?: string | null;
  /** Directions are only offered if it has a street. */
  place?: Place;
  onCall?: () => void;
}

/** A call, directions, and other quick actions for a person or place. */
export function ReachPlace({ name, telephoneNumber, place, onCall, children }: ReachPlaceProps) {
  const texts = useTexts('providerSearch');
  const call = useCall();
  return (
    <View style={styles.actions}>
      {telephoneNumber ? (
        <AppButton
          kind="smallLink"
          icon={Phone}
          title={texts.call}
          label={`${texts.call} ${name}`}
          onPress={() => {
            onCall?.();
            call(telephoneNumber);
          }}
        />
      ) : null}
      {place?.addressLine1 ? (
        <AppButton
          kind="smallLink"
          icon={Navigation}
          title={texts.getDirections}
          label={`${texts.getDirections}, ${name}`}
          onPress={() => handleMaps(place)}
        />
      ) : null}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  actions: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 18 },
});
