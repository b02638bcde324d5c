/*
 * Draws the last step before booking: one card with a section for each choice, and a button that
 * starts the booking. The choices come from the booking state, while the visit, the wish and the
 * progress of sending come in as props. Section draws a heading with an optional link, and the
 * link calls onChange with the step to return to. While a request is under way, those links and
 * the way back do nothing, so the choices on the page stay the ones being sent.
 */
import Pencil from 'lucide-react-native/icons/pencil';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { RowCard } from '@/components/cards/Card';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { AppText } from '@/components/text/AppText';
import { capital } from '@/format/capital';
import { formatDate } from '@/format/formatDate';
import { formatPhoneNumber } from '@/format/formatPhoneNumber';
import { formatTime } from '@/format/formatTime';
import { zonesIn } from '@/format/zones';
import { getCaregiverStatus } from '@/member/plan/contracts';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { useTimeThere } from '@/member/useTimeThere';
import { fill } from '@/texts/fill';
import { AnswerList } from '../questions/AnswerList';
import { booking } from '../state';
import { useUnpaid } from '../time/useUnpaid';
import { dayOfSlot, slotInWords } from '../time/words';
import { OfficeCall } from '../visit/OfficeCall';
import type { OpenVisit } from '../visit/useVisit';
import { VisitPage } from '../visit/VisitPage';
import type { Wish } from '../visit/Wish';
import type { BookingState } from './useBookVisit';
import { VisitPrice } from './VisitPrice';

interface ReviewStepProps {
  visit: OpenVisit;
  wish: Wish;
  /**
   * What useBookVisit returns. Its book is the button's action, and its state decides between the
   * busy button and the refusal.
   */
  sending: BookingState;
  /**
   * Gets the step that the member wants to correct. The provider has no such step, so that section
   * has no link.
   */
  onChange: (step: 'type' | 'questions' | 'time' | 'contact') => void;
  onBack: () => void;
}

/** Lists the member's choices with links to change them, and the button that books the visit. */
export function ReviewStep({ visit, wish, sending, onChange, onBack }: ReviewStepProps) {
  const language = useLanguage();
  const texts = useTexts('appointmentScheduling');
  const {
    appointmentSchedulingTime: choice,
    appointmentSchedulingType: type,
    appointmentSchedulingContact: reach,
    actualQuestionsArr: questions,
  } = useSelector(booking.read);
  // A caregiver sees the phone number and email address, but gets no link to change them.
  const isCaregiver = useSelector(getCaregiverStatus);
  // When isAskedFor is true, the times are only wishes: titles, note and button then speak of
  // sending wishes, and no single time is named on the button.
  const { provider, isAskedFor } = visit;
  const timeThere = useTimeThere(zonesIn(provider.providerState));
  // Without a choice the list is empty, so the section for the time stays blank instead of
  // failing.
  const times = choice?.timeList ?? [];
  // The button names the first chosen time. With none, day is undefined and both placeholders are
  // filled from empty strings.
  const [first] = times;
  const day = first && formatDate(dayOfSlot(first), 'dayOfYear', { language });
  // If there is a text here, it replaces the price. Otherwise VisitPrice gets the latest chosen
  // day: for wishes on 2031-03-11 and 2031-03-04, sorting puts 2031-03-11 last, and that day is
  // asked about.
  const unpaid = useUnpaid(provider, times);
  // Also true while useTakenTime checks the times after a refusal, because useBookVisit reports
  // that as sending too. The refusal and the office's number appear only afterwards.
  const isSending = sending.state === 'sending';
  return (
    <VisitPage
      visit={visit}
      name="review"
      title={isAskedFor ? texts.reviewWishes : texts.reviewTitle}
      note={isAskedFor ? texts.reviewWishesNote : texts.reviewNote}
      onBack={isSending ? () => {} : onBack}
      bottom={
        <>
          {sending.state === 'refused' ? (
            <>
              <MessageBanner level="error">{texts.notBooked}</MessageBanner>
              <OfficeCall visit={visit} />
            </>
          ) : null}
          <AppButton
            title={
              isAskedFor
                ? texts.sendWishes
                : fill(texts.bookTime, { day: day ?? '', time: formatTime(first?.time ?? '', language) })
            }
            busy={isSending}
            onPress={sending.book}
          />
        </>
      }
    >
      <RowCard>
        <Section title={texts.when} onChange={isSending ? undefined : () => onChange('time')}>
          {times.map(slot => (
            <AppText key={slot.ta} variant={isAskedFor ? 'bodyBold' : 'amount'}>
              {capital(slotInWords(slot, language, timeThere))}
            </AppText>
          ))}
        </Section>
        <Section title={texts.withWhom}>
          <AppText variant="bodyBold">{provider.providerDisplayName}</AppText>
          <AppText variant="note">
            {[provider.providerAddressLine1, provider.providerCity, provider.providerState]
              .filter(Boolean)
              .join(', ')}
          </AppText>
        </Section>
        <Section title={texts.appointmentType} onChange={isSending ? undefined : () => onChange('type')}>
          <AppText variant="bodyBold">
            {[type?.data.label, wish.more?.label].filter(Boolean).join(', ')}
          </AppText>
          {wish.reason ? <AppText>{wish.reason}</AppText> : null}
        </Section>
        {questions.length ? (
          <Section title={texts.yourAnswers} onChange={isSending ? undefined : () => onChange('questions')}>
            <AnswerList questions={questions} />
          </Section>
        ) : null}
        <Section title={texts.price}>
          {unpaid ? (
            <MessageBanner level="warning">{unpaid}</MessageBanner>
          ) : (
            <VisitPrice provider={provider} day={times.map(dayOfSlot).sort().at(-1) ?? ''} />
          )}
        </Section>
        <Section
          title={texts.howWeReachYou}
          onChange={isSending || isCaregiver ? undefined : () => onChange('contact')}
        >
          <AppText variant="bodyBold">{formatPhoneNumber(reach?.mobile) ?? reach?.mobile}</AppText>
          <AppText variant="bodyBold">{reach?.email}</AppText>
        </Section>
      </RowCard>
    </VisitPage>
  );
}

interface SectionProps extends PropsWithChildren {
  title: string;
  /**
   * Left out where nothing can be changed, or not now. The heading then stands without a link.
   */
  onChange?: () => void;
}

/**
 * Its children follow below the heading, whether or not there is a link.
 */
function Section({ title, onChange, children }: SectionProps) {
  // The link shows only this word, the same in all sections, so its label adds the section's title
  // to tell the links apart.
  const { change } = useTexts('appointmentScheduling');
  return (
    <View style={styles.section}>
      <View style={styles.head}>
        <AppText variant="note" style={styles.title}>
          {title}
        </AppText>
        {onChange ? (
          <AppButton
            kind="smallLink"
            icon={Pencil}
            title={change}
            label={`${change}: ${title}`}
            onPress={onChange}
          />
        ) : null}
      </View>
      {children}
    </View>
  );
}

/**
 * The title takes up the free width and so pushes the link to the end of the row. The minimum
 * height keeps a heading without a link from shrinking below 28.
 */
const styles = StyleSheet.create({
  section: { paddingVertical: 10 },
  head: { flexDirection: 'row', alignItems: 'center', minHeight: 28 },
  title: { flex: 1 },
});
