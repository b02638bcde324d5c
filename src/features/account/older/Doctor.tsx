import { useSelector } from 'react-redux';
import { useOwnPhysician } from '@/care/physician/useOwnPhysician';
import { AppButton } from '@/components/buttons/AppButton';
import { getPermissions } from '@/member/account/permissions';
import { useTexts } from '@/member/texts';
import { NavigationService } from '@/navigation/NavigationService';
import { ItemCard } from './ItemCard';

/** The member's doctor. The care team's page, which knows who may change the doctor, is where this is done. */
export function Doctor() {
  const texts = useTexts('myAccount');
  const { displayName: name } = useOwnPhysician() ?? {};
  const mayChange = useSelector(getPermissions)?.pcp === 'edit';
  return (
    <>
      {name ? <ItemCard title={texts.myPCPDoctor} lines={[name]} /> : null}
      <AppButton
        kind="outlined"
        title={mayChange ? texts.managePCP : texts.seePCP}
        onPress={() => NavigationService.navigate('careTeam')}
      />
    </>
  );
}
