import { act, screen } from '@testing-library/react-native';
import { press, pressText, shown, signIn } from '@/app/signedInForTest';
import { type Option, summaryOf } from '@/member/account/answers';
import { NavigationService } from '@/navigation/NavigationService';
import { answersOf, firstAnswers } from '../../../../sandbox/account/aboutMe';
import { memberOf } from '../../../../sandbox/members/accounts';
import { behaveWell, orderMisbehaviour } from '../../../../sandbox/misbehaviour';
import { answersIn, changedOver, requestOf } from './disabilityAnswers';
import { languagesFor } from './languages';
import { toggleRace } from './raceChoice';

beforeEach(behaveWell);

const option = (value: string): Option => ({ value, label: value, selected: false, subItems: [] });
const [asian, black, white, declined] = ['R2', 'R3', 'R5', 'D'].map(option) as [
  Option,
  Option,
  Option,
  Option,
];

test.each([
  [[asian], black, [asian, black]],
  [[asian, black], white, 'two'],
  [[asian, black], declined, [declined]],
  [[declined], asian, 'declined'],
  [[declined], declined, []],
])('of %j, a press on %j leaves %j', (checked, pressed, expected) =>
  expect(toggleRace(checked, pressed)).toEqual(expected),
);

const [, , questions] = firstAnswers('en').sets;
const MAIN = 'question-Q15';

test('what the plan may do is sent as changed, and taken back with the answer it hangs on', () => {
  if (!questions) throw new Error('No questions');
  const none = answersIn(questions);
  const allowed = { ...none.allowed, LARGE_PRINT: true };
  const yes = { ...none, chosen: { ...none.chosen, [MAIN]: '1' }, allowed, touched: [MAIN, 'LARGE_PRINT'] };
  expect(requestOf(questions, yes)).toEqual([
    expect.objectContaining({ code: 'Q15', selectedCode: '1' }),
    expect.objectContaining({ preferenceCode: 'LARGE_PRINT', optType: 'EXPRESSED', optValue: '1' }),
  ]);
  const no = { ...yes, chosen: { [MAIN]: '2' }, touched: [MAIN] };
  expect(requestOf(questions, no).map(({ optType, optValue }) => [optType, optValue])).toEqual([
    [undefined, undefined],
    ['IMPLIED', '0'],
    ['IMPLIED', '0'],
  ]);
});

test('every recorded answer goes along, and an emptied text takes the earlier one back', () => {
  if (!questions) throw new Error('No questions');
  const both = ['2', 'D'];
  const set = {
    ...questions,
    questions: questions.questions?.map(({ answers, ...question }) => ({
      ...question,
      personalEnteredText: answers ? undefined : 'I lip-read',
      answers: answers?.map(answer => ({
        ...answer,
        selected: question.code === 'Q14' && both.includes(answer.selectedCode ?? ''),
      })),
    })),
  };
  expect(summaryOf(set, { none: 'None', declined: 'Rather not' })).toBe('I lip-read');
  const known = answersIn(set);
  const emptied = changedOver(set, { ...known, chosen: { 'question-Q16': '' }, touched: ['question-Q16'] });
  expect(requestOf(set, emptied)).toEqual([
    ...both.map(selectedCode => ({ selectedCode, type: 'Vision', code: 'Q14' })),
    { selectedCode: '', type: 'Other', code: 'Q16' },
  ]);
  const [vision = ''] = Object.keys(known.ticked);
  const oneLess = { ...known, ticked: { [vision]: ['2'] }, touched: [vision] };
  expect(requestOf(set, oneLess).map(({ selectedCode }) => selectedCode)).toEqual(['2', '1']);
});

test.each([
  ['a subscriber', { flags: { isSubscriber: true }, segment: 'Individual Under 65' }, 23],
  ['somebody on their plan', { flags: {}, segment: 'Individual Under 65' }, 2],
  ['who acts for them', { flags: {}, isCaregiver: true }, 23],
  ['Medicare', { flags: { medicare: true, isSubscriber: true }, isCaregiver: true }, 2],
  ['a state’s group', { flags: { isSubscriber: true, isGroup: true, isStateGroup: true } }, 2],
  ['the second brand', { flags: {}, isCaregiver: true, tenantId: 'Pellar' }, 2],
])('%s chooses among %#: %j', (_who, situation, count) =>
  expect(languagesFor({ isCaregiver: false, ...situation })).toHaveLength(count),
);

function answersBy(userId: string) {
  const member = memberOf(userId);
  if (!member) throw new Error(`Nobody is called ${userId}`);
  return answersOf(member);
}

async function open(member: string, key: string) {
  await signIn(member);
  await act(() => NavigationService.navigate('myAccount', { screen: 'myAccountDetailPages', data: { key } }));
}

