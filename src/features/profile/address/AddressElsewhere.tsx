import { AppButton } from '@/components/buttons/AppButton';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { useModule } from '@/navigation/useModule';
import { urlConfig } from '@/services/urlConfig';
import { useContactEvent } from '../useContactEvent';
import type { AddressWay } from './addressRules';

/** The notice that every feature shows before a link leaves the app. */
interface WithNotice extends Record<string, () => Promise<{ default: unknown }>> {
  Disclaimer: () => Promise<typeof import('@/components/outside/LeavingPage')>;
}

/** For those whose address is changed elsewhere: by whom, and the way there. */
export function AddressElsewhere({ way }: { way: Exclude<AddressWay, 'form' | 'nobody'> }) {
  const texts = useTexts('myAccount');
  const { navigate } = useModule<WithNotice>();
  const isSpanish = useLanguage() === 'es';
  const tell = useContactEvent();
  const notes = {
    employer: texts.changingAddressEmployer,
    marketplace: texts.changingAddressOnExchng,
    website: texts.changingAddressDescriptionEnroll,
  };
  const open = () => {
    tell('EDIT ADDRESS');
    navigate('Disclaimer', { link: `${urlConfig.manageMailingAddress}${isSpanish ? 'es/' : ''}` });
  };
  return (
    <>
      <AppText variant="note">{notes[way]}</AppText>
      {way === 'employer' ? null : <AppButton kind="outlined" title={texts.openAddressPage} onPress={open} />}
    </>
  );
}
