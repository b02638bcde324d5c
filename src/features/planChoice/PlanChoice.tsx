import { useState } from 'react';
import { View } from 'react-native';
import { useSelector, useStore } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { BrandMark } from '@/components/page/BrandMark';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { fullName } from '@/format/people';
import {
  getDelegations,
  getMemberContracts,
  getMobileSupportedContracts,
  getPrimaryUser,
  isSameContract,
} from '@/member/plan/contracts';
import { isServedByApp, sortHealthContracts, sortPreEffectivePlacement } from '@/member/plan/planRules';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { useModule } from '@/navigation/useModule';
import { login } from '@/session/login';
import { usePlanWebsite } from '@/session/planWebsite';
import { ask } from '@/slices/flowMiddleware';
import { fill } from '@/texts/fill';
import { CardGrid } from './CardGrid';
import { describeInvitation, describePlan } from './describePlan';
import { PlanCard } from './PlanCard';
import { StayWithPlan } from './StayWithPlan';
import type { layouts } from './screens';
import { getTorvaMessage } from './torvaMessage';
import { useAskToLeave } from './useAskToLeave';
import { usePlanChoice } from './usePlanChoice';

interface InterstitialProps {
  accountSwitching?: string | null;
  /** The members whose invitations have been accepted since this page opened. */
  accepted?: readonly string[];
}

/** Lets the member choose a plan to open, or a person to help. */
export default function Interstitial({ accountSwitching, accepted = [] }: InterstitialProps) {
  const store = useStore<object>();
  const texts = useTexts('interstitial');
  const { navigate } = useModule<typeof layouts.frog>();
  const contracts = useSelector(getMemberContracts);
  const inApp = useSelector(getMobileSupportedContracts);
  const people = useSelector(getDelegations);
  // The signed-in person helps others, but has no plan of their own.
  const isHelper = useSelector(getPrimaryUser)?.role?.includes('DEL');
  const groupMessage = useSelector(getTorvaMessage);
  const partyInfo = useSelector((root: object) => login.read(root).userInterstitialSuccess?.partyInfo);
  const language = useLanguage();
  const askToLeave = useAskToLeave();
  // Some plans open on the website, where this signs the member in beforehand.
  usePlanWebsite();
  const { opening, chooseContract, chooseDelegation } = usePlanChoice();
  const [stateWithoutPlans, setStateWithoutPlans] = useState<'empty' | 'loading' | 'failed'>('empty');
  const lookAgain = async () => {
    setStateWithoutPlans('loading');
    const { ended } = await ask(store, login.actions.sendUserContractRequest());
    setStateWithoutPlans(ended === 'failed' ? 'failed' : 'empty');
  };

  const plans = sortPreEffectivePlacement([...contracts].sort(sortHealthContracts));
  const justAccepted = people.find(({ partyId }) => partyId === accepted.at(-1));
  const count = plans.length + people.length;
  const inPairs = plans.length > 1 || people.length > 1;

  return (
    <Screen
      headerless
      wide={inPairs}
      tellsPlan
      bottom={
        <>
          {accountSwitching ? <StayWithPlan disabled={Boolean(opening)} /> : null}
          <AppButton kind="link" title={texts.signOut} onPress={askToLeave} />
        </>
      }
    >
      <BrandMark />
      {groupMessage ? <MessageBanner>{groupMessage}</MessageBanner> : null}
      {justAccepted ? (
        <MessageBanner level="success">
          {fill(texts.accepted, { name: fullName(justAccepted) })}
        </MessageBanner>
      ) : null}
      <PageState
        state={count ? 'shown' : stateWithoutPlans}
        title={isHelper ? texts.noInvitationTitle : texts.noPlanTitle}
        message={isHelper ? texts.noInvitationMessage : texts.noPlanMessage}
        action={{ title: texts.lookAgain, onPress: lookAgain }}
        onRetry={lookAgain}
      >
        <View>
          <AppText variant="title">{count > 1 ? texts.title : texts.titleOne}</AppText>
          <AppText variant="lead">{fill(texts.lead, { name: fullName(partyInfo) })}</AppText>
        </View>
        <CardGrid title={people.length ? texts.ownPlansHeader : ''} inPairs={inPairs}>
          {plans.map(plan => (
            <PlanCard
              key={`${plan.partyId}.${plan.contractNumber}.${plan.planId}`}
              {...describePlan(plan, texts, language)}
              opensOnWeb={!inApp.includes(plan) || !isServedByApp(plan)}
              isOpening={opening && isSameContract(plan, opening)}
              onPress={() => chooseContract(plan)}
            />
          ))}
        </CardGrid>
        <CardGrid title={texts.delegateHeader} inPairs={inPairs}>
          {people.map(person =>
            person.pendingInvitation && !accepted.includes(person.partyId) ? (
              <PlanCard
                key={person.partyId}
                {...describeInvitation(fullName(person), texts)}
                onPress={() => navigate('acceptInvitation', { invitation: person, accepted })}
              />
            ) : (
              <PlanCard
                key={`${person.partyId}.${person.planId}`}
                {...describePlan(person, texts, language, fullName(person))}
                isOpening={opening && isSameContract(person, opening)}
                onPress={() => chooseDelegation(person)}
              />
            ),
          )}
        </CardGrid>
      </PageState>
    </Screen>
  );
}
