/*
 * Leads a member through the review of a provider, page by page. useRating holds the answers, the
 * current page and the progress of sending, and this component chooses what to draw from them. A
 * sent review and a missing provider each replace the form with a plain page. Otherwise the button
 * below checks and continues, a dialog asks before submitting, and an unknown outcome turns the
 * button into one that finds out.
 */
import type { PropsWithChildren } from 'react';
import type { ProviderFacts } from '@/care/selectors';
import { AppButton } from '@/components/buttons/AppButton';
import { Tabs } from '@/components/cards/Tabs';
import { Dialog } from '@/components/feedback/Dialog';
import { SendingNotice } from '@/components/form/SendingBar';
import { AppHeader } from '@/components/page/AppHeader';
import { Inert } from '@/components/page/Inert';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { inStartCase } from '@/format/inStartCase';
import { useTexts } from '@/member/texts';
import { useModule } from '@/navigation/useModule';
import type { ReviewedProvider } from '@/services/member/reviews';
import { CommonQuestions } from './CommonQuestions';
import { OwnWords } from './OwnWords';
import { SectionQuestions } from './SectionQuestions';
import { useRating } from './useRating';

interface ProviderRatingProps extends PropsWithChildren<ReviewedProvider> {
  /**
   * Used for the name above the form and passed to useRating. Without it the title is empty, but
   * the form still works.
   */
  providerDetailData?: ProviderFacts;
}

/** The form for rating a provider: five required questions, some optional ones, and a text. */
export default function ProviderRating(props: ProviderRatingProps) {
  // Whatever remains in keys identifies the provider for useRating, so a new prop that isn't an id
  // has to be taken out here.
  const { providerDetailData: provider = {}, children, ...keys } = props;
  const texts = useTexts('providerRatingAndReviews');
  const { pop } = useModule();
  const rating = useRating(keys, provider);
  const { page, setPage, sections, isWriting, form, sending, next } = rating;
  // Undefined on a page after the last section. With three sections, pages 0 to 2 have one, and
  // page 3 is the tab for the text.
  const section = sections[page];

  // Checked first, so that the form is gone once the review has been sent and can't be submitted
  // again.
  if (sending.state === 'sent')
    return (
      <>
        <AppHeader text={texts.ratingTitle} />
        <Screen bottom={<AppButton title={texts.back} onPress={() => pop()} />}>
          <PageState state="empty" title={texts.sent} message={texts.thanks} />
        </Screen>
      </>
    );
  // Either id is enough to rate a provider. An empty one counts as missing.
  if (!keys.providerNumber && !keys.ostrelaProviderMasterIdentifier)
    return (
      <>
        <AppHeader text={texts.ratingTitle} />
        <Screen>
          <PageState state="empty" title={texts.rateProvider} message={texts.noProvider} />
        </Screen>
      </>
    );
  // Back goes one page down, from 2 to 1 for example, and leaves the form on page 0. While sending
  // is resting, it leaves from any page, because the answers are inert then.
  return (
    <>
      <AppHeader
        text={texts.ratingTitle}
        onBack={() => (page > 0 && !sending.isResting ? setPage(page - 1) : pop())}
      />
      <Screen
        bottom={
          <>
            <SendingNotice state={rating.state} words={texts} />
            {sending.state === 'unknown' ? (
              <AppButton title={texts.findOut} onPress={sending.findOut} />
            ) : (
              <AppButton title={texts.next} busy={sending.state === 'sending'} onPress={next} />
            )}
          </>
        }
      >
        <AppText variant="title">{provider.displayName ?? ''}</AppText>
        {sections.length > 1 ? (
          <Tabs
            items={[
              ...sections.map(({ id }, place) => ({ key: String(place), title: inStartCase(id) })),
              { key: String(sections.length), title: texts.writeReview },
            ]}
            selected={String(page)}
            // Members can only go back this way, because the button to continue checks the answers.
            onSelect={(_key, place) => place < page && setPage(place)}
          />
        ) : null}
        <Inert isInert={sending.isResting} style={{ gap: 20 }}>
          {page === 0 ? <CommonQuestions {...rating} /> : null}
          {isWriting ? <OwnWords form={form} /> : null}
          {section && !isWriting ? <SectionQuestions section={section} form={form} /> : null}
        </Inert>
        {children}
      </Screen>
      {rating.isConfirming ? (
        <Dialog
          title={texts.confirmTitle}
          message={texts.confirmText}
          onDismiss={rating.edit}
          buttons={[
            { title: texts.edit, kind: 'outlined', onPress: rating.edit },
            { title: texts.submit, onPress: rating.submit },
          ]}
        />
      ) : null}
    </>
  );
}
