import { AppText, type AppTextProps } from '../text/AppText';
import { unbroken } from '../text/unbroken';

interface PhoneInTextProps extends AppTextProps {
  /** Punctuation that follows, which must not start a new line. */
  closing?: string;
}

/** A phone number within a sentence, which isn't broken across lines. */
export function PhoneInText({ closing, color, style, ...number }: PhoneInTextProps) {
  const link = <AppText {...number} style={[style, unbroken]} />;
  return closing ? (
    <AppText variant={number.variant} color={color} style={unbroken}>
      {link}
      {closing}
    </AppText>
  ) : (
    link
  );
}
