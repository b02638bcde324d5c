import FileText from 'lucide-react-native/icons/file-text';
import { ActionCard } from '@/components/ActionCard';
import { useTexts } from '@/session/texts';
import { useGoToPage } from '../callToAction/useGoToPage';

export function TaxStatement() {
  const texts = useTexts('dashboard');
  const goToPage = useGoToPage();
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
