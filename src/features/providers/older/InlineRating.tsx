/*
 * Lets a member rate a provider without leaving the page, with a screen name, two star ratings and
 * an optional recommendation. `useForm` holds the values and errors, `submit` checks them and adds
 * the review keys, and `useSending` carries the request and its state. That state decides what is
 * drawn: the form with a submit button, the form with a button to find out what happened, or just
 * the thanks.
 */
import { useStore } from 'react-redux';
import { reviewKeysOf } from '@/care/reviews/reviewKeys';
import { myCareTeam } from '@/care/state';
import { AppButton } from '@/components/buttons/AppButton';
import { Card } from '@/components/cards/Card';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { AppInput } from '@/components/form/AppInput';
import { RadioButtons } from '@/components/form/RadioButtons';
import { Rating } from '@/components/form/Rating';
import { SendingNotice } from '@/components/form/SendingBar';
import { useForm } from '@/components/form/useForm';
import { useSending } from '@/components/form/useSending';
import { Inert } from '@/components/page/Inert';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { sendEvent } from '@/services/analytics';
import type { ProviderDetailsRecord } from '@/services/member/providerRecords';
import type { ReviewSummary } from '@/services/member/reviews';
import { showNewScore } from '../rating/showNewScore';

interface InlineRatingProps {
  provider: ProviderDetailsRecord;
  summary: ReviewSummary | null;
}

/**
 * Zero stands for "not rated yet". The two keys are also the names that `stars` accepts.
 */
const NO_STARS = { experienceRating: 0, environmentRating: 0 };
/**
 * Must stay outside the component: `isWritten` compares the form's values with this very object,
 * and a new one on each render would never be equal.
 */
const NOTHING = { memberScreenName: '', recommendFlag: undefined as 'Y' | 'N' | undefined, ...NO_STARS };

/** A short rating on the provider's page. Rating one of the two aspects is enough. */
export function InlineRating({ provider, summary }: InlineRatingProps) {
  const texts = useTexts('providerRatingAndReviews');
  const { yes, no, hidePRPFlag } = useTexts('providerSearch');
  // Taken as a whole because `showNewScore` needs it after success. Unlike `useSelector`, this
  // doesn't render the form again when the state changes.
  const store = useStore<object>();
  const { values, errors, change, field, check } = useForm(NOTHING);
  const { state, isResting, send, findOut } = useSending(myCareTeam.actions.actionSubmitStarRatingRequest, {
    isWritten: values !== NOTHING,
    words: { sent: texts.sent, refused: texts.refused, unknown: texts.unknown },
    succeeded: () => showNewScore(store),
  });

  // The analytics event goes out before the check, so it also counts attempts that turn out
  // incomplete.
  const submit = () => {
    sendEvent('provider detail scenario', 'submit', 'star ratings');
    const isComplete = check(
      [
        {
          // Trimmed, so a name of nothing but spaces counts as missing.
          fails: ({ memberScreenName }) => !memberScreenName.trim(),
          message: texts.screenNameMissing,
          fields: ['memberScreenName'],
        },
        {
          // The sum lets one rating suffice: 4 and 0 make 4 and pass, 0 and 0 make 0 and fail.
          // Both fields are listed, so the message belongs to both questions.
          fails: ({ experienceRating, environmentRating }) => experienceRating + environmentRating <= 0,
          message: texts.answerMissing,
          fields: ['experienceRating', 'environmentRating'],
        },
      ],
      { every: true },
    );
    if (!isComplete) return;
    // Later entries win, so the review keys and the provider replace form values of the same name.
    // Without a summary, the five-part key is passed as undefined.
    return send({
      ...values,
      ...reviewKeysOf(provider, hidePRPFlag, summary?.fivePartKey),
      providerInfo: provider,
    });
  };
  const { experienceRating, environmentRating } = values;
  // The computed key must come last. With ratings of 2 and 0, a press on 5 for the first writes 5
  // and 0; placed first, it would be overwritten by the old 2.
  const stars = (name: keyof typeof NO_STARS, title: string) => (
    <Rating
      title={title}
      rating={values[name]}
      error={errors[name]}
      // One rating is enough, so the other field's error disappears too.
      onRate={count => change({ experienceRating, environmentRating, [name]: count })}
    />
  );
  // Has to stay below the hooks, which must run in the same order on every render.
  if (state === 'sent') return <MessageBanner level="success">{texts.thanks}</MessageBanner>;
  // While the outcome is unknown, the button to find out replaces the submit button, so the same
  // rating can't be submitted a second time from here.
  return (
    <Card style={{ gap: 15 }}>
      <AppText variant="heading">{texts.rateProvider}</AppText>
      <Inert isInert={isResting} style={{ gap: 15 }}>
        <AppInput label={texts.screenName} hint={texts.screenNameHint} {...field('memberScreenName')} />
        {stars('experienceRating', texts.experienceQuestion)}
        {stars('environmentRating', texts.environmentQuestion)}
        <RadioButtons
          title={texts.wouldRecommend}
          options={[
            { value: 'Y', label: yes },
            { value: 'N', label: no },
          ]}
          columns={2}
          selected={values.recommendFlag}
          onSelect={recommendFlag => change({ recommendFlag })}
        />
      </Inert>
      <SendingNotice state={state} words={texts} />
      {state === 'unknown' ? (
        <AppButton kind="outlined" title={texts.findOut} onPress={findOut} />
      ) : (
        <AppButton kind="outlined" title={texts.submit} onPress={submit} />
      )}
    </Card>
  );
}
