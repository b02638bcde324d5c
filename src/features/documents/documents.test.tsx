import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { enter, openApp, pageIs } from '@/app/appForTest';
import { press, shown, signIn } from '@/app/signedInForTest';
import { elementWhere } from '@/components/drawForTest';
import { NavigationService } from '@/navigation/NavigationService';
import { lastTaxYear } from '../../../sandbox/documents/taxYear';
import { memberOf } from '../../../sandbox/members/accounts';
import { changeRight, giveRight } from '../../../sandbox/members/openPlan';
import { forgetAll } from '../../../sandbox/memory';
import { behaveWell, orderMisbehaviour } from '../../../sandbox/misbehaviour';
import { yearsOffered } from './mail/EvidenceOfCoverage';

jest.mock('@/components/files/PdfFrame', () => ({ PdfFrame: 'PdfFrame' }));

beforeEach(behaveWell);

const tap = async (text: string | RegExp) => press(await shown(text));

async function tapFirst(text: RegExp) {
  const [first] = await screen.findAllByText(text);
  if (first) await press(first);
}

async function open(route: string, member = 'ada') {
  const app = await signIn(member);
  await act(() => NavigationService.open(route));
  return app;
}

test('a document is found by its words, and the list is as it was after a look at it', async () => {
  await open('documentsAndForms');
  await screen.findAllByText(/^Explanation of benefits/);
  const field = screen.getByLabelText('Search');
  await fireEvent.changeText(field, 'covered drugs');
  await fireEvent(field, 'submitEditing');
  await tap('List of covered drugs');
  await press(await screen.findByLabelText('Back'));
  await shown('List of covered drugs');
  expect(screen.queryByText(/^Explanation of benefits/)).toBeNull();
});

test('a document loads until its first page is there, and one that can’t be read may open elsewhere', async () => {
  await open('documentsAndForms');
  await tapFirst(/^Explanation of benefits/);
  const viewer = await waitFor(() => elementWhere(({ type }) => type === 'PdfFrame'));
  expect(screen.getByLabelText('Loading')).toBeOnTheScreen();
  await fireEvent(viewer, 'page', 1, 2);
  expect(screen.getByText('Page 1 of 2')).toBeOnTheScreen();
  expect(screen.queryByLabelText('Loading')).toBeNull();
  await fireEvent(viewer, 'fail');
  await shown('You can try again, or open the document outside the app.');
});

test('documents are narrowed to a kind and to the words in the field at once', async () => {
  await open('documentsAndForms');
  await fireEvent.changeText(await screen.findByLabelText('Search'), 'your');
  await tap('Filter');
  await press(screen.getByRole('radio', { name: 'Plan documents' }));
  await tap('Apply');
  await shown('List of covered drugs');
  expect(screen.queryByText('Summary of benefits and coverage')).toBeNull();
  await press(screen.getByLabelText('Remove Plan documents'));
  await screen.findAllByText(/^Explanation of benefits/);
});

test('bills whose rights don’t load are not passed over in silence', async () => {
  orderMisbehaviour({ operation: 'getInit', status: 500, once: true });
  await open('documentsAndForms');
  await shown(/^We could not find out whether there are bills/);
  expect(screen.queryByText('Bills')).toBeNull();
  await tap('Try again');
  await shown('Bills');
  expect(screen.queryByText(/^We could not find out/)).toBeNull();
});

test('a list of a thousand grows, and keeps its rows when more of it cannot come', async () => {
  await open('documentsAndForms', 'carl');
  const rows = async () => (await screen.findAllByText(/^(Explanation of benefits|Plan documents) ·/)).length;
  expect(await rows()).toBe(10);
  await tap('View more');
  expect(await rows()).toBe(20);
  orderMisbehaviour({ operation: 'getDocumentFormsList', status: 500 });
  for (let tries = 0; tries < 3; tries++) {
    await tap('View more');
    await shown(/^Nothing is lost/);
    expect(await rows()).toBe(30);
  }
});

