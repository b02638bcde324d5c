import { useTexts } from '@/member/texts';
import { AppText, type AppTextProps } from '../text/AppText';
import { unbroken } from '../text/unbroken';
import { useCall } from './useCall';

interface PhoneTextProps extends Omit<AppTextProps, 'children' | 'onPress'> {
  children: string;
}

/** Also the short ones for emergencies, a crisis, and people who don't hear. */
const PHONE = /((?:\(\d{3}\) ?)?\+?\d[\d-]{5,}|\b(?:911|988|711)\b)/;

/** A text whose phone numbers can be pressed. */
export function PhoneText({ children, ...text }: PhoneTextProps) {
  const { ok } = useTexts('general');
  const call = useCall(ok);
  // Every second piece is a number.
  const pieces = children.split(PHONE);
  return (
    <AppText {...text}>
      {pieces.map((piece, place) =>
        place % 2 ? (
          // biome-ignore lint/suspicious/noArrayIndexKey: the text doesn't change its order
          <AppText key={place} variant={text.variant} onPress={() => call(piece)} style={unbroken}>
            {piece}
          </AppText>
        ) : (
          piece
        ),
      )}
    </AppText>
  );
}
