/*
 * Shows the given status in bold, in the color patientStatusColors picks for it, and nothing if it
 * is null, undefined or empty.
 */
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { patientStatusColors } from '../selectors';

/** Whether the provider accepts new patients. */
export function PatientStatus({ status }: { status: string | null | undefined }) {
  const texts = useTexts('providerSearch');
  return status ? (
    <AppText variant="smallBold" color={patientStatusColors(status, texts).text}>
      {status}
    </AppText>
  ) : null;
}
