/*
 * Shows a card whose one link opens the page of type 'tax'.
 */
import FileText from 'lucide-react-native/icons/file-text';
import { ActionCard } from '@/components/cards/ActionCard';
import { useGoToPage } from '@/links/useGoToPage';
import { useTexts } from '@/member/texts';

export function TaxStatement() {
  const texts = useTexts('dashboard');
  const goToPage = useGoToPage();
  // Used both as the link's title and in its event, so what is recorded matches what was pressed.
  const label = texts.taxStatementsLink;
  const open = () => goToPage({ on: 'link', type: 'tax', event: { label, prefix: 'GO_GREEN' } });
  return (
    <ActionCard
      fillsRow
      icon={FileText}
      title={texts.taxStatements}
      text={texts.taxStatementsDesc}
      links={[{ title: label, onPress: open }]}
    />
  );
}
