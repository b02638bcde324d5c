/*
 * Opens each estimate page while the back ends return spoilt answers, and checks that it shows a
 * message instead of a price or an empty screen. Every way of spoiling except 'patchy' gets its
 * own run, which signs in once and then walks through all pages in the same session.
 */
import { act, screen } from '@testing-library/react-native';
import { signIn } from '@/app/signedInForTest';
import { NavigationService } from '@/navigation/NavigationService';
import { behaveWell, orderMisbehaviour } from '../../../sandbox/misbehaviour';
import { WAYS_TO_SPOIL } from '../../../sandbox/spoil';

jest.mock('@/native/device/position', () => ({ readPosition: jest.fn(async () => 'denied') }));

const carePathId = 'SET100';
/**
 * Gives A the set number 1 and B the set number 2, matching the `setNo` of the estimate and the
 * search below.
 */
const entries = ['A', 'B'].map((estimate, place) => ({ estimate, setNo: place + 1 }));
const estimate = { carePathId, carePathName: 'Knee replacement', estimate: 'A', setNo: 1 };
const service = {
  claimNumber: `${carePathId}-1`,
  carePathId,
  question: { language: 'en', setId: carePathId, estimate: 'A' },
  search: { carepathId: carePathId, estimate: 'A', setNo: 1, estimateDetails: entries },
};

/** Pages that show answers from back ends, with a text that must always appear. */
const PAGES: readonly [screen: string, params: object, says: string | RegExp][] = [
  ['CostEstimateServiceCategory', {}, /^We couldn’t load the treatments|^We can’t load this/],
  ['costEstimateCategory', {}, /^We have no other procedures|^Choose a kind of care|^We can’t load this/],
  [
    'AccurateCostEstimate',
    { carePath: { value: 'Knee', setId: carePathId } },
    'We can’t load this right now',
  ],
  [
    'AddHospitalPreviliges',
    { title: 'The operation', service },
    /^We can’t load this|^We have no hospital on file/,
  ],
  ['CompareEstimatesPage', { ...estimate, entries }, /^We can’t load this|^No prices yet/],
  ['CostEstimateResults', { estimate }, /^We can’t load this|^No price yet/],
  ['CostSummary', { estimate }, /^We can’t load this|^No price yet/],
  ['HowThisApplies', { estimate }, /^We can’t load this|^No price yet/],
  ['SelectedProviders', { estimate }, /^We can’t load this|^Not chosen yet/],
];

/** Patchy answers still contain enough to show. */
const USELESS = WAYS_TO_SPOIL.filter(way => way !== 'patchy');

test.each(USELESS)('no page claims a price or goes blank when answers are %s', async spoilt => {
  // Resets the sandbox at the start as well, because a failed expectation in the run before skips
  // the reset at the end.
  behaveWell();
  await signIn('ada');
  await act(() => NavigationService.navigate('findCare'));
  await screen.findByText('Near your home');
  // Ordered only after the sign-in and the first page have succeeded, since '*' spoils every
  // operation, including those they need.
  orderMisbehaviour({ operation: '*', spoilt });
  for (const [page, params, says] of PAGES) {
    await act(() => NavigationService.navigate('findCare', { screen: page, ...params }));
    expect((await screen.findAllByText(says)).length).toBeGreaterThan(0);
    // The word boundaries let words that merely contain "null" pass, while "undefined" and "NaN"
    // are caught anywhere in a text.
    expect(screen.queryAllByText(/undefined|\bnull\b|NaN/)).toEqual([]);
  }
  behaveWell();
});
