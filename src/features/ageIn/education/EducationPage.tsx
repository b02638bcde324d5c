/*
 * Loads the member's age-in answer, works out from its planning center rules which sections can be
 * opened, and shows one of them at a time. The kept choice is matched against that list to give
 * `shown`, which decides the title, the content and the log names. In landscape a menu stands
 * beside the page, otherwise a drop-down sits at its top. A choice in either swaps the section in
 * place, while links inside a section go through navigation.
 */
import { StyleSheet, View } from 'react-native';
import { DropDownButton } from '@/components/form/DropDownButton';
import { KeptStep } from '@/components/form/StepFrame';
import { AppHeader } from '@/components/page/AppHeader';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { partState } from '@/module/listState';
import { useAnswer } from '@/module/useAnswer';
import { useKeptState, useModule } from '@/navigation/useModule';
import type { SectionKey } from '@/texts/ageInEducation';
import { AgentConsultation } from '../AgentConsultation';
import { getAgency } from '../agency';
import type { layouts } from '../screens';
import { Deadline } from '../start/Deadline';
import { ageInModule } from '../state';
import { useIsLandscape } from '../useIsLandscape';
import { useRecordStep } from '../useRecordStep';
import { MedicareLandscapeView } from './MedicareLandscapeView';
import { Section } from './Section';
import { groupOf, sectionsIn } from './sections';

/** The names of these sections in the log for calls. All others are logged as the plan's offers. */
const SECTION_CODES: Partial<Record<SectionKey, string>> = {
  understanding_coverage: 'UNDERSTANDING_MEDICARE_COVERAGE',
  cost_and_cost_saver_programs: 'MEDICARE_COSTS_SAVER_PROGRAMS',
  eligibility_and_enrollment: 'MEDICARE_ELIGIBILITY_ENROLLMENT',
};

/** Shows one section of the planning center. */
export default function EducationPage({ section }: { section?: string }) {
  const texts = useTexts('ageInData');
  const { navigate } = useModule<typeof layouts.digital>();
  const [chosen, setChosen] = useKeptState('section', section);
  const init = useAnswer(ageInModule, ageInModule.calls.ageInInit, {}, { takesHeld: true });
  const rules = init.answer?.ruleset?.planningCenter;
  const state = partState(init.state, rules);
  // As long as there are no rules, this list is empty and `shown` is undefined.
  const sections = sectionsIn(rules ?? []);
  // The kept value is a plain string, so it counts only if it's in the list. With "videos" kept
  // but the common page of the tools hidden, the list has no "videos" and its first section is
  // shown instead.
  const shown = sections.find(key => key === chosen) ?? sections[0];
  const isLandscape = useIsLandscape();
  // A press is logged under the group of the section on screen, not of the one it leads to: going
  // from "pdfs" to "medicare_products" counts as resources and tools.
  const record = useRecordStep(
    shown && groupOf(shown) === 'medicare_resources_and_tools'
      ? 'MEDICARE_RESOURCES_TOOLS_NAVIGATION'
      : 'MEDICARE_EDUCATION_NAVIGATION',
  );
  const choose = ({ value }: { value: SectionKey }) => {
    record(value.toUpperCase());
    setChosen(value);
  };
  /** The section is stored, so that members who follow a link return to it. */
  const open = (key: SectionKey) => {
    record(key.toUpperCase());
    navigate('medicareEducationPage', { section: key });
  };
  // The key remounts the step when the section changes, so state inside it isn't carried over. The
  // landscape menu stays outside, which keeps its open group. An answer without any section to
  // open is passed on as a failure, but without the deadline, which depends on `state` itself.
  return (
    <>
      <AppHeader title="ageInHub" />
      <View style={styles.page}>
        {isLandscape && shown ? (
          <MedicareLandscapeView sections={sections} selected={shown} callback={choose} />
        ) : null}
        <KeptStep key={shown} name={shown ?? ''}>
          <Screen>
            {state === 'failed' ? <Deadline /> : null}
            <PageState state={state === 'shown' && !shown ? 'failed' : state} onRetry={init.retry}>
              {shown ? (
                <>
                  {isLandscape ? null : (
                    <DropDownButton
                      face="box"
                      title={texts.chooseSection}
                      entries={sections.map(key => ({ label: texts[key], value: key }))}
                      selected={shown}
                      onSelect={choose}
                    />
                  )}
                  {/* The checklist's own title says how many tasks are left. */}
                  {shown === 'age_in_checklist' ? null : (
                    <>
                      <AppText variant="title">{texts[shown]}</AppText>
                      <AppText>{texts[`${shown}_section_description`]}</AppText>
                    </>
                  )}
                  <Section
                    section={shown}
                    rules={rules ?? []}
                    agencyNumber={getAgency(init.answer)?.number ?? ''}
                    onSection={open}
                  />
                </>
              ) : null}
            </PageState>
            <AgentConsultation
              subCapability={(shown && SECTION_CODES[shown]) ?? 'MEDICARE_PLAN_OPTIONS'}
              type="age-in education"
            />
          </Screen>
        </KeptStep>
      </View>
    </>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, flexDirection: 'row' } });
