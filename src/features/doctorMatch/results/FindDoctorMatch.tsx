/*
 * Hosts the results and switches between the best matches and all matches by the wizardResults
 * flag in the pdm slice. One useMatchSearch serves both lists, so the state of the plan's networks
 * governs both. The lists report saved doctors to the same notices, which share the bottom bar
 * with the comparison tray. Changing the wishes leads back to the quiz with the answers kept,
 * while a new search clears them.
 */
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { CompareProvider } from '@/care/compare/CompareProvider';
import { RightsMissing } from '@/care/provider/RightsMissing';
import { SavedNotices, useSavedNotices } from '@/care/provider/SavedNotices';
import { useCompare } from '@/care/provider/useCompare';
import { useFindCareStart } from '@/care/search/useFindCareStart';
import { myCareTeam } from '@/care/state';
import { AppButton } from '@/components/buttons/AppButton';
import { KeptStep } from '@/components/form/StepFrame';
import { AppHeader } from '@/components/page/AppHeader';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { useHardwareBack } from '@/native/input/useHardwareBack';
import type { CareScreens } from '@/navigation/screenTables';
import { useModule } from '@/navigation/useModule';
import { sendEvent } from '@/services/analytics';
import { pdm } from '../state';
import { useIsOlder } from '../useIsOlder';
import { AllMatches } from './AllMatches';
import { BestMatches } from './BestMatches';
import { useMatchSearch } from './useMatchSearch';

const { actions } = pdm;

const count = (action: string, label: string) => sendEvent('Find Doctor Match scenario', action, label);

/** The doctors who suit the member: either the best ones, or all. */
export default function FindDoctorMatch() {
  const dispatch = useDispatch();
  const texts = useTexts('doctorMatch');
  const { doctorMatch: header } = useTexts('appNavigation');
  const { ostrelaDisclaimer } = useTexts('providerSearch');
  const { navigate, popToTop } = useModule<CareScreens>();
  const isAll = useSelector((root: object) => pdm.read(root).wizardResults);
  const search = useMatchSearch();
  const saved = useSavedNotices();
  const isOlder = useIsOlder();
  // The bottom bar exists if there is a tray or a notice of a saved doctor, and the tray is told
  // whether it stands there alone.
  const hasTray = useCompare().compared.length > 0 && !isOlder;
  // Loads whether the member may save doctors.
  useFindCareStart();
  // Runs on opening the page, not on each switch between best and all, because only the KeptStep
  // below gets a new key.
  useEffect(() => {
    // The questions were about the member, not about the relative of an earlier search.
    dispatch(myCareTeam.actions.actionChangeMemberNameValue(null));
  }, [dispatch]);

  const toBest = () => dispatch(actions.matchWizardResults(false));
  // On the list of all doctors, the device's back button does the same as the header's: it returns
  // to the best matches. True marks the press as handled, so that the page isn't left as well.
  useHardwareBack(() => {
    toBest();
    return true;
  }, isAll);
  const showAll = () => {
    count('See All Doctor Matches', 'User Selects to See All Doctor Matches');
    dispatch(actions.matchWizardResults(true));
  };
  const edit = () => {
    count('Edit User Preferences', 'User Selects to Edit Doctors Preferences');
    // Resets the flag first, so that the best matches are shown when the changed answers lead back
    // here.
    toBest();
    navigate('findDoctors', { isEdit: true });
  };
  const beginAnew = () => {
    count('startNewSearch', 'User Selects to startNewSearch');
    // Empties the wishes, puts the range back to 20 miles and turns off the list of all, but
    // leaves address and coordinates in place.
    dispatch(actions.clearAnswers());
    popToTop();
  };
  return (
    <KeptStep key={String(isAll)} name={isAll ? 'all' : 'best'}>
      <AppHeader text={header} onBack={isAll ? toBest : undefined} />
      <Screen
        wide
        bottomAnswers
        bottom={
          hasTray || saved.last ? (
            <>
              <SavedNotices {...saved} />
              {hasTray ? <CompareProvider isMatch isAlone={!saved.last} /> : null}
            </>
          ) : undefined
        }
      >
        <RightsMissing />
        <PageState
          state={search.state}
          onRetry={search.retry}
          title={texts.noNetworkTitle}
          message={texts.noNetworkMessage}
        >
          {isAll ? (
            <AllMatches search={search} onEdit={edit} onSaved={saved.tell} />
          ) : (
            <BestMatches search={search} onEdit={edit} onAll={showAll} onSaved={saved.tell} />
          )}
        </PageState>
        <AppButton kind="link" title={texts.startNewSearch} onPress={beginAnew} />
        <AppText variant="note">{ostrelaDisclaimer}</AppText>
      </Screen>
    </KeptStep>
  );
}
