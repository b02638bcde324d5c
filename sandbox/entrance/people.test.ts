/** @jest-environment node */
import { forgetAll } from '../memory';
import { identify } from './people';

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.useRealTimers();
  forgetAll();
});

const tell = (dob: string, network: string) =>
  identify(
    { appId: '', transactionId: '', role: 'member', context: 'userid', memberNumber: 'KX1001', dob },
    { memberNumber: network, most: 50 },
  );

test('who guesses a birthday for a month locks their own network, and all others have few tries left', () => {
  const guessFrom = (network: string) => {
    let guesses = 0;
    // Goes on until a lock lasts a day. Zero minutes means no lock yet, and a shorter lock is
    // waited out by moving the clock. The day itself isn't waited out, because the checks below
    // need the network to be locked still.
    for (let minutes = 0; !minutes || minutes < 24 * 60; guesses++) {
      minutes = tell('01/01/1970', network).minutes ?? 0;
      jest.advanceTimersByTime(minutes < 24 * 60 ? minutes * 60_000 : 0);
    }
    return guesses;
  };
  expect(guessFrom('stranger')).toBe(15);
  expect(tell('04/12/1988', 'stranger').member).toBeUndefined();
  expect(tell('04/12/1988', 'home').member).toMatchObject({ userId: 'ada' });
  // Begins with the 15 guesses that 'stranger' has already made, so 435 more come from the
  // numbered networks.
  let guesses = 15;
  for (let network = 0; tell('04/12/1988', 'home').member; network++) guesses += guessFrom(`${network}`);
  expect(guesses).toBe(450);
});
