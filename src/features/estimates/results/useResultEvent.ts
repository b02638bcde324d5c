import { Platform } from 'react-native';
import { useEstimateEvent } from '@/care/estimate/useEstimateEvent';
import { useLanguage } from '@/member/useLanguage';
import { isPellar } from '@/themes/brand';

const SPELLING = {
  link_type: 'click_button',
  medc_platform: `${isPellar ? 'Pellar' : 'CalveraVaska'}_${Platform.OS}`,
};

/** Logs presses on the pages with an estimate's prices, whose events use other words. */
export function useResultEvent(page: string) {
  const tell = useEstimateEvent(page, { ...SPELLING, page_language: useLanguage() });
  return (name: string, text: string) => tell(name, undefined, text);
}
