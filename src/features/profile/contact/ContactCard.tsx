import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { Card } from '@/components/cards/Card';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { Label } from '@/components/text/Label';
import { getPermissions } from '@/member/account/permissions';
import { canEdit } from '@/member/plan/canEdit';
import { useTexts } from '@/member/texts';
import type { MemberContact } from '@/services/member/account';
import { colors } from '@/themes/colors';
import { CodeHelp } from './CodeHelp';
import { CodeStep } from './CodeStep';
import { ContactEditor } from './ContactEditor';
import { ContactMark } from './ContactMark';
import { type ContactKind, contactKinds, type TellContact } from './kinds';
import { useContactChange } from './useContactChange';

interface ContactCardProps {
  kind: ContactKind;
  /** The current contact, or undefined if the plan has none of this kind. */
  contact?: MemberContact;
  /** Reports the member's actions, for the page's log. */
  tell: TellContact;
  /** New entries must be typed twice. */
  asksTwice?: boolean;
  /** The field for a new entry is open from the start. */
  startsOpen?: boolean;
  /** Called when the contact has been accepted, after its code has been confirmed if it needs one. */
  onProven?: (value: string) => void;
}

/** A contact of the member, which they can change and confirm. */
export function ContactCard({ kind, contact, tell, asksTwice, startsOpen, onProven }: ContactCardProps) {
  const texts = useTexts('myAccount');
  const { tryAgain } = useTexts('general');
  const mayEdit = useSelector((root: object) => canEdit(getPermissions(root)?.contacts, kind));
  const change = useContactChange(kind, contact, { tell, startsOpen: startsOpen && mayEdit, onProven });
  const { step, sending } = change;
  const { channel, write } = contactKinds[kind];
  const value = contact?.value ?? '';
  const isOpen = step !== 'shown';
  return (
    <>
      <Card style={[styles.card, isOpen && styles.open]}>
        <View style={styles.row}>
          <View style={styles.texts}>
            <Label title={texts[kind]} value={value ? write(value) : texts.noneYet} variant="bodyBold" />
            {value ? (
              <ContactMark needsCode={Boolean(channel)} isConfirmed={contact?.verified === true} />
            ) : null}
          </View>
          {mayEdit && step !== 'edited' ? (
            <AppButton
              kind="link"
              title={value ? texts.change : texts.add}
              label={`${value ? texts.change : texts.add}: ${texts[kind]}`}
              disabled={sending.isResting}
              onPress={change.edit}
              style={styles.change}
            />
          ) : null}
        </View>
        {change.news ? <MessageBanner level="success">{change.news}</MessageBanner> : null}
        {isOpen ? <View style={styles.line} /> : null}
        {step === 'edited' ? <ContactEditor kind={kind} contact={change} asksTwice={asksTwice} /> : null}
        {step === 'code' ? (
          <CodeStep
            kind={kind}
            value={change.value}
            tell={tell}
            onAccepted={change.proven}
            onTrouble={change.onTrouble}
          />
        ) : null}
        {change.problem ? <MessageBanner level="error">{change.problem}</MessageBanner> : null}
        {sending.state === 'unknown' ? <AppButton title={tryAgain} onPress={sending.findOut} /> : null}
        {step === 'shown' &&
        sending.state !== 'unknown' &&
        mayEdit &&
        channel &&
        value &&
        !contact?.verified ? (
          <AppButton
            kind="outlined"
            title={texts.sendCode}
            busy={sending.state === 'sending'}
            onPress={change.confirm}
          />
        ) : null}
      </Card>
      {step === 'code' && channel && change.needsHelp ? <CodeHelp channel={channel} /> : null}
    </>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12 },
  open: { borderColor: colors.hyperlinkPrimary, outlineWidth: 1, outlineColor: colors.hyperlinkPrimary },
  // The button moves below a long address or large text.
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 10 },
  texts: { flexGrow: 1, flexShrink: 1 },
  change: { alignItems: 'flex-end' },
  line: { borderTopWidth: 1, borderTopColor: colors.listSeparatorPrimary },
});
