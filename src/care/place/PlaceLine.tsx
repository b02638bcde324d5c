import House from 'lucide-react-native/icons/house';
import LocateFixed from 'lucide-react-native/icons/locate-fixed';
import MapPin from 'lucide-react-native/icons/map-pin';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppButton } from '@/components/buttons/AppButton';
import { LinkRow } from '@/components/buttons/LinkRow';
import { RowCard } from '@/components/cards/Card';
import { Dialog } from '@/components/feedback/Dialog';
import { AppInput } from '@/components/form/AppInput';
import { AppText } from '@/components/text/AppText';
import { Icon } from '@/components/text/Icon';
import { useTexts } from '@/member/texts';
import { colors } from '@/themes/colors';
import type { SelectedLocation } from '../slice/searchState';
import { OutOfStateDialog } from './OutOfStateDialog';
import { usePlace } from './usePlace';

interface PlaceLineProps {
  /** Nothing can be shown without a place: the member is asked where nobody else tells. */
  isNeeded?: boolean;
  /** Told when the member has named another place, and in which way. */
  onNamed?: (way: SelectedLocation['selectedLocation']) => void;
  /** Says at once what members can do out of the plan's state. False where the page says it when they go on. */
  tellsAway?: boolean;
}

/** Near which place the member searches, and the way to another one. */
export function PlaceLine({ isNeeded = false, onNamed, tellsAway = true }: PlaceLineProps) {
  const texts = useTexts('providerSearch');
  const { place, isOff, isUnknown, goHome, findMe, choose } = usePlace();
  const [isOpen, setOpen] = useState(false);
  const [typed, setTyped] = useState('');
  const [problem, setProblem] = useState('');
  const [isBeyond, setBeyond] = useState(false);

  const names = { currentLocation: texts.myLocation, homeLocation: texts.home };
  const name =
    place && (place.selectedLocation === 'city/zip' ? place.address : names[place.selectedLocation]);
  const [wasAsked, setAsked] = useState(false);
  if (isNeeded && isUnknown && !wasAsked) {
    setAsked(true);
    setOpen(true);
  }
  const close = () => {
    setOpen(false);
    setTyped('');
    setProblem('');
  };
  const submit = async () => {
    if (!typed.trim()) return;
    const found = await choose(typed.trim());
    if (!found || found.isLost) return setProblem(found ? texts.placeLost : texts.placeUnknown);
    close();
    onNamed?.('city/zip');
    setBeyond(found.isOutOfState === true);
  };
  return (
    <View style={styles.line}>
      <Icon of={MapPin} size={18} color={colors.core3Standard} />
      <AppText variant="note" style={styles.name}>
        {name ? texts.near.replace('[place]', name) : isUnknown ? texts.placeMissing : texts.findingPlace}
      </AppText>
      <AppButton kind="smallLink" title={texts.changePlace} onPress={() => setOpen(true)} />
      {isOpen ? (
        <Dialog
          label={texts.placeLabel}
          title={texts.placeLabel}
          onDismiss={close}
          closable
          buttons={[{ title: texts.searchHere, onPress: submit }]}
        >
          <AppInput
            label={texts.placeHint}
            value={typed}
            error={problem}
            onChangeText={text => {
              setTyped(text);
              setProblem('');
            }}
            onSubmitEditing={submit}
          />
          <RowCard>
            <LinkRow
              icon={LocateFixed}
              title={texts.searchWhereIAm}
              note={isOff ? texts.permissionDenied : undefined}
              onPress={() => {
                close();
                onNamed?.('currentLocation');
                void findMe().then(found => setBeyond(found?.isOutOfState === true));
              }}
            />
            {goHome ? (
              <LinkRow
                icon={House}
                title={texts.searchAtHome}
                onPress={() => {
                  close();
                  onNamed?.('homeLocation');
                  goHome();
                }}
              />
            ) : null}
          </RowCard>
        </Dialog>
      ) : null}
      {isBeyond && tellsAway ? <OutOfStateDialog onClose={() => setBeyond(false)} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flexShrink: 1 },
});
