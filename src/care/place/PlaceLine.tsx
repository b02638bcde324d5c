import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppButton } from '@/components/buttons/AppButton';
import { Dialog } from '@/components/feedback/Dialog';
import { AppInput } from '@/components/form/AppInput';
import { AppText } from '@/components/text/AppText';
import { useRoomFor } from '@/components/text/useRoomFor';
import { useTexts } from '@/member/texts';
import { fill } from '@/texts/fill';
import type { SelectedLocation } from '../calls/searchState';
import { KnownPlaces } from './KnownPlaces';
import { OutOfStateDialog } from './OutOfStateDialog';
import { useNamedPlace } from './useNamedPlace';
import { usePlace } from './usePlace';

interface PlaceLineProps {
  /** Begins at the member's home, not where their device is. */
  isAtHome?: boolean;
  /** The page needs a place, so the member is asked for one if neither the device nor the account provides it. */
  isNeeded?: boolean;
  /** Called when the member has chosen another place, with the way in which they did. */
  onNamed?: (way: SelectedLocation['selectedLocation']) => void;
  /** Shows the options outside the plan's state immediately. False if the page shows them when the member continues. */
  tellsAway?: boolean;
  /** Opens a page for choosing a place. By default, a dialog opens. */
  onChange?: () => void;
}

/** Shows the place of the search, with a link to change it. */
export function PlaceLine(props: PlaceLineProps) {
  const { isAtHome, isNeeded = false, onNamed, tellsAway = true, onChange } = props;
  const texts = useTexts('providerSearch');
  const room = useRoomFor(130);
  const { place, isOff, isUnknown, goHome, before, goBack, findMe, choose } = usePlace(isAtHome);
  const [open, setOpen] = useState<'wanted' | 'needed'>();
  const [isBeyond, setBeyond] = useState(false);
  const { field, submit, clear } = useNamedPlace(choose, found => {
    setOpen(undefined);
    onNamed?.('city/zip');
    setBeyond(found.isOutOfState === true);
  });

  const names = { currentLocation: texts.myLocation, homeLocation: texts.home };
  const nameOf = ({ selectedLocation, address }: SelectedLocation) =>
    selectedLocation === 'city/zip' ? address : names[selectedLocation];
  const name = place && nameOf(place);
  const [wasAsked, setAsked] = useState(false);
  if (isNeeded && isUnknown && !wasAsked) {
    setAsked(true);
    setOpen('needed');
  }
  // The address has arrived late, so the question is no longer needed.
  if (open === 'needed' && place && !field.value) setOpen(undefined);
  const close = () => {
    setOpen(undefined);
    clear();
  };
  return (
    <View>
      <View style={styles.line}>
        <AppText variant="note" style={room}>
          {name ? fill(texts.near, { place: name }) : isUnknown ? texts.placeMissing : texts.findingPlace}
        </AppText>
        <AppButton
          kind="smallLink"
          title={texts.changePlace}
          onPress={onChange ?? (() => setOpen('wanted'))}
          style={styles.link}
        />
      </View>
      {before ? (
        <AppButton
          kind="smallLink"
          title={fill(texts.backToPlace, { place: nameOf(before) })}
          onPress={goBack}
          style={styles.back}
        />
      ) : null}
      {open ? (
        <Dialog
          label={texts.placeLabel}
          title={texts.placeLabel}
          onDismiss={close}
          closable
          buttons={[{ title: texts.searchHere, onPress: submit }]}
        >
          <AppInput {...field} />
          <KnownPlaces
            isOff={isOff}
            onFindMe={() => {
              close();
              onNamed?.('currentLocation');
              void findMe().then(found => setBeyond(found?.isOutOfState === true));
            }}
            onGoHome={
              goHome &&
              (() => {
                close();
                onNamed?.('homeLocation');
                goHome();
              })
            }
          />
        </Dialog>
      ) : null}
      {isBeyond && tellsAway ? <OutOfStateDialog onClose={() => setBeyond(false)} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 10 },
  /** The touch areas are higher than the text. */
  link: { marginVertical: -10 },
  back: { alignSelf: 'flex-start', marginTop: 10 },
});
