/*
 * Decides whether a member may choose this provider as their physician, and draws a button, an
 * explanation or nothing. The checks run from the provider to the member: whether the choice is
 * offered on this generation of pages, whether the ages fit, whether the provider already has the
 * role or soon will, and whether the member has the right. Only then does `choice` matter, which
 * the caller owns and which does the actual choosing.
 */
import { useContext } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { mayEdit } from '@/care/careTeam';
import type { useChoosePhysician } from '@/care/physician/useChoosePhysician';
import { ageGroupOf } from '@/care/select/ageGroup';
import { getPatient } from '@/care/selectors';
import { AppButton } from '@/components/buttons/AppButton';
import { AppText } from '@/components/text/AppText';
import type { ProviderDetailsRecord } from '@/services/member/providerRecords';
import { isAdultWellness, isChildWellness } from '../ages';
import { ChoosingContext } from './choosing';
import { useIsOlder } from './useIsOlder';

interface PhysicianChoiceProps {
  provider: ProviderDetailsRecord;
  choice: Pick<ReturnType<typeof useChoosePhysician>, 'choose' | 'isRunning' | 'title' | 'needsNone'>;
}

/** Whether a doctor sees patients of this age. If not, they can't be chosen. */
const seesAge = (ages: string | undefined, group: ReturnType<typeof ageGroupOf>) =>
  !ages || !group || (group === 'children' ? isChildWellness(ages) : isAdultWellness(ages));

/**
 * A button to choose a family doctor as the primary care physician. Older pages only show it to members who are looking
 * for one.
 */
export function PhysicianChoice({ provider, choice }: PhysicianChoiceProps) {
  // Off unless the context says otherwise, which hides the button on older pages by default.
  const { enableAddPCP = false, personNum } = useContext(ChoosingContext);
  const patient = useSelector((root: object) => getPatient(root, personNum));
  // Either of the two rights is enough.
  const mayChoose = useSelector((root: object) => mayEdit(root, 'managePcp') || mayEdit(root, 'pcp'));
  // A provider without a `PCPIndicator` shows the difference: older pages offer them if
  // `enableAddPCP` is set, newer ones don't, because they ask for an explicit 'Y'.
  const isOffered = useIsOlder()
    ? enableAddPCP && provider.PCPIndicator !== 'N'
    : provider.PCPIndicator === 'Y';
  // An unknown age range or age group doesn't block the choice, since `seesAge` refuses only when
  // both are known and don't match.
  if (!isOffered || !seesAge(provider.providerPatientAgeRange, ageGroupOf(patient))) return null;
  if (provider.isCurrentPCP || provider.isUpcomingPCP || !mayChoose) return null;
  // Comes after the other checks, so the explanation appears only where the button would have
  // been.
  if (choice.needsNone)
    return (
      <AppText variant="small" style={styles.choice}>
        {choice.needsNone}
      </AppText>
    );
  return (
    <AppButton
      kind="smallOutlined"
      title={choice.title}
      busy={choice.isRunning(provider)}
      onPress={() => choice.choose(provider)}
      style={styles.choice}
    />
  );
}

const styles = StyleSheet.create({ choice: { flex: 1 } });
