import type { Wanted } from '@/care/search/wanted';
import { choiceCalls } from '@/care/slice/choiceCalls';
import { myCareTeam } from '@/care/state';
import { LinkRow } from '@/components/buttons/LinkRow';
import { RowCard } from '@/components/cards/Card';
import { AppHeader } from '@/components/page/AppHeader';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { useAnswer } from '@/module/useAnswer';
import type { CareScreens } from '@/navigation/screenTables';
import { useModule } from '@/navigation/useModule';
import { useTriageEvent } from './useTriageEvent';

/** The types of provider within a kind of care. Who doesn't know which, or can't be told, sees them all. */
export default function CareTypes({ title = '', categoryCode = '' }: Partial<Wanted>) {
  const texts = useTexts('providerSearch');
  const language = useLanguage().toUpperCase();
  const { navigate } = useModule<CareScreens>();
  const report = useTriageEvent();
  const { state, answer, retry } = useAnswer(myCareTeam, choiceCalls.getSubCategoryCode, {
    categoryCode,
    language,
  });
  const types = answer?.data ?? [];

  const search = (wanted: Wanted) => {
    report('Continue');
    navigate('providerSearch', { wanted });
  };
  return (
    <>
      <AppHeader title="findCare" />
      <Screen>
        <AppText variant="title">{title}</AppText>
        <RowCard>
          <LinkRow bold title={texts.allTypes} onPress={() => search({ title, categoryCode })} />
        </RowCard>
        <PageState state={state} onRetry={retry}>
          {types.length ? (
            <RowCard>
              {types.map(type => (
                <LinkRow
                  key={type.subCategoryCode}
                  title={type.label}
                  onPress={() =>
                    search({
                      title: type.label,
                      categoryCode: type.categoryCode,
                      subCategoryCode: type.subCategoryCode,
                    })
                  }
                />
              ))}
            </RowCard>
          ) : null}
        </PageState>
      </Screen>
    </>
  );
}
