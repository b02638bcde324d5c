/*
 * Holds what the sandbox says about providers in English and Spanish, and turns an office's kind
 * of hours into a week and a list of closed days. `openingOf` gets the days and times from
 * `weekOf`, picks the name of each day in the member's language, and adds the holidays that lie
 * just ahead. Both functions branch on the same `Hours` value.
 */
import type { Language } from '../../src/services/member/session';
import { day, isHoliday } from '../members/days';
import { type Words, words } from '../words';
import type { CareProvider, Hours, Patients } from './provider';

/** Screens recognise the states by these exact texts. */
export const patientTexts: Readonly<Record<Patients, Words>> = {
  OP: words('Accepting new patients', 'Acepta pacientes nuevos'),
  EX: words('Accepting current patients only', 'Acepta solo a sus pacientes actuales'),
  FM: words('Accepting family of current patients', 'Acepta familiares de sus pacientes'),
  CL: words('Not accepting patients', 'No acepta pacientes'),
};

export const ageTexts: Readonly<Record<CareProvider['ages'], Words>> = {
  all: words('All ages', 'Todas las edades'),
  adults: words('19 years and older', '19 años o más'),
  children: words('Infant - 18 years', 'Niños hasta 18 años'),
};

/**
 * 'day' and 'unknown' have no text here, so code that looks one up has to rule them out first.
 */
export const hoursTexts: Readonly<Record<Exclude<Hours, 'day' | 'unknown'>, Words>> = {
  evening: words('Open in the evening', 'Abierto hasta la noche'),
  weekend: words('Open on weekends', 'Abierto los fines de semana'),
  always: words('Open 24 hours', 'Abierto las 24 horas'),
};

/**
 * The keys are plain strings, so the type doesn't show when a program has no entry. The lookup
 * then gives undefined.
 */
export const programTexts: Readonly<Record<string, { title: Words; about: Words }>> = {
  quality: {
    title: words('Recognized for quality', 'Reconocido por su calidad'),
    about: words(
      'Patients here do better than elsewhere, at a fair price.',
      'Aquí los pacientes tienen mejores resultados, a un precio justo.',
    ),
  },
  ele: {
    title: words('Care that works together', 'Atención coordinada'),
    about: words(
      'One team looks after you and shares what it knows.',
      'Un solo equipo le atiende y comparte lo que sabe.',
    ),
  },
};

const WEEK = [
  words('Monday', 'Lunes'),
  words('Tuesday', 'Martes'),
  words('Wednesday', 'Miércoles'),
  words('Thursday', 'Jueves'),
  words('Friday', 'Viernes'),
  words('Saturday', 'Sábado'),
  words('Sunday', 'Domingo'),
];

/**
 * Places in `WEEK`, counted from 0: Tuesday and Thursday.
 */
const LONG_DAYS = [1, 3];

/** One entry for each day when somebody is there. */
export function weekOf(hours: Hours): { day: Words; from: string; to: string }[] {
  if (hours === 'unknown') return [];
  if (hours === 'always') return WEEK.map(day => ({ day, from: '12:00 AM', to: '11:59 PM' }));
  // 'weekend' adds Saturday, place 5, with its own shorter hours. With 'evening', Tuesday runs
  // from 8:30 AM to 8:00 PM, but Wednesday ends at 5:00 PM.
  return WEEK.slice(0, hours === 'weekend' ? 6 : 5).map((day, place) => ({
    day,
    from: place === 5 ? '9:00 AM' : '8:30 AM',
    to: place === 5 ? '1:00 PM' : hours === 'evening' && LONG_DAYS.includes(place) ? '8:00 PM' : '5:00 PM',
  }));
}

/**
 * Counted from today as 0, so the last day checked is 13 days ahead.
 */
const DAYS_AHEAD = 14;

/** Opening hours, in a normal week and around holidays. */
export const openingOf = (hours: Hours, language: Language) => ({
  officeHours: weekOf(hours).map(({ day: name, from, to }) => ({
    dayOfWeek: name[language],
    beginHour: from,
    endHour: to,
  })),
  closedOn:
    hours === 'always'
      ? []
      : Array.from({ length: DAYS_AHEAD }, (_, days) => day({ days })).filter(isHoliday),
});
