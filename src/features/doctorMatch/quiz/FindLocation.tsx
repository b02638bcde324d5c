import { useState } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { PlaceLine } from '@/care/place/PlaceLine';
import { getHomeAddress } from '@/care/select/memberAddresses';
import { myCareTeam } from '@/care/state';
import { DropDownButton } from '@/components/form/DropDownButton';
import { ErrorMessage } from '@/components/form/ErrorMessage';
import { RadioButtons } from '@/components/form/RadioButtons';
import { Slider } from '@/components/form/Slider';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import type { CareScreens } from '@/navigation/screenTables';
import { useModule } from '@/navigation/useModule';
import { sendEvent } from '@/services/analytics';
import { fill } from '@/texts/fill';
import { pdm } from '../state';
import { useIsOlder } from '../useIsOlder';
import { QuizStep } from './QuizStep';

const { actions } = pdm;

/** In miles. */
const NEAREST = 5;
const FARTHEST = 100;
const DISTANCES = [NEAREST, 10, 20, 50, FARTHEST];

const count = (action: string, label: string) => sendEvent('Find Doctor Match scenario', action, label);

/** Question 2: the place and distance. */
export default function FindLocation() {
  const { getState } = useStore<object>();
  const dispatch = useDispatch();
  const texts = useTexts('doctorMatch');
  const { withinMiles, placeMissing } = useTexts('providerSearch');
  const { navigate } = useModule<CareScreens>();
  const answers = useSelector(pdm.read);
  const [miles, setMiles] = useState(answers.searchRange);
  const [isVideo, setVideo] = useState(answers.isVCO);
  const [isMissing, setMissing] = useState(false);

  const isOlder = useIsOlder();
  const within = (distance: number) => fill(withinMiles, { miles: distance });

  const goOn = () => {
    // If the device's position arrives later, it applies to the next search.
    const { ChangeSelectedLocation: place, currentLocation } = myCareTeam.read(getState());
    // Video visits use the home address, because that determines the member's plan, wherever they are.
    const address = isVideo ? getHomeAddress(getState()) : place?.address;
    if (!isVideo && !address) return setMissing(true);
    const here = !isVideo && place?.selectedLocation === 'currentLocation' ? currentLocation : null;
    if (!isVideo) {
      if (!here) count('differentLocation', 'user selected a different location');
      count('searchRadius', 'user selected a search radius');
    }
    dispatch(actions.changeAddress(here ? '' : (address ?? '')));
    dispatch(actions.changeLatitude(here?.latitude ?? ''));
    dispatch(actions.changeLongitude(here?.longitude ?? ''));
    dispatch(actions.changeSearchRange(miles));
    dispatch(actions.actionSaveVirtualOnly(isVideo));
    return navigate('findLanguagePref');
  };
  // Only mental health has video visits. Other doctors see patients in their offices.
  const hasVideo = answers.saveCategoryCode === 'MHP';
  const office = (
    <>
      <PlaceLine isAtHome={answers.latitude === ''} isNeeded onNamed={() => setMissing(false)} />
      {isMissing ? <ErrorMessage>{placeMissing}</ErrorMessage> : null}
      {isOlder ? (
        <View>
          <AppText>{`${texts.searchRadius} ${within(miles)}`}</AppText>
          <Slider
            label={texts.searchRadius}
            valueText={within(miles)}
            value={miles}
            highest={FARTHEST}
            step={NEAREST}
            onChange={value => setMiles(Math.max(NEAREST, Math.round(value)))}
          />
        </View>
      ) : (
        <DropDownButton
          title={texts.searchRadius}
          entries={DISTANCES.map(value => ({ value, label: within(value) }))}
          selected={miles}
          onSelect={({ value }) => {
            sendEvent('PDM Quiz scenario', 'Doctor Location', 'user updated distance');
            setMiles(value);
          }}
        />
      )}
    </>
  );
  return (
    <QuizStep
      step={2}
      name={texts.placeName}
      title={hasVideo ? texts.pleaseSelect : texts.placeTitle}
      then={texts.languageNext}
      onNext={goOn}
    >
      {hasVideo ? (
        <RadioButtons
          boxed
          options={[
            { value: false, label: texts.physicalLocation },
            { value: true, label: texts.virtualOnlyProviders },
          ]}
          selected={isVideo}
          onSelect={setVideo}
        />
      ) : null}
      {isVideo ? null : office}
    </QuizStep>
  );
}
