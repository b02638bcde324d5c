/*
 * Lays out the whole page from the rewards texts and sends the member on to the programme's
 * website. The buttons share one function from useHealthyLink, which navigates to a notice with
 * the link and logs the name it is given. Members who may only look get a banner in place of the
 * main buttons, and the steps without their link. The visits and tests further down are plain
 * lists for everyone.
 */
import HeartPulse from 'lucide-react-native/icons/heart-pulse';
import Stethoscope from 'lucide-react-native/icons/stethoscope';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { Card } from '@/components/cards/Card';
import { SectionHeading } from '@/components/cards/SectionHeading';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { openWebPage } from '@/components/outside/openWebPage';
import { PhoneText } from '@/components/outside/PhoneText';
import { AppHeader } from '@/components/page/AppHeader';
import { Columns } from '@/components/page/Columns';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { mayOnlyLook } from '@/member/plan/memberInfo';
import { useTexts } from '@/member/texts';
import { useModule } from '@/navigation/useModule';
import type { layouts } from '../screens';
import { ClaimSteps } from './ClaimSteps';
import { StepCards } from './StepCards';
import { useHealthyLink } from './useHealthyLink';

/** The rewards for Medicare members. The programme itself is on an external website. */
export default function HealthyRewards() {
  const texts = useTexts('rewards');
  // Typed by the screens of the digital layout, so a wrong screen name fails at compile time. The
  // import of layouts is for types only and adds no dependency at run time. The terms link calls
  // navigate itself, because it passes another address to the notice and logs nothing.
  const { navigate } = useModule<typeof layouts.digital>();
  // Decides in three places: the two main buttons, the onJoin of the steps, and the button on the
  // value card. A new button for joining or earning needs the same condition.
  const isOnlyLooking = useSelector(mayOnlyLook);
  // The argument is the name to log. The link in the programme's heading passes none, so it opens
  // the notice without logging. The steps also pass link_text and link_type, which are added to
  // the analytics event but not to the tracked press.
  const openProgram = useHealthyLink();
  return (
    <>
      <AppHeader title="rewardsCenter" />
      <Screen>
        <AppText variant="title">{texts.healthyHeader}</AppText>
        <View>
          <AppText variant="bodyBold">{texts.healthyLead}</AppText>
          <AppText>{texts.healthyIntro}</AppText>
        </View>
        {isOnlyLooking ? (
          <MessageBanner>{texts.healthyNotYours}</MessageBanner>
        ) : (
          <Columns>
            <AppButton title={texts.healthyJoin} onPress={() => openProgram('JOIN_NOW')} />
            <AppButton kind="outlined" title={texts.healthyGo} onPress={() => openProgram('GO_NOW')} />
          </Columns>
        )}

        <SectionHeading title={texts.healthyClaimTitle} />
        <ClaimSteps
          onJoin={
            isOnlyLooking
              ? undefined
              : () => openProgram('STEPS_OPT_IN', { link_text: 'Steps-opt-in', link_type: 'medc_button' })
          }
        />

        <Card style={styles.value}>
          <AppText variant="bodyBold">{texts.healthyValueTitle}</AppText>
          <AppText variant="note">{texts.healthyValueText}</AppText>
          <AppText variant="note">{texts.healthyValueMore}</AppText>
          {isOnlyLooking ? null : (
            <AppButton
              kind="link"
              title={texts.healthyValueButton}
              onPress={() => openProgram('START_EARNING_VASKA_DOLLARS_CARD')}
              style={styles.button}
            />
          )}
        </Card>

        <SectionHeading
          title={texts.healthyProgramTitle}
          link={{ title: texts.healthyProgramLinkText, onPress: () => openProgram() }}
        />
        <AppText variant="note">{texts.healthyProgramText}</AppText>
        <StepCards icon={HeartPulse} steps={texts.healthyVisits} />
        <StepCards icon={Stethoscope} steps={texts.healthyTests} />
        <AppText variant="note">{texts.healthyClosing}</AppText>

        <SectionHeading title={texts.healthyContactTitle} />
        <PhoneText>{texts.healthyContactText}</PhoneText>
        <AppText variant="note">{texts.healthyTerms}</AppText>
        <View style={styles.links}>
          <AppButton
            kind="smallLink"
            title={texts.healthyTermsLinkText}
            onPress={() => navigate('thirdPartyDisclaimer', { data: { link: texts.healthyTermsLink } })}
          />
          <AppButton
            kind="smallLink"
            title={texts.healthyRightsLinkText}
            onPress={() => openWebPage(texts.healthyRightsLink)}
          />
        </View>
      </Screen>
    </>
  );
}

/**
 * The negative margins draw the links closer to their neighbours, making up for part of the gap
 * around them.
 */
const styles = StyleSheet.create({
  value: { gap: 5 },
  button: { alignSelf: 'flex-start', marginBottom: -10 },
  links: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 20, marginTop: -10 },
});
