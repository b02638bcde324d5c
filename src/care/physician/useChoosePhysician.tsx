import { useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import { Dialog } from '@/components/feedback/Dialog';
import { useTexts } from '@/member/texts';
import type { CareScreens } from '@/navigation/screenTables';
import { useModule } from '@/navigation/useModule';
import { getRelativeName } from '../careTeam';
import { isSameProvider, type ProviderFacts } from '../selectors';
import { CareTeamCalendar } from './CareTeamCalendar';
import { ChangeFailed, ChangeUnknown } from './ChangeFailed';
import { losesCareCenters } from './careCenters';
import { useChangePhysician } from './useChangePhysician';

/**
 * Lets the member make a provider the one whom they see first, and leads back to the care team. `windows` belongs on
 * the page. `personNum` says whose physician it is: a number in the contract.
 */
export function useChoosePhysician(personNum?: string) {
  const store = useStore<object>();
  const texts = useTexts('careTeam');
  const { cancel } = useTexts('general');
  const { returnTo, layout } = useModule<CareScreens>();
  /** Whose physician it will be, when not the member's own. */
  const relative = useSelector((root: object) => getRelativeName(root, personNum));
  const [chosen, setChosen] = useState<ProviderFacts>();
  const [asked, setAsked] = useState<'warning' | 'day' | 'failure'>();
  const { displayName = '' } = chosen ?? {};

  const { state, reason, needsDay, send, findOut } = useChangePhysician({
    personNum,
    onChanged: confirmation =>
      returnTo('myCareTeam', { addHmoSuccessFromPcp: true, relative, ...confirmation }),
    onFailed: () => setAsked('failure'),
  });
  const choose = (provider: ProviderFacts) => {
    setChosen(provider);
    if (!needsDay) return void send(provider);
    setAsked(losesCareCenters(store.getState(), provider, layout === 'frog') ? 'warning' : 'day');
  };
  const close = () => setAsked(undefined);

  const windows = {
    warning: (
      <Dialog
        message={texts.getZerozuzWarning}
        onDismiss={close}
        buttons={[
          { title: cancel, kind: 'outlined', onPress: close },
          { title: texts.continue, onPress: () => setAsked('day') },
        ]}
      />
    ),
    day: chosen && (
      <CareTeamCalendar
        name={displayName}
        busy={state === 'sending'}
        onApply={day => void send(chosen, day)}
        onCancel={close}
      />
    ),
    failure: <ChangeFailed reason={reason} onClose={close} />,
    unknown: <ChangeUnknown onTryAgain={findOut} onClose={() => returnTo('myCareTeam')} />,
  };
  const shown = state === 'unknown' ? 'unknown' : asked;
  return {
    choose,
    relative,
    /** What the button says that chooses. */
    title: relative ? texts.choosePcpFor.replace('[person]', relative) : texts.choosePcp,
    isRunning: (provider: ProviderFacts) =>
      state === 'sending' && chosen !== undefined && isSameProvider(provider, chosen),
    windows: shown ? windows[shown] : null,
  };
}
