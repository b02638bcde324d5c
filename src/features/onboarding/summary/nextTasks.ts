/*
 * Decides which icon, texts and hand-off a task's card gets for a particular member. Functions
 * choose keys from the member's plan and the task completed before, and return them in the order
 * title, text, button. They return keys rather than wording, so the caller looks them up in the
 * texts of its current language. NEXT_TASKS ties these functions to the task names.
 */
import Compass from 'lucide-react-native/icons/compass';
import HeartPulse from 'lucide-react-native/icons/heart-pulse';
import Stethoscope from 'lucide-react-native/icons/stethoscope';
import User from 'lucide-react-native/icons/user';
import type { MemberFlags } from '@/services/member/configuration';
import type { OnboardingTexts } from '@/texts/onboarding/onboarding';
import type { OnboardingTask } from '@/texts/onboarding/tasks';
import type { Drawing } from '@/themes/drawings';
import type { Finished, useHandOffs } from '../useHandOffs';

/** Determines the texts for a task, which differ between kinds of members. */
export interface Kind {
  isMedicare: boolean;
  flags: MemberFlags;
  /** The task that was completed before, on its last page. */
  comingFrom?: Finished;
}

type Key = keyof OnboardingTexts;
/**
 * The caller unpacks these by position, so the order matters. The labels in the tuple don't make
 * the compiler notice two swapped keys.
 */
type CardKeys = readonly [title: Key, text: Key, button: Key];

/**
 * Plans with either flag share the "GrpPreAca" wording. Boolean turns an absent flag into false.
 */
const isGrouped = ({ isGroup, isPreACA }: MemberFlags) => Boolean(isGroup || isPreACA);

/**
 * Medicare replaces just the button, while title and text still follow the grouping. A grouped
 * member with Medicare gets finishAccountHeaderGrpPreAca, finishAccountSubHeaderGrpPreAca and
 * dashboardSection1ButtonM.
 */
const accountKeys = ({ isMedicare, flags }: Kind): CardKeys => {
  const [title, text, button] = isGrouped(flags)
    ? ([
        'finishAccountHeaderGrpPreAca',
        'finishAccountSubHeaderGrpPreAca',
        'dashboardSection2ButtonGrpPreAca',
      ] as const)
    : (['finishAccountHeader', 'finishAccountSubHeader', 'dashboardSection2Button'] as const);
  return [title, text, isMedicare ? 'dashboardSection1ButtonM' : button];
};

/**
 * Medicare is checked before the previous task, so its text and button win even after the account
 * setup, where just the title changes. Without Medicare or a group, coming from accountSetup gives
 * explorePlan, explorePlanDescriptionIU65 and exploreNow.
 */
function tourKeys({ isMedicare, flags, comingFrom }: Kind): CardKeys {
  const isGroup = isGrouped(flags);
  const afterAccount = comingFrom === 'accountSetup';
  const titles = afterAccount
    ? (['explorePlanGrpPreAca', 'explorePlan'] as const)
    : (['dashboardSection2GrpPreAca', 'dashboardSection2'] as const);
  const title = titles[isGroup ? 0 : 1];
  if (isMedicare) return [title, 'explorePlanDesc', 'dashboardSection2ButtonMORV'];
  const text = isGroup ? 'explorePlanDescriptionGroup' : 'explorePlanDescriptionIU65';
  if (afterAccount) return [title, text, 'exploreNow'];
  return [title, text, isGroup ? 'learnMoreButtonGrpPreAca' : 'learnMoreButton'];
}

/**
 * Here isPPO decides, not the grouping. After the account setup it changes just the title, and the
 * text and button are the same for both kinds of plan.
 */
function doctorKeys({ flags: { isPPO }, comingFrom }: Kind): CardKeys {
  if (comingFrom === 'accountSetup')
    return [
      isPPO ? 'accountCompletePrimaryCareLabelPPO' : 'accountCompletePrimaryCareLabel',
      'healthSurveyDesc',
      'healthSurveyButton',
    ];
  return isPPO
    ? ['pcpTitlePPO', 'pcpModuleDescPPO', 'pcpModuleDescButton']
    : ['pcpTitle', 'pcpModuleDesc', 'pcpModuleDescButton'];
}

const surveyKeys = ({ isMedicare }: Kind): CardKeys => [
  'HEALTH_SURVEY_title',
  isMedicare ? 'HEALTH_SURVEY_textM' : 'HEALTH_SURVEY_text',
  'HEALTH_SURVEY_button',
];

interface NextTask {
  icon: Drawing;
  keys: (kind: Kind) => CardKeys;
  /**
   * Names a function that useHandOffs returns. Because the type is derived from the hook, renaming
   * a hand-off there makes a stale name here fail to compile.
   */
  opens: keyof ReturnType<typeof useHandOffs>;
}

/**
 * Exported by itself as well, since a lookup in the partial NEXT_TASKS could be undefined for the
 * compiler while this constant can't be.
 */
export const doctorTask: NextTask = { icon: Stethoscope, keys: doctorKeys, opens: 'primaryCarePhysician' };

/** The tasks that can follow each other. */
export const NEXT_TASKS: Readonly<Partial<Record<OnboardingTask, NextTask>>> = {
  ACCOUNT_SET_UP: { icon: User, keys: accountKeys, opens: 'accountSetup' },
  EXPLORE_MY_PLAN: { icon: Compass, keys: tourKeys, opens: 'exploreMyPlan' },
  HEALTH_SURVEY: { icon: HeartPulse, keys: surveyKeys, opens: 'healthSurvey' },
  SELECT_MY_PCP: doctorTask,
};