test('tax forms come here once the member has ticked and said yes', async () => {
  await open('taxStatements');
  await tap('Get my forms here');
  expect(screen.getByText('Check the box to continue.')).toBeOnTheScreen();
  await press(screen.getByRole('checkbox'));
  await tap('Get my forms here');
  await tap('Yes, continue');
  await shown('Save the form');
  await tap('Send me a paper copy');
  await shown('Your order is on its way.');
  // That was the newest one. No other year has been ordered yet.
  await press(screen.getByRole('combobox'));
  await tap(String(lastTaxYear() - 1));
  await shown('Send me a paper copy');
});

test('who only looks on orders no tax form to the member’s address', async () => {
  forgetAll();
  const [gus, ada] = ['gus', 'ada'].map(memberOf);
  if (gus && ada) changeRight(gus, ada, 'view');
  await enter((await openApp()).store, 'gus');
  await tap('Ada Sample');
  await pageIs('home');
  await act(() => NavigationService.navigate('taxStatements'));
  await shown(/^The forms are sent on paper/);
  expect(screen.queryByText('Send me a paper copy')).toBeNull();
});

test('nobody gives up paper whom the plan cannot tell of a new form', async () => {
  await open('taxStatements', 'vera');
  await shown(/^Your forms come on paper until you confirm/);
  expect(screen.queryByText('Get my forms here')).toBeNull();
  await tap('Confirm my email');
  expect(NavigationService.getRouteName()).toBe('emailAndMobileVerification');
});

test('who helps a member isn’t sent to confirm the member’s email', async () => {
  forgetAll();
  const [fay, vera] = ['fay', 'vera'].map(memberOf);
  if (fay && vera) giveRight(fay, vera, 'edit');
  await enter((await openApp()).store, 'fay');
  await tap('Vera Sample');
  await pageIs('home');
  await act(() => NavigationService.navigate('taxStatements'));
  await shown(/until Vera confirms/);
  expect(screen.queryByText(/^Confirm/)).toBeNull();
});

test('nobody gives up or orders paper while their email and postal address can’t be loaded', async () => {
  orderMisbehaviour({ operation: 'getMyAccount', status: 500 });
  await open('taxStatements', 'vera');
  await shown('Get it here, at once');
  await screen.findAllByText('We can’t load this right now');
  expect(screen.queryByText('Get my forms here')).toBeNull();
  expect(screen.queryByText('Send me a paper copy')).toBeNull();
});

test('a member of Medicare learns who sends the form', async () => {
  await open('taxStatements', 'carl');
  await shown(/^Medicare sends Form 1095.B/);
  expect(screen.queryByText('Send me a paper copy')).toBeNull();
});

test('who wants the forms on paper again is told that it is done', async () => {
  await open('taxStatements');
  await press(await screen.findByRole('checkbox'));
  await tap('Get my forms here');
  await tap('Yes, continue');
  await press(await shown('Get them on paper again'));
  await tap('Yes, continue');
  await tap('Yes, send paper');
  await shown('Check the box to continue.');
  await press(screen.getByRole('checkbox'));
  await tap('Yes, send paper');
  await shown('Done. Your tax forms come by mail from now on.');
});

test.each([
  ['refused', { status: 500 }, 'Get my forms here'],
  ['kept, but its answer lost', { done: true, status: 504 }, 'Save the form'],
])('a consent that was %s shows as the plan has it', async (_case, behaviour, next) => {
  await open('taxStatements');
  await press(await screen.findByRole('checkbox'));
  await tap('Get my forms here');
  orderMisbehaviour({ operation: 'getOptInUpdate', once: true, ...behaviour });
  await tap('Yes, continue');
  await shown(next);
});

test('who bought their plan on the marketplace is sent there for the form', async () => {
  forgetAll();
  const { store } = await openApp();
  await enter(store, 'hope');
  await tap('Pellar Básico');
  await pageIs('home');
  await act(() => NavigationService.navigate('taxStatements'));
  await shown('Su formulario llega del mercado de seguros');
});

test('documents open also for members of the second brand', async () => {
  forgetAll();
  const { store } = await openApp();
  await enter(store, 'hope');
  await tap('Pellar Básico');
  await pageIs('home');
  await act(() => NavigationService.navigate('documentsAndForms'));
  expect((await screen.findAllByText(/^Explicación de beneficios/)).length).toBeGreaterThan(1);
});

