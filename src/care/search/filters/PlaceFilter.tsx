import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import { PlaceLine } from '@/care/place/PlaceLine';
import { useChosenPlace } from '@/care/place/useChosenPlace';
import { AppButton } from '@/components/buttons/AppButton';
import { useTexts } from '@/member/texts';
import { sendEvent } from '@/services/analytics';
import { fill } from '@/texts/fill';

const COUNTED = {
  'city/zip': 'user entered different address',
  currentLocation: 'user successfully updated current locationcurrentLocation',
  homeLocation: 'user successfully updated home locationhomeLocation',
};

/** Filters begin at the member's home. Who searched elsewhere is one press away from there. */
export function PlaceFilter() {
  const texts = useTexts('providerSearch');
  const { place, goHome, choose } = useChosenPlace();
  const [before] = useState(place);
  const begin = useEffectEvent(() => goHome?.());
  useEffect(() => begin(), []);
  const isElsewhere =
    before && before.selectedLocation !== 'homeLocation' && place?.address !== before.address;
  return (
    <>
      <PlaceLine onNamed={way => sendEvent('find care scenario', 'advance search', COUNTED[way])} />
      {isElsewhere ? (
        <AppButton
          kind="smallLink"
          title={fill(texts.backToPlace, {
            place: before.selectedLocation === 'currentLocation' ? texts.myLocation : before.address,
          })}
          onPress={() => choose(before)}
          style={styles.back}
        />
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({ back: { alignSelf: 'flex-start' } });
