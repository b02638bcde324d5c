import { AppText, type AppTextProps } from '../text/AppText';
import { unbroken } from '../text/unbroken';

interface PhoneInTextProps extends AppTextProps {
  /** The sign that follows, which must not begin a line. */
  closing?: string;
}

/** A number to call inside a sentence, whole in its line. */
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
