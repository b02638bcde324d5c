import { useSelector } from 'react-redux';
import { Card } from '@/components/cards/Card';
import { SwitchRow } from '@/components/form/SwitchRow';
import { AppText } from '@/components/text/AppText';
import { formatPhoneNumber } from '@/format/formatPhoneNumber';
import { isSameNumber } from '@/member/account/contacts';
import { getPermissions } from '@/member/account/permissions';
import { useTexts } from '@/member/texts';
import { fill } from '@/texts/fill';
import type { ConsentCardProps } from './cardProps';
import { calledIn, changedIn, choicesIn, itemOf } from './choices';
import { PhoneChoice } from './PhoneChoice';
import { useConsentEvent } from './useConsentEvent';

/** Calls with offers: advertising, and called so. */
export function CallsCard({ items, consents }: ConsentCardProps) {
  const texts = useTexts('myAccount');
  const mayEdit = useSelector(
    (root: object) => getPermissions(root)?.communicationPreferences?.TCPA === 'edit',
  );
  const tell = useConsentEvent();
  const { choices, choose, phones } = consents;
  if (!['HOME', 'MOBILE', 'TCPA'].some(type => itemOf(items, type))) return null;
  /** Nobody has to find out by a call that the plan has another number too. */
  const alsoCalled = changedIn(choicesIn(items), choices).calls
    ? undefined
    : calledIn(items).find(item => !isSameNumber(item?.value, choices.callNumber))?.value;
  const change = (calls: boolean) => {
    tell(calls ? 'SALES MARKETING ON' : 'SALES MARKETING OFF');
    if (mayEdit && (!calls || phones.length)) choose({ calls });
  };
  return (
    <Card>
      <SwitchRow
        title={texts.salesCalls}
        note={texts.salesCallsNote}
        value={choices.calls ? texts.on : texts.off}
        bold
        isOn={choices.calls}
        onChange={change}
      />
      {choices.calls ? (
        <PhoneChoice
          phones={phones}
          selected={choices.callNumber}
          isResting={!mayEdit}
          onSelect={callNumber => choose({ callNumber })}
        />
      ) : null}
      {alsoCalled ? (
        <AppText variant="note">
          {fill(texts.alsoCalled, { number: formatPhoneNumber(alsoCalled) ?? alsoCalled })}
        </AppText>
      ) : null}
      {mayEdit && !phones.length ? <AppText variant="note">{texts.noNumber}</AppText> : null}
      {mayEdit ? null : <AppText variant="note">{texts.onlyLook}</AppText>}
    </Card>
  );
}
