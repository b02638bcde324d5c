/*
 * Draws a sentence ending in a pressable text that leads to an outside page. It appears for
 * facilities only, and not for members whose flags set `isTorvaGroup`. A press goes through
 * `leave`, which was given `openWebPage` as the way to open the link.
 */
import { useWindowDimensions } from 'react-native';
import { useSelector } from 'react-redux';
import { FACILITIES } from '@/care/kinds/codes';
import { getFindCareFlags } from '@/care/selectors';
import { openWebPage } from '@/components/outside/openWebPage';
import { useLeaveApp } from '@/components/outside/useLeaveApp';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import type { ProviderDetailsRecord } from '@/services/member/providerRecords';
import { isTablet } from '@/themes/metrics';

/** Opens an external page that compares hospitals, after a notice that the link leaves the app. */
export function HospitalQuality({ provider }: { provider: ProviderDetailsRecord }) {
  const texts = useTexts('providerSearch');
  const flags = useSelector(getFindCareFlags);
  // Read through the hook so that turning the device draws the link again: a tablet at 1024 by 768
  // gets the small text, at 768 by 1024 the body text.
  const { width, height } = useWindowDimensions();
  const { leave, terms } = useLeaveApp(openWebPage);
  // Stays below the hooks, which React needs to run in the same order on each render.
  if (provider.providerTypeCategoryCode !== FACILITIES || flags?.isTorvaGroup) return null;
  return (
    <>
      <AppText>
        {`${texts.hospitalQualityDesc} `}
        <AppText
          variant={isTablet && width > height ? 'small' : 'body'}
          onPress={() => leave(texts.qualityCareLink)}
        >
          {texts.qualityCareButton}
        </AppText>
      </AppText>
      {terms}
    </>
  );
}
