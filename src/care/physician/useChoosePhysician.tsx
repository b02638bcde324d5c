import { useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import { Dialog } from '@/components/feedback/Dialog';
import { useTexts } from '@/member/texts';
import { NavigationService } from '@/navigation/NavigationService';
import type { CareScreens } from '@/navigation/screenTables';
import { useModule } from '@/navigation/useModule';
import { fill } from '@/texts/fill';
import { getRelativeName } from '../careTeam';
import { joiningDay } from '../provider/marks';
import { isSameProvider, type ProviderFacts } from '../selectors';
import { CareTeamCalendar } from './CareTeamCalendar';
import { ChangeFailed, ChangeUnknown } from './ChangeFailed';
import { losesCareCenters } from './careCenters';
import { PhysicianChosen } from './PhysicianChosen';
import { SureToChange } from './SureToChange';
import { type Confirmation, useChangePhysician } from './useChangePhysician';
import { usualWay, type WayToChoose } from './ways';

const openCareTeam = () =>
  NavigationService.openPages({ name: 'home', params: { routeReset: true } }, { name: 'careTeam' });

/**
 * Lets the member choose a primary care physician, then returns to the care team. The page must render `windows`.
 * `personNum` is the number on the contract of the person whose physician it is.
 */
export function useChoosePhysician(personNum?: string, way: WayToChoose = usualWay) {
  const store = useStore<object>();
  const texts = useTexts('careTeam');
  const { returnTo, layout } = useModule<CareScreens>();
  /** The name of the relative whose physician it will be. Undefined for the member. */
  const relative = useSelector((root: object) => getRelativeName(root, personNum));
  const [chosen, setChosen] = useState<ProviderFacts>();
  const [day, setDay] = useState('');
  const [asked, setAsked] = useState<'warning' | 'day' | 'sure' | 'failure' | 'end'>();
  const [confirmation, setConfirmation] = useState<Confirmation>();

  const { state, refusal, needsDay, send, findOut, lookAgain } = useChangePhysician({
    personNum,
    onChanged: changed => {
      if (!way.tellsEnd) return returnTo('myCareTeam', { addHmoSuccessFromPcp: true, relative, ...changed });
      setConfirmation({ relative, ...changed });
      setAsked('end');
    },
    onFailed: () => setAsked('failure'),
  });
  /** Providers who join the network later can't be chosen from today. */
  const questionFor = (provider?: ProviderFacts) =>
    needsDay || way.alwaysAsksDay || (provider && joiningDay(provider)) ? 'day' : 'sure';
  const choose = (provider: ProviderFacts) => {
    setChosen(provider);
    if (!way.tellsEnd) setDay('');
    // Without a day to choose, the choice isn't binding, so there is no warning.
    const isWarned =
      way.warning &&
      (needsDay || way.alwaysAsksDay) &&
      losesCareCenters(store.getState(), provider, layout === 'frog');
    setAsked(isWarned ? 'warning' : questionFor(provider));
  };
  const close = () => setAsked(undefined);

  const windows = {
    warning: way.warning && (
      <Dialog
        message={texts[way.warning.message]}
        onDismiss={close}
        buttons={[
          { title: texts[way.warning.stop], kind: 'outlined', onPress: close },
          { title: texts[way.warning.goOn], onPress: () => setAsked(questionFor(chosen)) },
        ]}
      />
    ),
    day: chosen && (
      <CareTeamCalendar
        physician={chosen}
        relative={relative}
        busy={state === 'sending'}
        selected={day}
        onSelect={setDay}
        onApply={() => {
          if (way.tellsEnd) close();
          void send(chosen, day);
        }}
        onCancel={close}
      />
    ),
    sure: chosen && (
      <SureToChange
        physician={chosen}
        busy={state === 'sending'}
        onApply={() => send(chosen)}
        onCancel={close}
      />
    ),
    failure: way.tellsEnd ? null : <ChangeFailed reason={refusal?.reason} onClose={close} />,
    end: <PhysicianChosen {...confirmation} onClose={openCareTeam} />,
    unknown: (
      <ChangeUnknown
        onTryAgain={findOut}
        onClose={() => {
          lookAgain();
          if (way.tellsEnd) openCareTeam();
          else returnTo('myCareTeam');
        }}
      />
    ),
  };
  const shown = state === 'unknown' ? 'unknown' : asked;
  return {
    choose,
    relative,
    /**
     * Outside HMOs, only the member can choose a physician. This is shown instead when the search is for a relative.
     */
    needsNone: relative && !needsDay ? fill(texts.pcpNotNeededFor, { person: relative }) : undefined,
    /** The title of the button that chooses a provider. */
    title: relative ? fill(texts.choosePcpFor, { person: relative }) : texts.choosePcp,
    isRunning: (provider: ProviderFacts) =>
      state === 'sending' && chosen !== undefined && isSameProvider(provider, chosen),
    windows: shown ? windows[shown] : null,
    /** The reason for a failure, for pages that show it themselves. */
    failure: way.tellsEnd && asked === 'failure' ? { message: refusal?.message, close } : undefined,
  };
}
