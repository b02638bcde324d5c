/*
 * Lets the member set the place for the search by typing it, by using the device's position or by
 * going home. A typed place and a position both end in goOn, which closes the page or, outside the
 * plan's state, opens a dialog with ways to continue. Going home skips that check and closes the
 * page directly.
 */
import { useState } from 'react';
import { KnownPlaces } from '@/care/place/KnownPlaces';
import { OutOfStateDialog } from '@/care/place/OutOfStateDialog';
import { useNamedPlace } from '@/care/place/useNamedPlace';
import { usePlace } from '@/care/place/usePlace';
import { useFindCareEvent } from '@/care/useFindCareEvent';
import { AppButton } from '@/components/buttons/AppButton';
import { AppInput } from '@/components/form/AppInput';
import { AppHeader } from '@/components/page/AppHeader';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import type { CareScreens } from '@/navigation/screenTables';
import { useModule } from '@/navigation/useModule';
import type { PlaceCheck } from '@/services/member/places';

/** Asks where the member wants care. If that is in the plan's state, returns immediately. */
export default function CustomLocationPage() {
  const texts = useTexts('providerSearch');
  const { navigate, pop } = useModule<CareScreens>();
  const tell = useFindCareEvent();
  const { place, isOff, goHome, findMe, choose } = usePlace();
  const [isBeyond, setBeyond] = useState(false);

  // Only a place known to be out of state keeps the page open. An undefined result closes it too,
  // which is why searchHere has to check for one first.
  const goOn = (found: PlaceCheck | undefined) => (found?.isOutOfState ? setBeyond(true) : pop());
  // If the position isn't available, the member has already been told and stays on this page.
  const searchHere = async () => {
    const found = await findMe();
    if (found) goOn(found);
  };
  const isHere = place?.selectedLocation === 'currentLocation';
  // For the current position, the field shows a phrase in place of an address. submit relies on
  // this very text to see whether the member has typed anything.
  const present = isHere ? texts.searchWhereIAm : place?.address;
  const named = useNamedPlace(
    choose,
    found => {
      tell('TRIAGE_COST_ONE', 'LOCATION_ENTRY');
      goOn(found);
    },
    present,
  );
  // While the field still holds the phrase for the current position, there is no address to look
  // up, so the position is determined again. Any other text is submitted as a named place.
  const submit = () => (isHere && named.field.value === present ? searchHere() : named.submit());
  return (
    <>
      <AppHeader text={texts.ssCustomLocation} />
      <Screen bottom={<AppButton title={texts.searchHere} onPress={submit} />}>
        <AppText variant="title">{texts.estimateNear}</AppText>
        <AppInput {...named.field} onSubmitEditing={submit} />
        <KnownPlaces
          isOff={isOff}
          onFindMe={searchHere}
          onGoHome={
            goHome &&
            (() => {
              // The place is set before the page closes, so that the page below finds it changed.
              goHome();
              pop();
            })
          }
        />
        {isBeyond ? (
          <OutOfStateDialog
            onClose={() => setBeyond(false)}
            onHome={pop}
            onEstimate={() => navigate('costEstimateCategory')}
          />
        ) : null}
      </Screen>
    </>
  );
}
