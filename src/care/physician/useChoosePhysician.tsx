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
 * Lets the member make a provider the one whom they see first, and leads back to the care team. `windows` belongs on
 * the page. `personNum` says whose physician it is: a number in the contract.
 */
export function useChoosePhysician(personNum?: string, way: WayToChoose = usualWay) {
  const store = useStore<object>();
  const texts = useTexts('careTeam');
  const { returnTo, layout } = useModule<CareScreens>();
  /** Whose physician it will be, when not the member's own. */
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
  /** Who joins the network later can't count from today on. */
  const questionFor = (provider?: ProviderFacts) =>
    needsDay || way.alwaysAsksDay || (provider && joiningDay(provider)) ? 'day' : 'sure';
  const choose = (provider: ProviderFacts) => {
    setChosen(provider);
    if (!way.tellsEnd) setDay('');
    // Where nobody names a day, the choice binds nobody.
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
    /** Outside of an HMO a choice always counts for the member: what to say in its place to who looks for a relative. */
    needsNone: relative && !needsDay ? fill(texts.pcpNotNeededFor, { person: relative }) : undefined,
    /** What the button says that chooses. */
    title: relative ? fill(texts.choosePcpFor, { person: relative }) : texts.choosePcp,
    isRunning: (provider: ProviderFacts) =>
      state === 'sending' && chosen !== undefined && isSameProvider(provider, chosen),
    windows: shown ? windows[shown] : null,
    /** Why it failed, for a page that tells so itself. */
    failure: way.tellsEnd && asked === 'failure' ? { message: refusal?.message, close } : undefined,
  };
}
