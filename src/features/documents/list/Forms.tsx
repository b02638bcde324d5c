/*
 * Shows the forms that suit the member's plan as rows that open a web page. Members with only a
 * dental plan get a single claim form. Others get a panel with two forms and, unless they may only
 * look, a way to order documents by mail.
 */
import FilePen from 'lucide-react-native/icons/file-pen';
import Mail from 'lucide-react-native/icons/mail';
import { useSelector } from 'react-redux';
import { LinkRow } from '@/components/buttons/LinkRow';
import { RowCard } from '@/components/cards/Card';
import { CollapsiblePanel } from '@/components/cards/CollapsiblePanel';
import { AppText } from '@/components/text/AppText';
import { getMemberContractPlanName } from '@/member/plan/memberFlags';
import { mayOnlyLook } from '@/member/plan/memberInfo';
import { useTexts } from '@/member/texts';
import { NavigationService } from '@/navigation/NavigationService';

/**
 * The address comes from the texts, just like the title, so a change to the texts can change which
 * page opens.
 */
const open = (title: string, responseURL: string) =>
  NavigationService.navigate('WebViewPage', { title, responseURL });

/** Forms for members to fill in. */
export function Forms() {
  const texts = useTexts('documentAndForms');
  const { isDentalOnly } = useSelector(getMemberContractPlanName);
  // Hides only the row for orders by mail, as the forms can still be opened. OrderByMail checks
  // the same flag again before it offers its button.
  const isLooking = useSelector(mayOnlyLook);
  // This return has to stay below the hooks, because React needs the same hooks in the same order
  // at each render.
  if (isDentalOnly)
    return (
      <>
        <AppText>{texts.dentalFormsText}</AppText>
        <RowCard>
          <LinkRow
            icon={FilePen}
            title={texts.dentalClaimForm}
            onPress={() => open(texts.dentalClaimForm, texts.dentalClaimFormLink)}
          />
        </RowCard>
      </>
    );
  return (
    <>
      <RowCard>
        <CollapsiblePanel title={texts.personalInfo} startsOpen>
          <LinkRow
            icon={FilePen}
            title={texts.lifePlanning}
            onPress={() => open(texts.lifePlanning, texts.lifePlanningLink)}
          />
          <LinkRow
            icon={FilePen}
            title={texts.hippaForm}
            onPress={() => open(texts.hippaForm, texts.hippaFormLink)}
          />
        </CollapsiblePanel>
      </RowCard>
      {isLooking ? null : (
        <RowCard>
          <LinkRow
            icon={Mail}
            title={texts.byMail}
            onPress={() => NavigationService.navigate('evidenceOfCoverage')}
          />
        </RowCard>
      )}
    </>
  );
}
