import Check from 'lucide-react-native/icons/check';
import X from 'lucide-react-native/icons/x';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { editorsAmong, getfriendsFamily, mayEdit } from '@/care/careTeam';
import { showAlert } from '@/components/feedback/showAlert';
import { RadioButtons } from '@/components/form/RadioButtons';
import { AppText } from '@/components/text/AppText';
import { Icon } from '@/components/text/Icon';
import { useTexts } from '@/member/texts';
import type { FriendsAndFamilyMember } from '@/services/member/careTeamRecords';
import { fill } from '@/texts/fill';
import { colors } from '@/themes/colors';

export type Access = 'view' | 'edit';

/** How many people can act for a member. */
export const MOST_EDITORS = 2;

interface AccessChoiceProps {
  selected: Access | null;
  onSelect: (access: Access) => void;
  /** Everybody who already has access. */
  friends: readonly FriendsAndFamilyMember[];
  /** The id of the person whose access this is, if they already have some. */
  id?: string;
  /** Hides the options that nobody else can have, and says why. By default, the member is told when choosing one. */
  leavesOut?: boolean;
  title?: string;
  error?: string;
  /** The member has closed the message that nobody else can act for them. */
  onRefused?: () => void;
}

/** Chooses a person's access to the member's plan. People can't grant more rights than they have themselves. */
export function AccessChoice(props: AccessChoiceProps) {
  const { selected, onSelect, friends, id = '', leavesOut = false, title, error, onRefused } = props;
  const texts = useTexts('myAccount');
  const { inviteMemberMsg, inviteMem } = useTexts('careTeam');
  const { ok } = useTexts('general');
  const mayGiveEdit = useSelector((root: object) => mayEdit(root, 'editDelegate'));
  const editors = editorsAmong(friends).filter(friend => friend.id !== id);
  const isFull = editors.length >= MOST_EDITORS;

  const view = {
    value: 'view',
    label: texts.caregiverAccessRadioHeader1,
    note: texts.caregiverAccessRadioSubHeader1,
  } as const;
  const edit = {
    value: 'edit',
    label: texts.caregiverAccessRadioHeader2,
    note: texts.caregiverAccessRadioSubHeader2,
  } as const;
  const names = editors.map(editor => getfriendsFamily(editor).name).join(', ');
  return (
    <View style={styles.choice}>
      <RadioButtons
        title={title}
        options={mayGiveEdit && !(isFull && leavesOut) ? [view, edit] : [view]}
        selected={selected}
        onSelect={access =>
          access === 'edit' && isFull
            ? showAlert({
                title: inviteMem,
                message: inviteMemberMsg,
                dismissable: false,
                buttons: [{ title: ok, onPress: onRefused, cancels: true }],
              })
            : onSelect(access)
        }
        boxed
        contentUnder={access => (
          <Can text={access === 'edit' ? texts.changesPlan : texts.changesNothing} isNo={access === 'view'} />
        )}
        error={error}
      />
      <AppText variant="small" style={styles.either}>
        {texts.seesPlan}
      </AppText>
      {isFull && leavesOut && mayGiveEdit ? (
        <AppText variant="note">{fill(texts.enoughEditors, { names })}</AppText>
      ) : null}
    </View>
  );
}

function Can({ text, isNo }: { text: string; isNo: boolean }) {
  return (
    <View style={styles.line}>
      <View style={styles.mark}>
        <Icon of={isNo ? X : Check} size={16} color={isNo ? colors.labelSecondary : colors.core3Standard} />
      </View>
      <AppText variant={isNo ? 'note' : 'small'} style={styles.words}>
        {text}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  choice: { gap: 10 },
  either: { marginBottom: 10 },
  // Aligned with the option's text.
  line: { flexDirection: 'row', gap: 8, paddingLeft: 34, paddingBottom: 10 },
  // Aligned with the first line of text.
  mark: { paddingTop: 2 },
  words: { flex: 1 },
});
