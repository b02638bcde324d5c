import { useSelector } from 'react-redux';
import { Card } from '@/components/cards/Card';
import { SwitchRow } from '@/components/form/SwitchRow';
import { PhoneText } from '@/components/outside/PhoneText';
import { AppText } from '@/components/text/AppText';
import { isSameNumber } from '@/member/account/contacts';
import { getPermissions } from '@/member/account/permissions';
import { useTexts } from '@/member/texts';
import { announce } from '@/native/speech/announce';
import { fill } from '@/texts/fill';
import type { ConsentCardProps } from './cardProps';
import { calledIn, changedIn, choicesIn, itemOf } from './choices';
import { PhoneChoice } from './PhoneChoice';
import { writeNumbers } from './updates';

/** Consent to sales calls, which are clearly called advertising. */
export function CallsCard({ items, consents, tell }: ConsentCardProps) {
  const texts = useTexts('myAccount');
  const right = useSelector(getPermissions)?.communicationPreferences?.TCPA;
  const mayEdit = right === 'edit';
  const { choices, choose, phones } = consents;
  if (right === '' || !['HOME', 'MOBILE', 'TCPA'].some(type => itemOf(items, type))) return null;
  /** Other numbers that the plan may call, so that a call there is no surprise. */
  const alsoCalled = changedIn(choicesIn(items), choices).calls
    ? []
    : calledIn(items).flatMap(({ value }) => (isSameNumber(value, choices.callNumber) ? [] : value));
  const change = (calls: boolean) => {
    tell('calls', calls);
    if (mayEdit && (!calls || phones.length || choicesIn(items).calls)) choose({ calls });
    else announce(mayEdit ? texts.noNumber : texts.onlyLook);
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
      {alsoCalled.length ? (
        <AppText variant="note">{fill(texts.alsoCalled, { number: writeNumbers(alsoCalled) })}</AppText>
      ) : null}
      {mayEdit && !phones.length ? <AppText variant="note">{texts.noNumber}</AppText> : null}
      {mayEdit ? null : <PhoneText variant="note">{texts.onlyLook}</PhoneText>}
    </Card>
  );
}