test('an answer counts once the plan has it, and can be changed to none', async () => {
  await open('ada', 'demographicInformation');
  await press(await screen.findByLabelText('Answer: Highest education'));
  await pressText('College');
  orderMisbehaviour({ operation: 'updateEthnicityRace', status: 451, once: true });
  await pressText('Save');
  await shown(/wasn’t saved/);
  await pressText('Save');
  await shown('Your answer is saved.');
  await shown('College');
  await press(screen.getByLabelText('Change: Highest education'));
  await pressText('Prefer Not To Provide');
  await pressText('Save');
  await shown('Prefer Not To Provide');
});

test('each saved answer is read again, and a save without an answer claims nothing', async () => {
  await open('ada', 'demographicInformation');
  await press(await screen.findByLabelText('Answer: Race'));
  await pressText('Save');
  await shown(/^Choose an answer/);
  await press(screen.getByRole('checkbox', { name: 'White' }));
  orderMisbehaviour({ operation: 'updateEthnicityRace', spoilt: 'empty', once: true });
  await pressText('Save');
  await shown(/don’t know yet/);
  await pressText('Try again');
  await shown('White');
  await press(screen.getByLabelText('Answer: Disability'));
  await pressText('Save');
  await shown(/^Choose an answer/);
  const [yes] = screen.getAllByRole('radio', { name: 'Yes' });
  await press(yes);
  await pressText('Save');
  await shown('Hearing');
  await press(screen.getByLabelText('Change: Disability'));
  await pressText('Save');
  await shown('Hearing');
  expect(screen.queryByText('Save')).toBeNull();
});

test('who asks for help reads which, and an answer given elsewhere meanwhile stays', async () => {
  await open('ada', 'demographicInformation');
  await press(await screen.findByLabelText('Answer: Disability'));
  await press(screen.getAllByRole('radio', { name: 'Yes' })[2]);
  await press(screen.getByRole('checkbox', { name: 'Letters in large print' }));
  answersBy('ada').set('Q13', ['1']);
  await pressText('Save');
  await shown('Hearing, Letters in large print');
});

test('withdrawn answers about a disability are gone, and so is the level of help with the need for it', async () => {
  await open('carl', 'demographicInformation');
  await press(await screen.findByLabelText('Change: Disability'));
  for (const box of screen.getAllByRole('checkbox', { checked: true })) await press(box);
  await pressText('Save');
  await shown('Your answer is saved.');
  await screen.findByLabelText('Answer: Disability');

  const choose = async (name: string) => press(screen.getAllByRole('radio', { name }).at(-1));
  await press(screen.getByLabelText('Answer: Disability'));
  await choose('Yes');
  await choose('A lot');
  await pressText('Save');
  await shown('Help: A lot');
  await press(screen.getByLabelText('Change: Disability'));
  await choose('No');
  await pressText('Save');
  await screen.findByText('None');
  expect(answersBy('carl').get('Q15a')).toEqual(['']);
});

test('the card names the country, and another one alone isn’t lost without a question', async () => {
  await open('ada', 'demographicInformation');
  const choose = async (country: string) => {
    await press(await screen.findByRole('combobox'));
    await press(screen.getByRole('radio', { name: country }));
  };
  await press(await screen.findByLabelText('Answer: Ethnicity'));
  await press(screen.getByRole('radio', { name: 'Hispanic or Latino' }));
  await choose('Cuba');
  await pressText('Save');
  await shown('Hispanic or Latino (Cuba)');
  await press(screen.getByLabelText('Change: Ethnicity'));
  await choose('Mexico');
  await press(screen.getAllByLabelText('Back').at(-1));
  await shown('Leave without sending?');
  await pressText('Leave');
});

test('a country goes with the answer that it belongs to', async () => {
  await open('ada', 'demographicInformation');
  const choose = async (race: string) => press(screen.getByRole('checkbox', { name: race }));
  await press(await screen.findByLabelText('Answer: Race'));
  await choose('Asian');
  await press(await screen.findByRole('combobox'));
  await press(screen.getByRole('radio', { name: 'India' }));
  await pressText('Save');
  await shown('Asian (India)');
  await press(screen.getByLabelText('Change: Race'));
  await choose('Prefer Not To Provide');
  await choose('Prefer Not To Provide');
  await choose('Asian');
  await pressText('Save');
  await shown('Asian');
});

test('the language of letters changes without that of calls', async () => {
  await open('ada', 'preferedLanguage');
  await press(await screen.findByLabelText('Change: We write to you in'));
  await press(screen.getByRole('combobox'));
  await press(screen.getByRole('radio', { name: 'Vietnamese' }));
  await pressText('Save');
  await shown('Vietnamese');
  await shown('English');
});
