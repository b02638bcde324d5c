import { useSelector, useStore } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { stayWithPlan } from '@/member/plan/openPlan';
import { useTexts } from '@/member/texts';
import { login } from '@/session/login';
import { fill } from '@/texts/fill';

/** Returns to the previously open plan, even if the new one doesn't open. */
export function StayWithPlan({ disabled }: { disabled?: boolean }) {
  const store = useStore<object>();
  const texts = useTexts('interstitial');
  const plan = useSelector((root: object) => login.read(root).lastOpened?.name);
  if (plan === undefined) return null;
  return (
    <AppButton
      kind="outlined"
      disabled={disabled}
      title={fill(texts.stay, { plan })}
      onPress={() => stayWithPlan(store)}
    />
  );
}
