/*
 * Gives its callers a function that reports the title of an opened document. Most titles are
 * passed on as they are, but the directory gets a fixed name and a second event that carries its
 * real title.
 */
import { useLanguage } from '@/member/useLanguage';
import { sendEvent } from '@/services/analytics';
import { useDocumentEvent } from '../useDocumentEvent';

/**
 * Matches the English or Spanish name anywhere in a title, with exact capitals.
 */
const DIRECTORY = /Care Partners Directory|Directorio de los socios de atención/;
const PLAN = 'PLAN_INFORMATION';
const PAPERS = 'PLAN_DOCUMENTS_FORMS';
const OPENED = 'CARE PARTNER DIRECTORY';

/** Counts the documents that members open. The directory of doctors counts as a document about the plan. */
export function useTellOpened() {
  const language = `${useLanguage()}-us`;
  const tell = useDocumentEvent();
  const tellOfPlan = useDocumentEvent(PAPERS, PLAN);
  return (title: string | null | undefined) => {
    // Without a title, nothing is counted.
    if (!title) return;
    if (!DIRECTORY.test(title)) return tell(title);
    tellOfPlan(OPENED);
    sendEvent('medc_event', {
      event: 'link_click',
      link_text: title,
      link_type: 'medc button',
      medc_platform: 'medicare',
      medc_feature: PLAN,
      medc_page: PAPERS,
      medc_name: OPENED,
      language,
      page_language: language,
    });
  };
}
