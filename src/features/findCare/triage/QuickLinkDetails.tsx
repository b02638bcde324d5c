import { useSelector } from 'react-redux';
import { TileList } from '@/care/kinds/TileList';
import { useKindName } from '@/care/kinds/useKindName';
import { EmergencyCard } from '@/components/outside/EmergencyCard';
import { AppHeader } from '@/components/page/AppHeader';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { getMemberContractPlanName } from '@/member/plan/memberFlags';
import type { CareScreens } from '@/navigation/screenTables';
import { useModule } from '@/navigation/useModule';
import { sendEvent } from '@/services/analytics';
import type { TriageCategory } from '@/services/member/findCareChoices';
import CareTypes from './CareTypes';
import { useTriageEvent } from './useTriageEvent';

/** Labs, imaging and urgent care, which open their results directly. */
const SEARCHED_AT_ONCE = ['04', '05', '11'];
/** The kinds of facilities that these Medicare supplement plans pay for. */
const OF_SUPPLEMENT = ['03', 'MHF', 'ATF'];

interface QuickLinkDetailsProps {
  /** The back end's name for the kind of care. */
  title?: string;
  categories?: readonly TriageCategory[];
  /** The code of a kind of care that has types of provider, but no categories. */
  parentCode?: string;
  /** Only providers who also see patients by video. */
  isVCO?: boolean;
}

/** The choices within a kind of care. */
export default function QuickLinkDetails({
  title = '',
  categories = [],
  parentCode,
  isVCO,
}: QuickLinkDetailsProps) {
  const { navigate } = useModule<CareScreens>();
  const report = useTriageEvent();
  const nameOf = useKindName();
  const { isMedSupp, isMedSuppAdvBD } = useSelector(getMemberContractPlanName);
  const heading = nameOf({ triageCategoryType: title, label: title });
  if (!categories.length)
    return <CareTypes kind={title} title={heading} categoryCode={parentCode} isVCO={isVCO} />;

  const isLimited = title === 'facilities' && isMedSupp && isMedSuppAdvBD;
  const open = (tile: TriageCategory) => {
    const { categoryName = '', categoryCode = '' } = tile;
    report(categoryName);
    sendEvent('link_click', { link_type: 'triage level 2', link_text: categoryName });
    const label = nameOf(tile);
    if (SEARCHED_AT_ONCE.includes(categoryCode))
      navigate('providerSearch', { wanted: { title: label, categoryCode } });
    else
      navigate('careTypes', {
        kind: categoryName,
        title: label,
        categoryCode,
        isAmongFacilities: title === 'facilities',
        isVCO,
      });
  };
  return (
    <>
      <AppHeader title="findCare" />
      <Screen>
        {title === 'behavioralHealth' ? <EmergencyCard /> : null}
        <AppText variant="title">{heading}</AppText>
        <TileList
          listData={categories.filter(
            ({ categoryCode = '' }) => !isLimited || OF_SUPPLEMENT.includes(categoryCode),
          )}
          handleLink={open}
        />
      </Screen>
    </>
  );
}
