import MapPin from 'lucide-react-native/icons/map-pin';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppButton } from '@/components/buttons/AppButton';
import { Dialog } from '@/components/feedback/Dialog';
import { AppInput } from '@/components/form/AppInput';
import { AppText } from '@/components/text/AppText';
import { Icon } from '@/components/text/Icon';
import { useTexts } from '@/member/texts';
import { colors } from '@/themes/colors';
import { usePlace } from './usePlace';

/** Near which place the member searches, and the way to another one. */
export function PlaceLine() {
  const texts = useTexts('providerSearch');
  const { place, hasHome, goHome, findMe, choose } = usePlace();
  const [isOpen, setOpen] = useState(false);
  const [typed, setTyped] = useState('');
  const [problem, setProblem] = useState('');
  const [isBeyond, setBeyond] = useState(false);

  const names = { currentLocation: texts.myLocation, homeLocation: texts.home };
  const name =
    place && (place.selectedLocation === 'city/zip' ? place.address : names[place.selectedLocation]);
  const close = () => {
    setOpen(false);
    setTyped('');
    setProblem('');
  };
  const submit = async () => {
    if (!typed.trim()) return;
    const found = await choose(typed.trim());
    if (!found) return setProblem(texts.placeUnknown);
    close();
    setBeyond(found.isOutOfState === true);
  };
  return (
    <View style={styles.line}>
      <Icon of={MapPin} size={18} color={colors.core3Standard} />
      <AppText variant="note" style={styles.name}>
        {name ? texts.near.replace('[place]', name) : texts.placeLabel}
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
          <AppButton
            kind="link"
            title={texts.myLocation}
            onPress={() => {
              close();
              void findMe();
            }}
          />
          {hasHome ? (
            <AppButton
              kind="link"
              title={texts.home}
              onPress={() => {
                close();
                goHome();
              }}
            />
          ) : null}
        </Dialog>
      ) : null}
      {isBeyond ? (
        <Dialog
          label={texts.outOfStateTitle}
          title={texts.outOfStateTitle}
          message={texts.outOfStateText}
          onDismiss={() => setBeyond(false)}
          buttons={[
            {
              title: texts.searchAnyway,
              onPress: () => {
                setBeyond(false);
                goHome();
              },
            },
          ]}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flexShrink: 1 },
});
