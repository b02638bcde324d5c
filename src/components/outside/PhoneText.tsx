import { useTexts } from '@/member/texts';
import { AppText, type AppTextProps } from '../text/AppText';
import { unbroken } from '../text/unbroken';
import { useCall } from './useCall';

interface PhoneTextProps extends Omit<AppTextProps, 'children' | 'onPress'> {
  children: string;
}

/** Also the short ones for emergencies, a crisis, and people who don't hear. */
const PHONE = /(\(\d{3}\) ?)?\+?\d[\d-]{5,}|\b(911|988|711)\b/;

/** A text whose phone number can be pressed. */
export function PhoneText({ children, ...text }: PhoneTextProps) {
  const { ok } = useTexts('general');
  const call = useCall(ok);
  const [number] = PHONE.exec(children) ?? [];
  if (!number) return <AppText {...text}>{children}</AppText>;
  const [before, after] = children.split(number);
  return (
    <AppText {...text}>
      {before}
      <AppText variant={text.variant} onPress={() => call(number)} style={unbroken}>
        {number}
      </AppText>
      {after}
    </AppText>
  );
}
