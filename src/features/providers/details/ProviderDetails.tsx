import Check from 'lucide-react-native/icons/check';
import Heart from 'lucide-react-native/icons/heart';
import Phone from 'lucide-react-native/icons/phone';
import { useSelector } from 'react-redux';
import { useSaveProvider } from '@/care/provider/useSaveProvider';
import { useFindCareStart } from '@/care/search/useFindCareStart';
import { getEpsValue, getPlanKind } from '@/care/selectors';
import { providerCalls } from '@/care/slice/providerCalls';
import { myCareTeam } from '@/care/state';
import { AppButton } from '@/components/buttons/AppButton';
import { handleCall } from '@/components/outside/handleCall';
import { AppHeader } from '@/components/page/AppHeader';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { type Read, useAnswer } from '@/module/useAnswer';
import type { ProviderDetails as Answer } from '@/services/member/providers';
import type { Slice } from '@/slices/makeSlice';
import { Facts } from './Facts';
import { Glance } from './Glance';
import { Offices } from './Offices';

const care: Slice = myCareTeam;
const callOf = (tellsCosts: boolean): Read =>
  tellsCosts ? providerCalls.getEpsProviderDetails : providerCalls.getProviderDetails;

interface ProviderDetailsProps {
  providerKey: string;
  /** One of the provider's offices; without it the nearest. */
  addressKey?: string | number;
  /** Stands over the page while the rest is on its way. */
  name?: string;
  /** What the list said that a visit costs. */
  cost?: string;
}

/** One provider: who, where, when, and how to get there. */
export default function ProviderDetails(props: ProviderDetailsProps) {
  const { providerKey, addressKey = -1, name = '', cost } = props;
  const texts = useTexts('providerSearch');
  const { callFromPhone, cancel } = useTexts('login');
  const language = useLanguage().toUpperCase();
  const planCode = useSelector(getPlanKind);
  const tellsCosts = useSelector(getEpsValue);
  const address = useSelector((root: object) => myCareTeam.read(root).ChangeSelectedLocation?.address);
  const { isReady, networkList } = useFindCareStart();
  const question = { providerKey, addressKey, planCode, networkList, language, address };
  const { state, answer, retry } = useAnswer(care, callOf(tellsCosts), isReady ? question : undefined);
  const provider = (answer as Answer | null)?.provider;
  const { isSaved, maySave, toggle } = useSaveProvider(provider ?? { providerKey });
  const { telephoneNumber, primarySpecialty } = provider ?? {};
  return (
    <>
      <AppHeader title="findCare" />
      <Screen
        bottom={
          telephoneNumber ? (
            <AppButton
              icon={Phone}
              title={`${texts.call} ${telephoneNumber}`}
              onPress={() =>
                handleCall(telephoneNumber.replace(/[()\s-]/g, ''), { message: callFromPhone, close: cancel })
              }
            />
          ) : undefined
        }
      >
        <AppText variant="title">{provider?.displayName || name}</AppText>
        <PageState state={state === 'shown' && !provider ? 'failed' : state} onRetry={retry}>
          <AppText variant="body">{primarySpecialty ?? ''}</AppText>
          {provider ? <Glance provider={provider} networkList={networkList} cost={cost} /> : null}
          {maySave ? (
            <AppButton
              kind="outlined"
              icon={isSaved ? Check : Heart}
              title={isSaved ? texts.inCareTeam : texts.addToCareTeam}
              onPress={toggle}
            />
          ) : null}
          {provider ? <Offices provider={provider} /> : null}
          {provider ? <Facts provider={provider} /> : null}
        </PageState>
      </Screen>
    </>
  );
}
