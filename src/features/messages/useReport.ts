import { useSelector } from 'react-redux';
import { getCurrentSelectedContract } from '@/member/plan/contracts';
import { getDashboardConfig } from '@/member/plan/memberInfo';
import { useTrackPress } from '@/member/useTrackPress';
import { FOLDER_NAMES } from './conversations';
import { messages } from './state';

/**
 * Logs what the member pressed, for example `report('REPLY')`. The event names the open folder, unless the page has a
 * name of its own.
 */
export function useReport() {
  const trackPress = useTrackPress();
  const platform = useSelector((root: object) => {
    const { tenantId, flags } = getDashboardConfig(root) ?? {};
    if (tenantId === 'pellar') return tenantId;
    return flags?.medicare ? 'medicare' : (getCurrentSelectedContract(root)?.app ?? '');
  });
  const folder = useSelector((root: object) => messages.read(root).selectedIndexProp);
  return (subSubCapability: string, subCapability = FOLDER_NAMES[folder]?.toUpperCase() ?? '') =>
    trackPress({ capability: 'MESSAGE_CENTER', subCapability, subSubCapability }, 'Button Label', {
      link_type: 'medc button',
      medc_platform: platform,
    });
}
