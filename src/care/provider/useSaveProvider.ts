import { useSelector, useStore } from 'react-redux';
import { mayEdit } from '@/care/careTeam';
import { showAlert } from '@/components/feedback/showAlert';
import { useIsHere } from '@/components/form/useIsHere';
import { getOrvStatus } from '@/member/plan/contracts';
import { hasPlanEnded } from '@/member/plan/cover';
import { useTexts } from '@/member/texts';
import { sendEvent } from '@/services/analytics';
import { ask } from '@/slices/flowMiddleware';
import { endOfChange } from '../endOfChange';
import {
  getFindCareInit,
  getHmoOrPpo,
  getSearchedMember,
  isFavorite,
  type ProviderFacts,
  withFavorite,
} from '../selectors';
import { myCareTeam } from '../state';

const { actions } = myCareTeam;

/** The back end takes whoever else is picked for the first on the contract. */
const PICKED = '01';

/** `refused`: the member may see this team, but not change it. `unknown`: nobody says whether it was changed. */
export type SaveEnd = 'added' | 'removed' | 'failed' | 'refused' | 'unknown';

/** Why the care team is as it was, or may be. */
export function useUnsavedWords(): Record<Exclude<SaveEnd, 'added' | 'removed'>, string> {
  const { addCareteamError: failed } = useTexts('providerSearch');
  const { notAllowed: refused } = useTexts('careTeam');
  const { changeNotKnown: unknown } = useTexts('general');
  return { failed, refused, unknown };
}

interface SaveRules {
  /** Told what became of it. Without it, or once the member has gone on, a failure is an alert. */
  onEnd?: (end: SaveEnd) => void;
  /** At which address the provider is kept, where that isn't the one on show. */
  addressKey?: string | number;
}

/** Puts a provider on the care team, or takes them off it: shown at once, and taken back when refused. */
export function useSaveProvider(
  provider: ProviderFacts,
  { onEnd, addressKey = provider.providerAddressKey }: SaveRules = {},
) {
  const store = useStore<object>();
  const words = useUnsavedWords();
  const isHere = useIsHere();
  const changed = useSelector((root: object) => myCareTeam.read(root).favoriteProviderFlagArray);
  const mayEditTeam = useSelector(
    (root: object) => mayEdit(root, 'manageCareTeam') || mayEdit(root, 'manageCarePlace'),
  );
  const isSaved = isFavorite(provider, changed);
  // Once the plan has ended, doctors leave the team, but none joins it.
  const isOpen = !useSelector(hasPlanEnded) || isSaved;
  // The doctor whom the member sees first belongs to the team already.
  const maySave = mayEditTeam && isOpen && !provider.isCurrentPCP && !provider.isUpcomingPCP;

  const mark = (isNowSaved: boolean) => {
    const { favoriteProviderFlagArray } = myCareTeam.read(store.getState());
    store.dispatch(
      actions.changeFavoriteProviderFlagArray(withFavorite(favoriteProviderFlagArray, provider, isNowSaved)),
    );
  };
  const requestFor = () => {
    const { providerKey, providerAddressKey, firstName, middleName, lastNameOrBusinessName } = provider;
    const { primarySpecialty, tarnellAssignedNumber: cvNum } = provider;
    const root = store.getState();
    const plan = getHmoOrPpo(root);
    const self = getFindCareInit(root)?.demographicInfo;
    const personNo = getSearchedMember(root)?.personNo === self?.personNo ? undefined : PICKED;
    return isSaved
      ? actions.deleteFavoriteProviderRequest({
          plan,
          isOrvStatus: getOrvStatus(root),
          providerKey,
          providerAddressKey,
          personNo,
        })
      : actions.changeUpdateFavoriteProviderRequest({
          firstName,
          middleName,
          lastName: lastNameOrBusinessName,
          providerId: providerKey,
          addressKey,
          primarySpecialty,
          cvNum,
          plan,
          personNo,
        });
  };
  const toggle = async () => {
    sendEvent(
      'find care scenario',
      isSaved ? 'remove from care team' : 'add to care team',
      'provide details',
    );
    sendEvent(isSaved ? 'careteam_remove' : 'careteam_add', {});
    mark(!isSaved);
    const isKept = ({ providerKey }: ProviderFacts) => providerKey === provider.providerKey;
    const end = await endOfChange(
      store,
      await ask(store, requestFor()),
      ({ providers }) => providers && providers.some(isKept) !== isSaved,
    );
    if (end === 'void') return;
    if (end === 'done') return onEnd?.(isSaved ? 'removed' : 'added');
    mark(isSaved);
    if (onEnd && isHere.current) onEnd(end);
    else showAlert({ message: words[end] });
  };
  return { isSaved, maySave, toggle };
}
