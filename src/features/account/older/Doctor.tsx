import { AppButton } from '@/components/buttons/AppButton';
import { myAccount } from '@/member/account';
import { useTexts } from '@/member/texts';
import { useAnswer } from '@/module/useAnswer';
import { NavigationService } from '@/navigation/NavigationService';
import { ItemCard } from './ItemCard';

/** The member's doctor, who is chosen on the page of their care team. It knows who may choose. */
export function Doctor() {
  const texts = useTexts('myAccount');
  const { answer } = useAnswer(myAccount, myAccount.calls.getPrimaryCarePhysician, {});
  const name = [answer?.firstName, answer?.lastNameOrBusinessName].filter(Boolean).join(' ');
  return (
    <>
      {name ? <ItemCard title={texts.myPCPDoctor} lines={[name]} /> : null}
      <AppButton
        kind="outlined"
        title={texts.managePCP}
        onPress={() => NavigationService.navigate('careTeam')}
      />
    </>
  );
}
