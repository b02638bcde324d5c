import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { AppModal } from '@/components/feedback/AppModal';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { showAlert } from '@/components/feedback/showAlert';
import { AppInput } from '@/components/form/AppInput';
import { DropDownButton } from '@/components/form/DropDownButton';
import { RadioButtons } from '@/components/form/RadioButtons';
import { useForm } from '@/components/form/useForm';
import { TermsOfUse } from '@/components/outside/terms/TermsOfUse';
import { AppHeader } from '@/components/page/AppHeader';
import { Inert } from '@/components/page/Inert';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { myCareTeam } from '@/features/findCare/state';
import { useTexts } from '@/member/texts';
import { useAnswer } from '@/module/useAnswer';
import { getDelegateCount, mayEdit } from '../selectors';
import { invitationChecks, NOTHING } from './invitationChecks';
import { useInvite } from './useInvite';

const MOST_EDITORS = 2;

/** Asks a relative or a friend to help with the plan, and says what they may do. */
export default function InviteToCareTeam() {
  const texts = useTexts('careTeam');
  const { tryAgain } = useTexts('general');
  const { termsOfUseHeader } = useTexts('tou');
  const { state: rights, retry } = useAnswer(
    myCareTeam,
    myCareTeam.calls.getCareTeamInit,
    {},
    { takesHeld: true },
  );
  const mayInvite = useSelector((root: object) => mayEdit(root, 'inviteDelegate'));
  const mayGiveEdit = useSelector((root: object) => mayEdit(root, 'editDelegate'));
  const isFull = useSelector(getDelegateCount) >= MOST_EDITORS;
  const { values, errors, change, field, check } = useForm(NOTHING);
  const [access, setAccess] = useState<'view' | 'edit'>('view');
  const [hasTermsOpen, setTermsOpen] = useState(false);
  const { state, isResting, refused, send, findOut } = useInvite(values, access);

  const choose = (next: 'view' | 'edit') =>
    next === 'edit' && isFull ? showAlert({ message: texts.inviteMemberMsg }) : setAccess(next);
  const closeTerms = () => setTermsOpen(false);
  const accept = () => {
    closeTerms();
    void send();
  };
  const view = { value: 'view', label: texts.mayView } as const;
  const edit = { value: 'edit', label: texts.mayEdit } as const;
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
            <RadioButtons
              title={texts.access}
              options={mayGiveEdit ? [view, edit] : [view]}
              selected={access}
              onSelect={choose}
            />
          </Inert>
        </PageState>
      </Screen>
      <AppModal isVisible={hasTermsOpen} label={termsOfUseHeader} onDismiss={closeTerms}>
        <TermsOfUse
          touType="EMAIL_TOU"
          touText="TOU"
          onAcceptPress={accept}
          onDeclinePress={closeTerms}
          onDismissPress={closeTerms}
        />
      </AppModal>
    </>
  );
}

const styles = StyleSheet.create({ form: { gap: 15 } });