test('an order that only the body of the answer refuses is not called sent', async () => {
  await open('evidenceOfCoverage');
  await press((await screen.findAllByRole('checkbox'))[0]);
  orderMisbehaviour({ operation: 'requestEoc', refuses: true, once: true });
  await tap('Send me these');
  await shown(/^Your order didn’t go through/);
});

test('an order whose answer is lost is not called a failure, and can be sent again', async () => {
  await open('taxStatements');
  orderMisbehaviour({ operation: 'getTaxStatementsList', done: true, status: 504, once: true });
  await tap('Send me a paper copy');
  await shown(/^We can’t tell yet whether your order arrived/);
  await tap('Send me a paper copy');
  await shown('Your order is on its way.');
});

test.each([
  ['documentsAndForms', 'getDocumentFormsList'],
  ['healthStatements', 'getHealthStatements'],
  ['taxStatements', 'getAllTaxStatements'],
])('%s: an answer without any list is not taken for an empty one', async (route, operation) => {
  orderMisbehaviour({ operation, spoilt: 'empty' });
  await open(route);
  await screen.findAllByText('Try again');
  behaveWell();
  await waitFor(async () => {
    for (const retry of screen.queryAllByText('Try again')) await press(retry);
    expect(screen.queryByText('Try again')).toBeNull();
  });
});

test('on the older platform documents come in the language that the member chooses', async () => {
  await open('documentsAndForms', 'emil');
  const [letter] = await screen.findAllByText(/^Explanation of benefits/);
  expect(letter).toBeOnTheScreen();
  const field = screen.getByLabelText('Search');
  await fireEvent.changeText(field, 'li');
  await fireEvent(field, 'submitEditing');
  await tap('OK');
  await tap('Español');
  await tapFirst(/^Explicación de beneficios/);
  await press(await screen.findByLabelText('Back'));
  await screen.findAllByText(/^Explicación de beneficios/);
  expect(screen.queryByText(/^Explanation of benefits/)).toBeNull();
  await fireEvent.changeText(screen.getByLabelText('Search'), 'giraffe');
  await fireEvent(screen.getByLabelText('Search'), 'submitEditing');
  await shown('Nothing here fits what you are looking for.');
});

const THIS_YEAR = new Date().getFullYear();

test.each([
  ['runs', '2025-01-01', '2099-12-31', [THIS_YEAR, THIS_YEAR + 1]],
  ['runs, as other back ends write it', '01/01/2025', '12/31/2099', [THIS_YEAR, THIS_YEAR + 1]],
  ['has ended', '01/01/2024', '12/31/2024', [2024]],
  ['is still to come', '01/01/2090', '12/31/2099', [2090]],
])('papers are there for each year in which a plan %s', (_how, planEffectiveDate, expirationDate, years) =>
  expect(yearsOffered({ planEffectiveDate, expirationDate })).toEqual(years.map(String)),
);

test('papers are ordered by mail once something is chosen', async () => {
  await open('evidenceOfCoverage');
  await tap('Send me these');
  await press(screen.getByRole('checkbox', { name: 'Evidence of Coverage' }));
  expect(screen.queryByText('Choose at least one document.')).toBeNull();
  await tap('Send me these');
  await shown('Your order is on its way.');
});

test.each([
  ['documentsAndForms', { tab: 'billingStatements' }, /^Sample HMO: \$/],
  ['healthStatements', undefined, 'One month'],
])(
  '%s: where nobody knows yet what may be seen, the member tries again and stays',
  async (route, params, sought) => {
    await signIn('ada');
    orderMisbehaviour({ operation: 'getInit', status: 500 });
    await act(() => NavigationService.open(route, params));
    await shown('Try again');
    behaveWell();
    await tap('Try again');
    expect((await screen.findAllByText(sought)).length).toBeGreaterThan(0);
  },
);

test('what a planned treatment will cost can be read before it', async () => {
  const { asked } = await open('documentsAndForms');
  await tap('Estimates');
  await shown('Knee replacement');
  await tap('Estimates');
  expect(asked.filter(call => call.includes('/documents/estimates'))).toHaveLength(2);
  await tap('Knee replacement');
  await shown('Save');
});
