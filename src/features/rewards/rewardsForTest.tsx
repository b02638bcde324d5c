import { act, fireEvent, screen } from '@testing-library/react-native';
import { enter, openApp, pageIs } from '@/app/appForTest';
import { press, pressText, signIn } from '@/app/signedInForTest';
import { NavigationService } from '@/navigation/NavigationService';
import { forgetAll } from '../../../sandbox/memory';

const PLANS: Readonly<Record<string, string>> = {
  dina: 'Sample Group PPO',
  hope: 'Pellar Básico',
  gus: 'Ada Sample',
};

/** Members with several plans or with the second brand first choose a plan, and members of groups accept the terms. */
async function choosePlan(member: string, plan: string) {
  forgetAll();
  const backEnd = await openApp();
  await enter(backEnd.store, member);
  await pressText(plan);
  if (plan === PLANS.dina) {
    const terms = await screen.findByLabelText('Terms of use');
    await fireEvent(terms, 'layout', { nativeEvent: { layout: { height: 300 } } });
    await fireEvent(terms, 'contentSizeChange', 300, 200);
    await press(screen.getByRole('checkbox'));
    await pressText('Agree');
  }
  await pageIs('home');
  return backEnd;
}

/** Opens the app at one of the rewards pages. */
export async function openRewards(member: string, page?: string, plan = PLANS[member]) {
  const backEnd = await (plan ? choosePlan(member, plan) : signIn(member));
  await act(() => NavigationService.navigate('rewardsCenter', { screen: page }));
  return backEnd;
}
