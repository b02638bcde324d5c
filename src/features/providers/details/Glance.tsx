import { Card } from '@/components/cards/Card';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import type { ProviderDetailsRecord } from '@/services/member/providerRecords';

interface GlanceProps {
  provider: ProviderDetailsRecord;
  /** The member's networks, separated by commas. */
  networkList?: string;
  cost?: string;
}

/** What decides first: whether the plan pays here, what it costs, and whether there is room for a new patient. */
export function Glance({ provider, networkList = '', cost }: GlanceProps) {
  const texts = useTexts('providerSearch');
  const networks = networkList.split(',');
  const isCovered = provider.networkList?.some(({ networkCode = '' }) => networks.includes(networkCode));
  const lines = [
    provider.isPpnProvider ? texts.preferred : isCovered ? texts.inNetwork : texts.askNetwork,
    cost,
    provider.acceptingNewPatients,
    provider.isCurrentPCP ? texts.pCareDoctor : undefined,
  ].filter(Boolean);
  return (
    <Card>
      {lines.map((line, place) => (
        <AppText key={line} variant={place === 0 ? 'bodyBold' : 'body'}>
          {line}
        </AppText>
      ))}
    </Card>
  );
}
