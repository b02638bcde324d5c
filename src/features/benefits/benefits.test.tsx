/*
 * Runs the benefits pages as signed-in members use them, against a test back end. The open helper
 * signs a member in and goes to the route; the tests then press, type and read the screen. With
 * hold a test keeps an answer back and releases it later, and orderMisbehaviour makes a chosen
 * operation fail, so tests can control the order of answers and try the way back from a failure.
 * The asked list shows which calls were made.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { askedForPage } from '@/app/backEndForTest';
import { holdClock } from '@/app/clockForTest';
import { press, pressText, shown, signIn } from '@/app/signedInForTest';
import { NavigationService } from '@/navigation/NavigationService';
import { behaveWell, orderMisbehaviour } from '../../../sandbox/misbehaviour';

beforeEach(behaveWell);

/**
 * Replaces the whole text at once, so a call is one change of the search and not one for each
 * letter.
 */
const type = (text: string) => fireEvent.changeText(screen.getByLabelText(/^Search/), text);

async function open(member: string, params?: object) {
  // The back end is handed back for the tests that need asked or hold.
  const backEnd = await signIn(member);
  await act(() => NavigationService.navigate('benefits', params));
  return backEnd;
}

async function choose(category: string) {
  await press(screen.getByRole('combobox', { name: /^Category/ }));
  await press(screen.getByRole('radio', { name: category }));
}

test('a member looks through a category, opens a benefit and comes back to the same category', async () => {
  // The clock is held before the sign-in, so that the whole test sees one date.
  holdClock('12-20');
  const { asked } = await open('ada');
  await shown('Primary care visit');
  expect(screen.getByText('In network: $20 copay')).toBeOnTheScreen();

  await choose('Imaging');
  await pressText('X-ray of the knee');
  await shown('At an outpatient center');
  expect(screen.getAllByText('50% after deductible')).toHaveLength(4);
  await shown('You have $375 of your deductible left. You pay that first, then 20%.');
  // Emptied in place, because the back end goes on adding to this same array. From here it holds
  // only what going back asks for, and for the page that must be nothing.
  asked.length = 0;
  await press(screen.getByLabelText('Back'));
  await shown('X-ray of the knee');
  expect(askedForPage(asked)).toEqual([]);
  await press(screen.getByRole('tab', { name: 'Ben' }));
  // No category is chosen again, so this press also needs Imaging to have stayed selected.
  await pressText('X-ray of the knee');
  await shown('Ben’s deductible is paid. What is left to pay is 20%.');
});

test('a search starts with the third letter, and only the answer to the last words counts', async () => {
  const { asked, hold } = await open('ada');
  await shown('Primary care visit');
  await type('kn');
  // Keeps back the answer for "knee", while the one for "flu shot" gets through.
  const answerKnee = hold('GET /benefits/keywordSearch');
  await type('knee');
  await type('flu shot');
  await shown('Flu shot');
  // The older answer arrives last and must not replace the newer one.
  await act(async () => answerKnee());
  expect(screen.queryByText(/of the knee/)).toBeNull();
  // Three texts were typed but two searches sent: "kn" is too short, "knee" and "flu shot" are
  // not.
  expect(asked.filter(call => call.includes('keywordSearch'))).toHaveLength(2);

  await pressText('Flu shot');
  await shown('$0');
  await press(screen.getByLabelText('Back'));
  await type('unicorn');
  await shown('Nothing found');
  await type('flu shot');
  await shown('Flu shot');
  await type('');
  await shown('Primary care visit');
});

test('members find benefits by their own words, and whole categories too', async () => {
  await open('ada');
  await shown('Primary care visit');
  for (const [word, found] of [
    ['xray', 'X-ray of the knee'],
    ['vacc', 'Flu shot'],
    ['glasses', 'Glasses'],
    ['therapist', 'Talk therapy'],
    ['brace', 'Knee brace'],
    ['wisdom teeth', 'Wisdom tooth removal'],
    ['wisdom teeth out', 'Tooth removal'],
    ['hernia surgery', 'Surgery'],
    ['dentist', 'Dental'],
  ] as const) {
    await type(word);
    await shown(found);
  }
  await pressText('Dental');
  await shown('For children and adults.');
  // Opening a category from the results also empties the search.
  expect(screen.getByLabelText(/^Search/)).toHaveProp('value', '');
});

