import { useTrackPress } from '@/member/useTrackPress';
import { sendEvent } from '@/services/analytics';
import { useDocumentEvent } from '../useDocumentEvent';

/** Logs what members do with their tax forms. */
export function useTaxEvents() {
  const trackPress = useTrackPress();
  return {
    tell: useDocumentEvent('TAX_DOCUMENTS'),
    /** Logs the control by its section and name, and sends an event with its text. */
    count(subCapability: string, subSubCapability: string, text?: string, kind = 'button') {
      trackPress({ capability: '1095B', subCapability, subSubCapability });
      if (text) sendEvent('link_click', { link_type: kind, link_text: text });
    },
  };
}
