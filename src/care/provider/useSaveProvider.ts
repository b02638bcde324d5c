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

/** The back end treats any other person who is picked as the first on the contract. */
const PICKED = '01';

/**
 * `refused`: the member may see this team, but not change it. `unknown`: it couldn't be found out whether it changed.
 */
export type SaveEnd = 'added' | 'removed' | 'failed' | 'refused' | 'unknown';

/** Texts that say why the care team hasn't changed, or may not have. */
export function useUnsavedWords(): Record<Exclude<SaveEnd, 'added' | 'removed'>, string> {
  const { addCareteamError: failed } = useTexts('providerSearch');
  const { notAllowed: refused } = useTexts('careTeam');
  const { changeNotKnown: unknown } = useTexts('general');
  return { failed, refused, unknown };
}

interface SaveRules {
  /** Called with the outcome. Without it, or if the member has left the page, a failure is shown as an alert. */
  onEnd?: (end: SaveEnd) => void;
  /** The address under which the provider is saved, if it isn't the one shown. */
  addressKey?: string | number;
}

/** Adds a provider to the care team or removes them. The change is visible immediately, and undone if it is refused. */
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
  // After the plan has ended, doctors can be removed from the team but not added.
  const isOpen = !useSelector(hasPlanEnded) || isSaved;
  // The primary care physician is already part of the team.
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
