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

/** How long nothing changes before the state is saved. */
const REST = 2000;

export const startup = creatorOf<undefined>('STARTUP');

/** Whose data the store holds: who is signed in, and which plan is open. */
const getOwner = (root: object) => ({
  member: savedFor.read(root).partyId,
  session: whoIsSignedIn(root),
  plan: login.read(root).saveInterstitialContextRequest,
});
type Owner = ReturnType<typeof getOwner>;

/** What was saved by another version of the app may look different. */
const labelOf = ({ member, plan }: Owner) => JSON.stringify({ member, plan, appVersion });

const slicesToSave = () => [...registeredSlices().values()].filter(({ saves }) => saves.length);

const getSlices = (root: object) => ({
  ...remembered.read(root).slices,
  ...Object.fromEntries(slicesToSave().map(slice => [slice.name, toRemember(slice, root)])),
});

/**
 * Keeps on the device what the app knows of a member, and gives it back once the same member has opened the same plan
 * again. Whoever signs out, or opens another plan, leaves nothing.
 */
export function updateReducers(store: Store<RootState>) {
  let state = store.getState();
  /** Whose state waits on the device. */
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
    // Meanwhile the member may have left.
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
    // It may not have opened, and is tried again.
    else if (isLeft('plan')) waitsFor = labelOf(old);
    // Their session may have ended with the app, without a sign-out.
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
