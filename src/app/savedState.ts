import { AppState } from 'react-native';
import type { Store } from 'redux';
import { appVersion } from '@/native/device/device';
import { forgetFiles } from '@/native/files/files';
import { login } from '@/session/login';
import { savedFor } from '@/session/savedFor';
import { whoIsSignedIn } from '@/session/whoIsSignedIn';
import { creatorOf } from '@/slices/actions';
import { registeredSlices } from '@/slices/registry';
import { remembered, toRemember } from '@/slices/remembered';
import { forgetState, readOwner, readState, SOMEBODY, writeState } from './deviceState';
import type { RootState } from './rootReducer';

/** In milliseconds without a change, before the state is saved. */
const REST = 2000;

export const startup = creatorOf<undefined>('STARTUP');

/** Whose data is in the store: who is signed in, and which plan is open. */
const getOwner = (root: object) => ({
  member: savedFor.read(root).partyId,
  session: whoIsSignedIn(root),
  plan: login.read(root).saveInterstitialContextRequest,
});
type Owner = ReturnType<typeof getOwner>;

/** Data that another version of the app has saved may have another format. */
const labelOf = ({ member, plan }: Owner) => JSON.stringify({ member, plan, appVersion });

const slicesToSave = () => [...registeredSlices().values()].filter(({ saves }) => saves.length);

const getSlices = (root: object) => ({
  ...remembered.read(root).slices,
  ...Object.fromEntries(slicesToSave().map(slice => [slice.name, toRemember(slice, root)])),
});

/**
 * Saves what the app knows about a member, and restores it when the same member opens the same plan again. A
 * sign-out, or opening another plan, deletes it.
 */
export function updateReducers(store: Store<RootState>) {
  let state = store.getState();
  /** The owner of the saved state that hasn't been restored yet. */
  let waitsFor: string | undefined;
  let timer: ReturnType<typeof setTimeout> | undefined;

  const forget = () => {
    waitsFor = undefined;
    void forgetState();
  };
  const restore = async () => {
    if (!waitsFor) return;
    const label = labelOf(getOwner(state));
    if (waitsFor !== SOMEBODY && waitsFor !== label) return forget();
    waitsFor = undefined;
    const slices = await readState(label);
    // The member may have left meanwhile.
    if (slices && label === labelOf(getOwner(state)))
      store.dispatch(remembered.actions.stateRestored(slices));
  };
  const save = () => {
    clearTimeout(timer);
    timer = undefined;
    void writeState(() => {
      const owner = getOwner(state);
      return owner.plan ? { owner: labelOf(owner), slices: getSlices(state) } : undefined;
    });
  };

  store.subscribe(() => {
    const before = state;
    state = store.getState();
    if (state === before) return;
    const [old, owner] = [getOwner(before), getOwner(state)];
    const isLeft = (part: keyof Owner) => old[part] !== null && owner[part] !== old[part];
    if (isLeft('member') || isLeft('session') || (owner.plan && isLeft('plan'))) forget();
    // The plan may have failed to open, and will be tried again.
    else if (isLeft('plan')) waitsFor = labelOf(old);
    // If the app was closed without a sign-out, the last member's files are still there.
    if (isLeft('member')) forgetFiles().catch(() => {});
    if (owner.plan && !old.plan) void restore();
    const hasNews =
      owner.plan !== old.plan || slicesToSave().some(({ name }) => state[name] !== before[name]);
    if (!owner.plan || !hasNews) return;
    clearTimeout(timer);
    timer = setTimeout(save, REST);
  });
  AppState.addEventListener('change', now => {
    if (now !== 'active' && timer !== undefined) save();
  });

  void readOwner().then(label => {
    if (label) {
      const { member, plan } = getOwner(state);
      const owner = label === SOMEBODY ? member : JSON.parse(label).member;
      waitsFor = label;
      if (member === null) store.dispatch(savedFor.actions.changeSavedFor(owner));
      else if (member !== owner) forget();
      if (plan) void restore();
    }
    store.dispatch(startup());
  });
}
