import { act, screen } from '@testing-library/react-native';
import { coming } from '@/module/coming';
import { linkedPage, NavigationService } from '@/navigation/NavigationService';
import { getRoutes } from '@/navigation/routeTable';
import { behaveWell, type Misbehaviour, orderMisbehaviour } from '../../sandbox/misbehaviour';
import { operationNames } from '../../sandbox/observe';
import { WAYS_TO_SPOIL } from '../../sandbox/spoil';
import { signIn } from './signedInForTest';

/** Without these answers nobody is signed in. */
const SIGN_IN =
  /^(requestUserInterstitial|.*InterstitialContext|postcontext|getContentManagement|requestRefreshToken)$/;

const FAULTS: readonly Partial<Misbehaviour>[] = [
  ...WAYS_TO_SPOIL.map(spoilt => ({ spoilt })),
  { broken: true },
  { status: 204 },
];

/** What members would read if a page drew what it didn't get. */
const RAW = /undefined|\bnull\b|NaN|\[object|TypeError|Invalid/;

const rest = () => act(() => new Promise(resolve => setTimeout(resolve, 60)));

/** What the member reads, beside the tabs. */
function textsOnPage() {
  const tabs = screen.queryAllByRole('tab').map(({ props }) => props.accessibilityLabel);
  const texts = screen.queryAllByText(/\S/).map(({ props }) => [props.children].flat(9).join(''));
  return texts.filter(text => !tabs.includes(text));
}

// One test opens every page there is.
jest.setTimeout(180_000);

beforeEach(() => {
  behaveWell();
  // Each page that fails is reported. That is the point.
  jest.spyOn(console, 'error').mockImplementation(() => {});
});

test.each(
  ['ada', 'carl', 'emil'].flatMap(member =>
    FAULTS.map(fault => [member, JSON.stringify(fault), fault] as const),
  ),
)('every page of %s says something when back ends answer %s', async (member, _name, fault) => {
  await signIn(member);
  for (const operation of operationNames())
    if (!SIGN_IN.test(operation)) orderMisbehaviour({ operation, ...fault });

  const wrong: string[] = [];
  for (const [route, load] of Object.entries(getRoutes().signedIn)) {
    if (load === coming()) continue;
    act(() => NavigationService.openPages({ name: 'home' }, linkedPage(route)));
    await rest();
    const texts = textsOnPage();
    if (!texts.length) wrong.push(`${route} is blank`);
    for (const text of texts) if (RAW.test(text)) wrong.push(`${route} says "${text}"`);
  }
  expect(wrong).toEqual([]);
});
