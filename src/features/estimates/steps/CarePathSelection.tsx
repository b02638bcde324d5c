/*
 * Offers the treatments it is given in a drop-down and leads on to the price of the chosen one.
 * Continuing first asks which estimates the member has, and starts one only if that list comes
 * back empty. Both requests go through useAsk, so each can end in an answer, a failure or
 * undefined: a failure shows the banner, and undefined ends the work silently. The choice is held
 * as a setId, and the full record for the next page is looked up when the member continues.
 */
import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { myCareTeam } from '@/care/state';
import { useFindCareEvent } from '@/care/useFindCareEvent';
import { AppButton } from '@/components/buttons/AppButton';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { DropDownButton } from '@/components/form/DropDownButton';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import type { CareScreens } from '@/navigation/screenTables';
import { useKeptState, useModule } from '@/navigation/useModule';
import type { CarePath } from '@/services/member/estimateRecords';
import { EstimatePage } from '../EstimatePage';
import { getPartyId } from '../selectors';
import { useAsk } from '../useAsk';
import { useOpening } from '../useOpening';

const { actions } = myCareTeam;
const STEP = 'SOS_STEP3_TRIAGE2';
const FIRST_ESTIMATE = 'A';

interface CarePathSelectionProps {
  carePaths: readonly CarePath[];
  /** The category of the treatments. */
  categoryName?: string;
}

/** Chooses the treatment. This starts the first estimate, unless the member already has one. */
export default function CarePathSelection({ carePaths, categoryName }: CarePathSelectionProps) {
  const texts = useTexts('providerSearch');
  const ask = useAsk();
  const dispatch = useDispatch();
  const tell = useFindCareEvent();
  const language = useLanguage();
  const partyId = useSelector(getPartyId);
  const sessionId = useSelector((root: object) => myCareTeam.read(root).sessionIDValue);
  const { navigate } = useModule<CareScreens>();
  const [setId, setSetId] = useKeptState('care path', '');
  const [isMissing, setMissing] = useState(false);
  const [hasFailed, setFailed] = useState(false);
  useOpening('SOSStep3 | Care Path ID');

  const goOn = async () => {
    tell(STEP, 'CONTINUE');
    // The lookup is also the check of the form: while no path has the chosen setId, it gives
    // undefined, and the drop-down shows its error before any request is made.
    const carePath = carePaths.find(path => path.setId === setId);
    if (!carePath) return setMissing(true);
    // Takes away the banner of an earlier try, so that it can only speak of the latest one.
    setFailed(false);
    dispatch(actions.actionPreCheckFlag(false));
    const question = { language, partyId, carepathId: setId };
    const kept = await ask(actions.getSosPreCheckSetDefaultsRequest(question));
    // Undefined means that the member has left or asked again since. Neither an error nor a move
    // to the next page may follow then.
    if (!kept) return;
    if (!kept.isDone) return setFailed(true);
    // Only a list that is there and empty starts an estimate. With one entry, 1 === 0 is false and
    // the second request is skipped. Without a list, undefined === 0 is false too, so the member
    // goes straight on.
    if (kept.answer?.listOfEstimates?.length === 0) {
      // The estimate's page makes the same request, and so finds this answer in the store.
      const first = { language, sessionId, partyId, setId, estimate: FIRST_ESTIMATE };
      const begun = await ask(actions.getSosSetDefaultsRequest(first));
      // The wait for the second request is another chance to leave the page, so its outcome needs
      // the same two checks as the first.
      if (!begun) return;
      if (!begun.isDone) return setFailed(true);
    }
    // Both ways meet here. The category's name is only passed through, and may be undefined.
    navigate('AccurateCostEstimate', { carePath, categoryName });
  };
  return (
    <EstimatePage
      step={4}
      count={5}
      title={texts.selCarePathHeaderStep3}
      subtitle={texts.selCarePathSubHeadStep3}
      note={texts.selCarePathDescStep3}
      bottom={<AppButton title={texts.btnContinue} onPress={goOn} />}
    >
      {hasFailed ? (
        <MessageBanner level="error" title={texts.errSvcDefaultsFailure}>
          {texts.errSvcDefaultsFailure1}
        </MessageBanner>
      ) : null}
      <DropDownButton
        title={texts.selCarePathDDSelFieldStep3}
        entries={carePaths.map(({ value, setId }) => ({ label: value, value: setId }))}
        selected={setId}
        placeholder={texts.sosSelect}
        error={isMissing ? texts.errNoCarePathSel : undefined}
        onSelect={({ value }) => {
          tell(STEP, 'DROPDOWN');
          // A new choice answers the complaint about a missing one, so the error goes at once and
          // not only at the next press of the button.
          setMissing(false);
          setSetId(value);
        }}
      />
    </EstimatePage>
  );
}