test('amounts belong to the chosen person, whatever order the answers come in', async () => {
  const { hold } = await open('ada');
  await shown('$3,000');
  const answerBen = hold('POST /benefits/accumulators');
  await press(screen.getByRole('tab', { name: 'Ben' }));
  // While Ben's amounts are on their way, those of the family may not stand under his name.
  expect(screen.queryByText('$3,000')).toBeNull();
  await press(screen.getByRole('tab', { name: 'Whole family' }));
  await shown('$3,000');
  await act(async () => answerBen());
  // Gives the late answer time to reach the screen. Without this wait, the checks below could pass
  // before it had any effect.
  await act(() => new Promise(resolve => setTimeout(resolve, 50)));
  expect(screen.getByText('$3,000')).toBeOnTheScreen();
  expect(screen.queryByText('$1,500')).toBeNull();
});

test.each([
  { failed: ['getBenefitsInit'] },
  { failed: ['getBenefits'] },
  { failed: ['getBenefitsInit', 'getBenefits'] },
])('benefits can be asked for again with one press after $failed failed', async ({ failed: operations }) => {
  // With once, a repeated request succeeds. In the third case both operations fail, and a single
  // press has to ask for both again.
  for (const operation of operations) orderMisbehaviour({ operation, status: 500, once: true });
  await open('ada');
  await pressText('Try again');
  await shown('Primary care visit');
});

test('the year’s limits wait for the people whom they are for', async () => {
  // The list of people is refused once. After one retry, both the family's tab and the limit must
  // appear.
  orderMisbehaviour({ operation: 'getBenefitsInitForRelationshipList', refuses: true, once: true });
  await open('ada');
  await pressText('Try again');
  await shown('Whole family');
  await shown('$12,000');
});

test('a member of the older platform finds a price by its name, or in its category', async () => {
  await open('emil');
  // Waits for the field with findBy, since nothing before has waited for the page. The type helper
  // expects the field to be there already.
  await fireEvent.changeText(await screen.findByLabelText('Search, such as X-ray'), 'heart');
  // Search results put the price after a dot, whereas the category puts it after a colon. The two
  // patterns tell them apart.
  await shown(/ · \$45 copay$/);
  await fireEvent.changeText(screen.getByLabelText('Search, such as X-ray'), '');
  await pressText('Specialists');
  expect((await screen.findAllByText(/: \$45 copay$/)).length).toBeGreaterThan(0);
  await pressText('Heart doctor');
  await shown('By video');
  // A string has to match a whole text, so a price within a longer line isn't counted.
  expect(screen.getAllByText('$45 copay')).toHaveLength(1);
});

test('a Medicare member is told of the talks about their medicines, one answer at a time', async () => {
  holdClock('12-20');
  await open('fay');
  await shown(/^Reached for this year/);
  await pressText('Brand-name medicine');
  // Bea has reached her maximum.
  await shown(/^Bea .* this care doesn’t count toward it\. The price below/);
  await act(() => NavigationService.navigate('benefits', { screen: 'pharmacyResources' }));
  await pressText('Who can take part?');
  await shown(/^Members with several long-term illnesses/);
  await pressText('How does it work?');
  await shown(/^We call you to find a time/);
  // Opening the second question has closed the first.
  expect(screen.queryByText(/^Members with several/)).toBeNull();
});

test('who has a supplement is told that medicine from the pharmacy needs another plan', async () => {
  await open('carl', { screen: 'pharmacyResources' });
  await shown(/^Your plan doesn’t pay for these medicines/);
  // The explanation stands in place of the offer to order by mail.
  expect(screen.queryByText('Order by mail')).toBeNull();
});
