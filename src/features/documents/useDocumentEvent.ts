import { useDispatch } from 'react-redux';
import { settings } from '@/session/settings';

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
  const dispatch = useDispatch();
  return (label: string) => {
    const subSubCapability = nameOf(label);
    if (subSubCapability)
      dispatch(settings.actions.logEventRequest({ capability, subCapability, subSubCapability }));
  };
}
