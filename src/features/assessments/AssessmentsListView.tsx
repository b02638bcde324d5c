/*
 * Loads the member's questionnaires and shows each as a collapsible card, with a button that opens
 * its web page. Two calls feed it: the list decides what the page shows, while the rules from init
 * only affect the wording of a button, so the page doesn't wait for them. When it is opened with
 * the type "openHRA", an effect goes straight to the health questions once the list has brought
 * their link. Members who may only look get neither that jump nor the buttons.
 */
import { useEffect, useEffectEvent } from 'react';
import { useSelector } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { Card } from '@/components/cards/Card';
import { CollapsiblePanel } from '@/components/cards/CollapsiblePanel';
import { SectionHeading } from '@/components/cards/SectionHeading';
import { usePanels } from '@/components/cards/usePanels';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { openWebPage } from '@/components/outside/openWebPage';
import { AppHeader } from '@/components/page/AppHeader';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { mayOnlyLook } from '@/member/plan/memberInfo';
import { useTexts } from '@/member/texts';
import { listState } from '@/module/listState';
import { useAnswer } from '@/module/useAnswer';
import { NavigationService } from '@/navigation/NavigationService';
import type { AssessmentListItem } from '@/services/member/assessments';
import { assessment, assessmentCalls } from './state';

export interface AssessmentsParams {
  /** "openHRA" opens the questions about the member's health directly. */
  type?: string;
  /** The entry that is open at the start. */
  assessmentId?: string | null;
}

/**
 * Task numbers are compared as text, so the leading zeros count.
 */
const ABOUT_HEALTH = '00171';
const ABOUT_VISITS = ['00218', '00219'];
/**
 * With another status, or none, the button offers a look only.
 */
const OPEN = ['in-progress', 'not-started'];

/** Sorted by number. Entries without one come last. */
const inOrder = (entries: readonly AssessmentListItem[]) =>
  [...entries].sort(({ taskId: one }, { taskId: other }) =>
    one === other ? 0 : !one || (other && one > other) ? 1 : -1,
  );

/** The list of questionnaires that the plan has for the member. */
export default function AssessmentsListView({ type, assessmentId }: AssessmentsParams) {
  const texts = useTexts('assessments');
  const rules = useAnswer(assessment, assessmentCalls.init, {}).answer?.data?.rules;
  const { state, answer, retry } = useAnswer(assessment, assessmentCalls.list, { id: null });
  const list = answer?.data;
  // Entries without a title are dropped here, but list keeps them. listState gets both, so it can
  // tell an answer with nothing usable in it from an empty one.
  const entries = inOrder(list ?? []).filter(({ title }) => title);
  const panel = usePanels(
    entries.map(({ id }) => id),
    { open: assessmentId ? [assessmentId] : [] },
  );

  // Searches the whole list, so an entry without a title can still lead on. The match on "hra" is
  // case-sensitive, and an entry without a link is passed over.
  const aboutHealth = list?.find(({ id, link }) => id?.includes('hra') && link);
  // As an effect event this reads the latest link without being a dependency of the effect, so a
  // reloaded list doesn't open the page a second time.
  const goOn = useEffectEvent(() => openWebPage(`${aboutHealth?.link}?surveyType=hra`));
  // People who may only look at a plan can't answer questions about its member's health.
  const isLooking = useSelector(mayOnlyLook);
  // Stays false until the list has arrived. The effect below runs when this value changes, so the
  // page opens on the step from false to true.
  const leadsOn = type === 'openHRA' && aboutHealth !== undefined && !isLooking;
  useEffect(() => {
    if (leadsOn) goOn();
  }, [leadsOn]);

  // A missing number or status becomes an empty text, which matches none of the cases and ends at
  // texts.look.
  const buttonFor = ({ taskId = '', status = '' }: AssessmentListItem) => {
    if (!OPEN.includes(status)) return texts.look;
    // Until the rules have arrived, or if they say something other than 'edit', an open '00171'
    // falls through to texts.look. An open '00218' gets the survey text regardless of the rules.
    if (taskId === ABOUT_HEALTH && rules?.takeHra === 'edit') return texts.HRAButtonText;
    return ABOUT_VISITS.includes(taskId) ? texts.PPVSurveyButtonText : texts.look;
  };
  return (
    <>
      <AppHeader text={texts.assessments} />
      <Screen>
        <AppText variant="title">{texts.headerTitle}</AppText>
        <AppText variant="note">{texts.headerDesc}</AppText>
        <PageState
          state={listState(state, list, entries)}
          onRetry={retry}
          title={texts.noSurveysDescOne}
          message={texts.noSurveysDescTwo}
          action={{
            title: texts.noSurveysButtonText,
            onPress: () => NavigationService.navigate('careLaunchpad', { screen: 'careChecklist' }),
          }}
        >
          <SectionHeading title={texts.assessments} />
          {entries.map(entry => (
            <Card key={entry.id} style={{ paddingVertical: 0 }}>
              <CollapsiblePanel
                title={entry.title ?? ''}
                note={entry.category}
                // A single entry is open from the start.
                {...(entries.length > 1 ? panel(entry.id) : { startsOpen: true })}
              >
                {entry.descriptionKey ? <AppText>{entry.descriptionKey}</AppText> : null}
                {entry.link && !isLooking ? (
                  <AppButton title={buttonFor(entry)} onPress={() => openWebPage(entry.link)} />
                ) : null}
              </CollapsiblePanel>
            </Card>
          ))}
        </PageState>
        <MessageBanner title={texts.toolTipHeader}>{texts.toolTipDesc}</MessageBanner>
      </Screen>
    </>
  );
}
