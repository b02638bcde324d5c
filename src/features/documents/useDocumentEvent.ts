import { useTrackPress } from '@/member/useTrackPress';

/**
 * Formats a label such as "VIEW MORE" as the back end logs it: VIEW_MORE. The first of several hyphens counts as a
 * space.
 */
const nameOf = (label: string) =>
  label
    .replace(/[^a-zA-Z0-9 -]/g, '')
    .toUpperCase()
    .replace(/ {2,}/g, ' ')
    .replace('-', ' ')
    .replaceAll(' ', '_');

/** Logs what a member does with their documents. */
export function useDocumentEvent(subCapability = 'DOCUMENTS_AND_FORMS', capability = 'MY_ACCOUNT') {
  const trackPress = useTrackPress();
  return (label: string) => {
    const subSubCapability = nameOf(label);
    if (subSubCapability) trackPress({ capability, subCapability, subSubCapability });
  };
}
