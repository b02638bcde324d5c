import FileDown from 'lucide-react-native/icons/file-down';
import { LinkRow } from '@/components/buttons/LinkRow';
import { RowCard } from '@/components/cards/Card';
import { openWebPage } from '@/components/outside/openWebPage';
import { useTrackPress } from '@/member/useTrackPress';
import { sendEvent } from '@/services/analytics';
import { useProgramTexts } from './useProgramTexts';

/** The plan's pages and documents about its nurses. */
export function Resources() {
  const { say, form } = useProgramTexts();
  const trackPress = useTrackPress();
  const resources = [
    { label: say('resourceLabel1'), link: say('resourceLink1') },
    { label: say('resourceLabel2'), link: say('resourceLink2') },
    { label: say('resourceLabel3'), link: say('resourceLink3'), event: 'DOWNLOAD_FLYER' },
    { ...form, event: 'PHI_FORM' },
  ].filter(({ link }) => link);
  const open = ({ label, link, event }: (typeof resources)[number]) => {
    if (event)
      trackPress(
        { capability: 'GET_CARE', subCapability: 'CARE_MANAGEMENT', subSubCapability: event },
        label,
        { link_type: 'medc button' },
      );
    else sendEvent('CareManagement', 'Opening Resource link', link);
    openWebPage(link);
  };
  return (
    <RowCard>
      {resources.map(resource => (
        <LinkRow key={resource.link} icon={FileDown} title={resource.label} onPress={() => open(resource)} />
      ))}
    </RowCard>
  );
}
