import { useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { useSelector } from 'react-redux';
import { getFindCareFlags } from '@/care/selectors';
import { LinkOutTerms } from '@/components/outside/LinkOutTerms';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { NavigationService } from '@/navigation/NavigationService';
import type { ProviderDetailsRecord } from '@/services/member/providerRecords';
import { isTablet } from '@/themes/metrics';

const HOSPITALS = '03';

/** Leads to where hospitals are compared, once the member has agreed to leave the app. */
export function HospitalQuality({ provider }: { provider: ProviderDetailsRecord }) {
  const texts = useTexts('providerSearch');
  const flags = useSelector(getFindCareFlags);
  const { width, height } = useWindowDimensions();
  const [isLeaving, setLeaving] = useState(false);
  if (provider.providerTypeCategoryCode !== HOSPITALS || flags?.isTorvaGroup) return null;
  return (
    <>
      <AppText>
        {`${texts.hospitalQualityDesc} `}
        <AppText variant={isTablet && width > height ? 'small' : 'body'} onPress={() => setLeaving(true)}>
          {texts.qualityCareButton}
        </AppText>
      </AppText>
      {isLeaving ? (
        <LinkOutTerms
          onAccept={() => NavigationService.navigate('webView', { responseURL: texts.qualityCareLink })}
          onClose={() => setLeaving(false)}
        />
      ) : null}
    </>
  );
}
