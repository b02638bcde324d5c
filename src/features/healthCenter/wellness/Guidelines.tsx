/*
 * Shows the check-ups that fit one person of the family. The chosen person's birthday gives an
 * age, age and sex filter the rows of the texts, and each row that is left is split into a title,
 * a lead-in and points. Choosing somebody else changes only the index, and the rest follows from
 * it on the next render. Links to the checklist and to the rewards stand around the list.
 */
import { View } from 'react-native';
import { AppButton } from '@/components/buttons/AppButton';
import { RowCard } from '@/components/cards/Card';
import { CollapsiblePanel } from '@/components/cards/CollapsiblePanel';
import { SectionHeading } from '@/components/cards/SectionHeading';
import { UserList } from '@/components/form/UserList';
import { openWebPage } from '@/components/outside/openWebPage';
import { AppText } from '@/components/text/AppText';
import { Points } from '@/components/text/Points';
import { useTexts } from '@/member/texts';
import { useModule } from '@/navigation/useModule';
import { sendEvent } from '@/services/analytics';
import type { CareRelative } from '@/services/member/careLaunchpad';
import { fill } from '@/texts/fill';
import { isPellar } from '@/themes/brand';
import type { HealthCenterScreens } from '../screens';
import { useCareEvents } from '../useCareEvents';
import type { NamedRelative } from '../useCareStart';
import { useCareTexts } from '../useCareTexts';
import { useChosenPerson } from '../useChosenPerson';
import { useWallet } from '../useWallet';
import { formatAge, guidelinesFor, parseDescriptionText } from './guidelineRules';

interface GuidelinesProps {
  /**
   * May be empty. Then there is no person and no age, and the note says that there are no
   * guidelines.
   */
  people: readonly NamedRelative[];
  /** Medicare has had its own guidelines since 2026. */
  areNew: boolean;
}

/**
 * An unknown birthday counts as age 0, so that person isn't offered in the picker.
 */
const isAdult = ({ dob }: CareRelative) => (formatAge(dob) ?? 0) >= 18;

/** The recommended check-ups for each person in the family. */
export function Guidelines({ people, areNew }: GuidelinesProps) {
  const texts = useCareTexts();
  const { rows } = useTexts(areNew ? 'guidelines2026' : 'guidelines');
  const { navigate } = useModule<HealthCenterScreens>();
  const tell = useCareEvents('HEALTH_WELLNESS');
  const wallet = useWallet();
  const adults = people.filter(isAdult);
  // `place` is an index into `adults`, not into `people`. The picker below is built from the same
  // array, so its index can be stored as it is.
  const [place, setPlace] = useChosenPerson('guidelines of', adults);
  // Without any adults, or if the index is past the end, this falls back to the first person, who
  // may be a child.
  const person = adults[place] ?? people[0];
  const age = formatAge(person?.dob);
  // Both spellings of the gender occur. Anything else, even a missing gender, counts as not male
  // and gets the rows for women as well as those for everybody.
  const fitting = guidelinesFor(rows || [], age, person?.gender === 'Male' || person?.gender === 'M');

  const choose = (_person: object, next: number) => {
    const label = 'user has selected member for guidelines filtering';
    sendEvent('Health And Wellness Page', 'People Picker Scenario', label);
    setPlace(next);
  };
  const openChecklist = () => {
    tell('HEALTHY_LIVING_PLAN', texts.healthyLivingPlan);
    navigate('careChecklist');
  };
  // The button for this is drawn only if there is a wallet, although the web page of the one brand
  // doesn't use it. Dental plans therefore get neither.
  const seeRewards = () => {
    tell('LEARN_MORE_HERE');
    if (isPellar) openWebPage(texts.guidelinesLinkout);
    else wallet?.();
  };
  return (
    <View style={{ gap: 10 }}>
      <SectionHeading
        title={texts.guidelinesTitle}
        link={{ title: texts.healthyLivingPlan, onPress: openChecklist }}
      />
      {adults.length > 1 ? (
        <UserList
          face="dropDown"
          title={texts.guidelinesWho}
          people={adults.map(({ name }) => ({ value: name }))}
          selected={place}
          onSelect={choose}
        />
      ) : null}
      <AppText variant="note">
        {person && age !== undefined
          ? fill(texts.guidelinesFor, { name: person.name, age })
          : texts.guidelinesNone}
      </AppText>
      {fitting.length ? (
        <RowCard>
          {fitting.map(({ description, descriptionTwo }) => {
            // From 'A visit. Ask them about: • Sleep' come the title 'A visit.', the lead-in and
            // one point. The panel shows the title without its full stop.
            const { title, separator, bulletPoints } = parseDescriptionText(description);
            // A guideline with neither points nor a second text would open to an empty panel, so
            // it becomes a plain bold line instead.
            const hasMore = bulletPoints.length > 0 || descriptionTwo;
            return hasMore ? (
              // The guideline's first sentence is the title of the panel.
              <CollapsiblePanel key={description} title={title.replace(/\.$/, '')}>
                {separator ? <AppText>{separator}</AppText> : null}
                <Points of={bulletPoints} />
                {descriptionTwo ? <AppText variant="note">{descriptionTwo}</AppText> : null}
              </CollapsiblePanel>
            ) : (
              <AppText key={description} variant="bodyBold" style={{ paddingVertical: 14 }}>
                {title}
              </AppText>
            );
          })}
        </RowCard>
      ) : null}
      {wallet ? (
        <AppButton kind="smallLink" startsLeft title={texts.guidelinesLearnMore} onPress={seeRewards} />
      ) : null}
    </View>
  );
}
