/*
 * Gathers the background of a report from the store, the window and the device. Both forms spread
 * the result into the details of their request, and `providerReport` also reads `segment` from it.
 */
import { Platform, useWindowDimensions } from 'react-native';
import { useSelector } from 'react-redux';
import { getCurrentSelectedContract, getOrvStatus } from '@/member/plan/contracts';
import { useLanguage } from '@/member/useLanguage';
import { modelName } from '@/native/device/model';
import { isPellar } from '@/themes/brand';

/** Details that help to handle a report: the plan, device and language. Nothing about the member's health. */
export function useSituation() {
  const contract = useSelector(getCurrentSelectedContract);
  const isMedicare = useSelector(getOrvStatus);
  const { width, height } = useWindowDimensions();
  // The brand is tested before Medicare, so `segment` is 'Pellar' even if `isMedicare` is true. An
  // unknown plan or model becomes an empty string.
  return {
    hccid: contract?.hccId ?? '',
    planid: contract?.planName ?? '',
    fullStorySessionID: '',
    memberFlow: 'mobile',
    segment: isPellar ? 'Pellar' : isMedicare ? 'ORV' : 'CV Commercial',
    locale: useLanguage(),
    device: modelName ?? '',
    browser: 'Not Applicable',
    operatingSystem: Platform.OS,
    screenResolution: `${width}/${height}`,
    flashVersion: 'Not Installed',
  };
}
