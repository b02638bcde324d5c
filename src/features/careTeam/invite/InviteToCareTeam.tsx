import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { mayEdit } from '@/care/careTeam';
import { myCareTeam } from '@/care/state';
import { AppButton } from '@/components/buttons/AppButton';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { AppInput } from '@/components/form/AppInput';
import { DropDownButton } from '@/components/form/DropDownButton';
import { useForm } from '@/components/form/useForm';
import { AppHeader } from '@/components/page/AppHeader';
import { Inert } from '@/components/page/Inert';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { useAnswer } from '@/module/useAnswer';
import { type Access, AccessChoice } from '../share/AccessChoice';
import { ShareTerms } from '../share/ShareTerms';
import { invitationChecks, NOTHING } from './invitationChecks';
import { useInvite } from './useInvite';

/** Asks a relative or a friend to help with the plan, and says what they may do. */
export default function InviteToCareTeam() {
  const texts = useTexts('careTeam');
  const { tryAgain } = useTexts('general');
  const { state: rights, retry } = useAnswer(
    myCareTeam,
    myCareTeam.calls.getCareTeamInit,
    {},
    { takesHeld: true },
  );
  const mayInvite = useSelector((root: object) => mayEdit(root, 'inviteDelegate'));
  const { values, errors, change, field, check } = useForm(NOTHING);
  const [access, setAccess] = useState<Access>('view');
  const [hasTermsOpen, setTermsOpen] = useState(false);
  const { state, isResting, refused, send, findOut } = useInvite(values, access);

  return (
    <>
      <AppHeader title="careTeam" />
      <Screen
        bottom={
          mayInvite ? (
            <>
              {state === 'refused' ? <MessageBanner level="error">{refused}</MessageBanner> : null}
              {state === 'unknown' ? (
                <MessageBanner level="warning">{texts.inviteUnknown}</MessageBanner>
              ) : null}
              {state === 'unknown' ? (
                <AppButton title={tryAgain} onPress={findOut} />
              ) : (
                <AppButton
                  title={texts.invite}
                  busy={state === 'sending'}
                  onPress={() => setTermsOpen(check(invitationChecks(texts), { every: true }))}
                />
              )}
            </>
          ) : undefined
        }
      >
        <PageState state={rights === 'shown' && !mayInvite ? 'refused' : rights} onRetry={retry}>
          <AppText variant="title">{texts.inviteCareTeam}</AppText>
          <Inert isInert={isResting} style={styles.form}>
            <AppInput label={texts.firstName} autoComplete="off" {...field('firstName')} />
            <AppInput label={texts.lastName} autoComplete="off" {...field('lastName')} />
            <AppInput
              label={texts.email}
              keyboardType="email-address"
              autoCapitalize="none"
              {...field('email')}
            />
            <AppInput label={texts.phone} keyboardType="phone-pad" {...field('phoneNum')} />
            <DropDownButton
              title={texts.relationship}
              placeholder={texts.selectOne}
              entries={Object.entries(texts.relations).map(([value, label]) => ({ value, label }))}
              selected={values.relationship || null}
              onSelect={({ value }) => change({ relationship: value })}
              error={errors.relationship}
            />
            <AccessChoice selected={access} onSelect={setAccess} />
          </Inert>
        </PageState>
      </Screen>
      <ShareTerms isVisible={hasTermsOpen} onClose={() => setTermsOpen(false)} onAccept={() => void send()} />
    </>
  );
}

const styles = StyleSheet.create({ form: { gap: 15 } });
