import { useTexts } from '@/member/texts';
import { AppText, type AppTextProps } from '../text/AppText';
import { PhoneInText } from './PhoneInText';
import { useCall } from './useCall';

interface PhoneTextProps extends Omit<AppTextProps, 'children' | 'onPress'> {
  children: string;
}

/** Includes the short numbers for emergencies, crises and deaf people, and the punctuation that follows. */
const PHONE = /((?:\(\d{3}\) ?)?\+?\d[\d-]{5,}|\b(?:911|988|711)\b)([.,;:!?)]*)/;

/** A text in which phone numbers can be pressed. */
export function PhoneText({ children, ...text }: PhoneTextProps) {
  const { ok } = useTexts('general');
  const call = useCall(ok);
  // Alternates between text, number and punctuation.
  const pieces = children.split(PHONE);
  return (
    <AppText {...text}>
      {pieces.map((piece, place) => {
        if (place % 3 === 0) return piece;
        if (place % 3 === 2) return null;
        return (
          <PhoneInText
            // biome-ignore lint/suspicious/noArrayIndexKey: the text doesn't change its order
            key={place}
            variant={text.variant}
            color={text.color}
            closing={pieces[place + 1]}
            onPress={() => call(piece)}
          >
            {piece}
          </PhoneInText>
        );
      })}
    </AppText>
  );
}
