/*
 * Walks through the care team's changes as a member would, from opening the page to the last
 * button, for the shared `testWrites`. Two changes are played in full here, inviting a person and
 * removing one. The others carry a sentence that says how they end or where they are tested.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { press, pressText } from '@/app/signedInForTest';
import { testWrites } from '@/app/writesForTest';
import { myCareTeam } from '@/care/state';
import { NavigationService } from '@/navigation/NavigationService';

const READ_AGAIN = 'sets something on a list that is read again afterwards, and shows how it stands';

/**
 * The keys are the labels of the form's fields, which the loop below uses to find them, so they
 * must match the labels on the page.
 */
const NINA = { 'First name': 'Nina', 'Last name': 'Hale', Email: 'nina@example.com', Phone: '555-201-0199' };

// Each key is a call of `myCareTeam`. An object gives the member, the steps and the texts expected
// for success and refusal.
testWrites(myCareTeam, {
  getMyCareTeamUpdate: {
    member: 'ada',
    // Stops short of sending: it returns the text of the button that sends, without pressing it.
    begin: async () => {
      await act(() => NavigationService.navigate('careTeam', { screen: 'invitetoCareTeam' }));
      await screen.findByLabelText('First name');
      for (const [label, text] of Object.entries(NINA))
        await fireEvent.changeText(screen.getByLabelText(label), text);
      // Matched by its beginning, so the label may go on after these words.
      await press(screen.getByLabelText(/^Relationship to you/));
      // The earlier entries return together with the form.
      await press((await screen.findAllByText('Sister')).at(-1));
      await pressText('Invite');
      // A text shorter than its window: 0 + 200 is beyond 100, so its end counts as reached.
      const [layoutMeasurement, contentOffset, contentSize] = [{ height: 200 }, { y: 0 }, { height: 100 }];
      await fireEvent.scroll(await screen.findByText(/What this app is for/), {
        nativeEvent: { layoutMeasurement, contentOffset, contentSize },
      });
      // The last checkbox is the one of the terms, which open over the form. `at` can give
      // undefined, hence the fallback.
      await press(screen.getAllByRole('checkbox').at(-1) ?? screen.root);
      return 'Agree';
    },
    says: /invitation is on its way/,
    denies: /could not be sent|wasn’t sent/,
  },
  deleteMyCareProfile: {
    member: 'carl',
    // The page must show the person before they can be opened. The final wait is for the
    // confirmation: "Remove" has to match a whole text, so "Remove this caregiver" doesn't satisfy
    // it.
    begin: async () => {
      await act(() => NavigationService.navigate('caregiver'));
      await pressText('Oscar Lindgren');
      await press(await screen.findByLabelText('Change or remove, Oscar Lindgren'));
      await pressText('Remove this caregiver');
      await screen.findByText('Remove');
      return 'Remove';
    },
    says: 'Oscar Lindgren can no longer see your plan',
    denies: 'could not be removed',
  },
  updateCareTeam: 'goes the way of getMyCareTeamUpdate, with the same hook and the same words',
  addHMO: 'ends on a page with a confirmation number: care/physician',
  addPPO: READ_AGAIN,
  deletePPO: READ_AGAIN,
  getFavoriteProviderUpdate: READ_AGAIN,
  deleteFavoriteProvider: READ_AGAIN,
  careTeamReSendInvite: READ_AGAIN,
  getDeleteEstimateRequest: READ_AGAIN,
  postSosCopyEstimate: READ_AGAIN,
  saveSOSProvider: READ_AGAIN,
  getSubmitStarRating: 'goes through useSending as the invitation does: providers/providers.test.tsx',
  putStarRatingReviewsUpdate: 'stays pressed while its end is not known: providers/providers.test.tsx',
});
