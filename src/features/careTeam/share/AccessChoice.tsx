import { useSelector } from 'react-redux';
import { getFamilyAndFriends, mayEdit } from '@/care/careTeam';
import { showAlert } from '@/components/feedback/showAlert';
import { RadioButtons } from '@/components/form/RadioButtons';
import { useTexts } from '@/member/texts';

export type Access = 'view' | 'edit';

interface AccessChoiceProps {
  selected: Access;
  onSelect: (access: Access) => void;
  /** Whose access it is, when they have one already. */
  id?: string;
}

const MOST_EDITORS = 2;

/** What somebody may do with the member's plan. Nobody gives away more than they have. */
export function AccessChoice({ selected, onSelect, id }: AccessChoiceProps) {
  const texts = useTexts('careTeam');
  const mayGiveEdit = useSelector((root: object) => mayEdit(root, 'editDelegate'));
  const friends = useSelector(getFamilyAndFriends);
  const editors = friends.filter(friend => friend.privacySettings === 'edit' && friend.id !== (id ?? ''));
  const choose = (access: Access) =>
    access === 'edit' && editors.length >= MOST_EDITORS
      ? showAlert({ message: texts.inviteMemberMsg })
      : onSelect(access);
  const view = { value: 'view', label: texts.mayView } as const;
  const edit = { value: 'edit', label: texts.mayEdit } as const;
  return (
    <RadioButtons
      title={texts.access}
      options={mayGiveEdit ? [view, edit] : [view]}
      selected={selected}
      onSelect={choose}
    />
  );
}
