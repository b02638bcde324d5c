/*
 * Fills the health center: its sections, videos, medicines, readings and tasks. `clpInit` gives
 * the frame of the pages, and the other operations load what goes into it. Most answers are put
 * together anew from the member's data; only a change to a task, such as opting out, goes back
 * through `updateTask`. Personal data such as medicines need the right to see intimate details.
 */
import { careLaunchpadOperations } from '../../src/services/member/careLaunchpad';
import { answer, refuse } from '../answering';
import { guidelinesFor, readingsOf } from '../care/conditionCare';
import { day } from '../members/days';
import { medicinesOf } from '../members/medicines';
import { languageOf, openPlan, seesIntimate } from '../members/openPlan';
import { peopleSeen } from '../members/peopleSeen';
import { findTasks, listedTasks, updateTask } from '../members/tasks';
import { isMadeFor } from '../videos';
import { planningCards } from './homeContents';

/**
 * Drops undefined values by mapping them to an empty list, and keeps the others in the order of
 * their first occurrence.
 */
const distinct = (values: readonly (string | undefined)[]) => [
  ...new Set(values.flatMap(value => value ?? [])),
];

/** The sections of each page. */
const SECTIONS = {
  'Health & Wellness Section': [
    'dsnp_personalized_care_plan',
    'preventive_guidelines',
    'health_wellness_tracker',
    'wellness_programs',
    'content_block',
    'news_articles_health_wellness',
  ],
  'Mental Health Section': [
    'hero_quote_video_image',
    'viwe_benefits',
    'nurse_scheduler',
    'clinical_guidelines',
    'mental_health_tracker_section',
    'mental_health_wellness',
    'addiction_education_program',
    'news_articles_mental_wellness',
  ],
  'Care Checklist Section': [],
};

/** Videos by the name of their page, with their IDs at the company that makes them. */
const FILMS = [
  {
    id: 'preventative-vs-diagnostics',
    videoId: '4PreventiveVsDiagnostic',
    title: { en: 'A check-up or a test: what costs what', es: 'Chequeo o examen: qué cuesta qué' },
  },
  {
    id: 'maternity',
    videoId: '5Maternity',
    title: { en: 'Having a baby with your plan', es: 'Un bebé con su plan' },
  },
];

answer(careLaunchpadOperations, {
  // Numbers are given after filtering, so they have no gaps: if the first film isn't made, the
  // second gets 1.
  getStickyContent: call => ({
    data: FILMS.filter(({ videoId }) => isMadeFor(videoId)).map(({ id, title }, place) => ({
      id,
      ordinal: place + 1,
      body: { videoThumbnailTxt: title[languageOf(call)] },
    })),
  }),

  getActivePrescriptions: call => {
    // Refused outright instead of answered with an empty list, which would look as if the person
    // took no medicines.
    if (!seesIntimate(call)) throw refuse(451);
    // The date of the next refill is worked out from a number of days at each request, so it moves
    // along with the calendar.
    return {
      data: medicinesOf(openPlan(call)?.contract.contractNumber).map(({ name, dosage, days }) => ({
        active: true,
        lineItem: [{ name, dosage, refillDate: day({ days }) }],
      })),
    };
  },
  getHealthCenterAgeInContent: call => ({ data: planningCards(call) }),

  // The modules follow the order of `SECTIONS`, and all their parts are visible. A page with an
  // empty list, such as the care checklist, still appears as a module without parts.
  clpInit: call => ({
    data: {
      rulesData: {
        modules: Object.entries(SECTIONS).map(([name, keys]) => ({
          name,
          subModules: keys.map(key => ({ key, visible: true })),
        })),
        displayLucetSSO: true,
      },
      guidelinessSectionData: guidelinesFor(call),
      healthStats: readingsOf(call),
      relationshipData: {
        relationships: peopleSeen(call).map(({ firstName, lastName, dob = '', sex }) => ({
          firstName,
          memberName: `${firstName} ${lastName}`,
          dob,
          gender: sex === 'M' ? 'Male' : 'Female',
        })),
      },
    },
  }),
  getCareLaunchTasks: call => ({ data: { tasks: findTasks(call, call.request) } }),
  getCareLaunchFilter: call => {
    // The choices come from all listed tasks and not from the current search, so choosing one
    // filter doesn't hide the others.
    const tasks = listedTasks(call);
    return {
      data: {
        categories: distinct(tasks.map(({ category }) => category)),
        conditions: distinct(tasks.map(({ condition }) => condition)),
      },
    };
  },
  // Opting out doesn't delete the task but marks it as dismissed, with a comment that tells why.
  postMTMOptOut: call => {
    // The app sends the two IDs the other way round.
    updateTask(call, call.request.instanceId, { status: 'Dismissed', comment: 'Opted out' });
    return { data: {} };
  },
});
