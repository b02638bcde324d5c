import { useDispatch } from 'react-redux';
import { useLanguage } from '@/member/useLanguage';
import { sendEvent } from '@/services/analytics';
import { settings } from '@/session/settings';
import { useDocumentEvent } from '../useDocumentEvent';

const DIRECTORY = /Care Partners Directory|Directorio de los socios de atención/;

/** Counts which documents members open. The directory of doctors counts among what they want to know of their plan. */
export function useTellOpened() {
  const dispatch = useDispatch();
  const language = `${useLanguage()}-us`;
  const tell = useDocumentEvent();
  return (title: string) => {
    if (!DIRECTORY.test(title)) return tell(title);
    const [capability, subCapability, subSubCapability] = [
      'PLAN_INFORMATION',
      'PLAN_DOCUMENTS_FORMS',
      'CARE PARTNER DIRECTORY',
    ];
    dispatch(settings.actions.logEventRequest({ capability, subCapability, subSubCapability }));
    sendEvent('medc_event', {
      event: 'link_click',
      link_text: title,
      link_type: 'medc button',
      medc_platform: 'medicare',
      medc_feature: capability,
      medc_page: subCapability,
      medc_name: subSubCapability,
      language,
      page_language: language,
    });
  };
}
