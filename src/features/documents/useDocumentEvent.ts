import { useDispatch } from 'react-redux';
import { settings } from '@/session/settings';

/** "VIEW MORE" as the back end counts it: VIEW_MORE. */
const nameOf = (label: string) =>
  label
    .replace(/[^a-zA-Z0-9 -]/g, '')
    .toUpperCase()
    .trim()
    .replace(/[ -]+/g, '_');

/** Tells the back end what a member does with their documents. */
export function useDocumentEvent(page = 'DOCUMENTS_AND_FORMS') {
  const dispatch = useDispatch();
  return (label: string) => {
    const subSubCapability = nameOf(label);
    if (subSubCapability)
      dispatch(
        settings.actions.logEventRequest({ capability: 'MY_ACCOUNT', subCapability: page, subSubCapability }),
      );
  };
}
