import { appVersion } from '@/native/device/device';
import { makeQueue } from '@/native/makeQueue';
import { hideName, openForMember, sealForMember } from '@/native/storage/memberSeal';
import { findItems, readItem, removeItems, storeItem } from '@/native/storage/userDefaults';
import { jsonInPortions } from './jsonInPortions';

const ALL = 'primary';
const OF_MEMBER = `${ALL}.`;
const OWNER = `${ALL}Owner`;
const VERSION = 'reducerVersion';

/** One after the other, so that what is forgotten stays forgotten. The device may be full or locked. */
const inTurn = makeQueue();

const remove = async (beginning: string) => removeItems(await findItems(beginning));

let timesForgotten = 0;

/** Whoever signs out leaves nothing of their own. */
export function forgetLastAnswers() {
  timesForgotten += 1;
  return inTurn(() => remove(OF_MEMBER));
}

/** The returned function tells whether the member's answers were forgotten since. */
export function watchForgotten() {
  const before = timesForgotten;
  return () => timesForgotten !== before;
}

/** What another version of the app has stored may have another format. */
export const forgetOtherVersions = () =>
  inTurn(async () => {
    if ((await readItem(VERSION)) === appVersion) return;
    await remove(ALL);
    await storeItem(appVersion, VERSION);
  });

/** Whoever signs in finds nothing of somebody else. Resolves to whether somebody else was here last. */
export const claimAnswers = (member: string) =>
  inTurn(async () => {
    const owner = await hideName(member);
    if ((await readItem(OWNER)) === owner) return false;
    await remove(OF_MEMBER);
    await storeItem(owner, OWNER);
    return true;
  });

/** Where the device keeps one answer, sealed for its member. `findName` has to hide what it is about. */
export function memoryAt<Value>(findName: () => Promise<string>, { isSecret = true } = {}) {
  const findPlace = async () => `${isSecret ? OF_MEMBER : ALL}${await findName()}`;
  return {
    async read(): Promise<Value | undefined> {
      // Waits for what is being forgotten, but no card waits until a plan's large benefits have been read.
      await inTurn(async () => {});
      try {
        const text = await readItem(await findPlace());
        return text ? JSON.parse(isSecret ? await openForMember(text) : text) : undefined;
      } catch {
        return undefined;
      }
    },
    write: (value: Value) =>
      inTurn(async () => {
        const text = await jsonInPortions(value);
        await storeItem(isSecret ? await sealForMember(text) : text, await findPlace());
      }),
    remove: () => inTurn(async () => removeItems([await findPlace()])),
  };
}
