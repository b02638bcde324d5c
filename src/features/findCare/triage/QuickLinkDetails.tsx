import Search from 'lucide-react-native/icons/search';
import { LinkRow } from '@/components/buttons/LinkRow';
import { RowCard } from '@/components/cards/Card';
import { AppHeader } from '@/components/page/AppHeader';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import type { CareScreens } from '@/navigation/screenTables';
import { useModule } from '@/navigation/useModule';
import type { TriageCategory } from '@/services/member/findCareChoices';
import { KIND_ICONS } from '../start/kindIcons';
import { useTriageEvent } from './useTriageEvent';

/** Labs, imaging and urgent care: nothing to narrow. */
const SEARCHED_AT_ONCE = ['04', '05', '11'];

interface QuickLinkDetailsProps {
  title?: string;
  categories?: readonly TriageCategory[];
}

/** What a kind of care narrows to. */
export default function QuickLinkDetails({ title = '', categories = [] }: QuickLinkDetailsProps) {
  const texts = useTexts('providerSearch');
  const { navigate } = useModule<CareScreens>();
  const report = useTriageEvent();

  const open = (name: string, categoryCode: string, label: string) => {
    report(name);
    if (SEARCHED_AT_ONCE.includes(categoryCode))
      navigate('providerSearch', { wanted: { title: label, categoryCode } });
    else navigate('careTypes', { title: label, categoryCode });
  };
  return (
    <>
      <AppHeader title="findCare" />
      <Screen>
        <AppText variant="title">{title}</AppText>
        <RowCard>
          {categories.map(({ categoryName, categoryCode }) => {
            const label = categoryName && (Reflect.get(texts, categoryName) as string | undefined);
            return label && categoryCode ? (
              <LinkRow
                key={categoryName}
                icon={KIND_ICONS[categoryName] ?? Search}
                title={label}
                onPress={() => open(categoryName, categoryCode, label)}
              />
            ) : null;
          })}
        </RowCard>
      </Screen>
    </>
  );
}
