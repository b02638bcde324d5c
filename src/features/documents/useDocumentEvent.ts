import { useTrackPress } from '@/member/useTrackPress';

/** "VIEW MORE" as the back end counts it: VIEW_MORE. Of several hyphens the first counts as a blank. */
const nameOf = (label: string) =>
  label
    .replace(/[^a-zA-Z0-9 -]/g, '')
    .toUpperCase()
    .replace(/ {2,}/g, ' ')
    .replace('-', ' ')
    .replaceAll(' ', '_');

/** Tells the back end what a member does with their documents. */
export function useDocumentEvent(subCapability = 'DOCUMENTS_AND_FORMS', capability = 'MY_ACCOUNT') {
  const trackPress = useTrackPress();
  return (label: string) => {
    const subSubCapability = nameOf(label);
    if (subSubCapability) trackPress({ capability, subCapability, subSubCapability });
  };
}
