import Download from 'lucide-react-native/icons/download';
import FileText from 'lucide-react-native/icons/file-text';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { LinkRow } from '@/components/buttons/LinkRow';
import { RowCard } from '@/components/cards/Card';
import { SectionHeading } from '@/components/cards/SectionHeading';
import { useDownload } from '@/components/files/useDownload';
import { useGoToPage } from '@/links/useGoToPage';
import { getMemberContractPlanName } from '@/member/plan/memberFlags';
import { useTexts } from '@/member/texts';
import { useTrackPress } from '@/member/useTrackPress';
import type { PopularLink } from '@/services/member/benefits';
import { openPage } from '../../openPage';
import type { Benefit } from '../../records';
import { benefits } from '../../state';
import { CancelPlan } from './CancelPlan';

const SUPPLEMENT_PRESS = {
  capability: 'Coverage',
  subCapability: 'Coverage_Breakdown',
  subSubCapability: 'Download_Benefits_Plan',
};

/** Links to related pages, and to documents about the benefits. */
export function PlanLinks({ category }: { category: Benefit }) {
  const texts = useTexts('benefits');
  const goToPage = useGoToPage();
  const trackPress = useTrackPress();
  const popular = useSelector((root: object) => benefits.read(root).initSuccess?.popularSection);
  const { isMedSupp } = useSelector(getMemberContractPlanName);
  const download = useDownload();

  const wordsFor = ({ key }: PopularLink) =>
    key === 'careProgram'
      ? { title: texts.careProgramTitle, note: texts.careProgramDescription }
      : { title: texts.popularSectionDocumentAndFormsTitle, note: texts.documentAndFormsDescription };
  const follow = ({ key, link = '', type }: PopularLink) =>
    type === 'externalLink' ? openPage(link) : goToPage({ on: 'menu', key });
  const openSupplementPlan = () => {
    trackPress(SUPPLEMENT_PRESS);
    openPage(texts.medSuppBenefitsPlanLink);
  };
  const saveOverview = () =>
    download({ address: texts.downloadOverviewPrintLink, title: category.label, extension: 'pdf' });
  return (
    <View style={styles.links}>
      <SectionHeading title={texts.popularSectionTitle} />
      <RowCard>
        {popular?.map(entry =>
          entry.key ? <LinkRow key={entry.key} {...wordsFor(entry)} onPress={() => follow(entry)} /> : null,
        )}
        {texts.downloadOverviewPrintLink ? (
          <LinkRow icon={Download} title={texts.downloadOverview} onPress={saveOverview} />
        ) : null}
        {isMedSupp ? (
          <LinkRow icon={FileText} title={texts.medSuppBenefitsPlan} onPress={openSupplementPlan} />
        ) : null}
      </RowCard>
      <CancelPlan />
    </View>
  );
}

const styles = StyleSheet.create({ links: { gap: 15, paddingVertical: 20 } });
