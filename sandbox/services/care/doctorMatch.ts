/*
 * Answers the questionnaire that matches a member with a doctor: first the choice lists, then the
 * ranked results. A result request becomes search wishes through wantedIn, and the people found
 * are rated, sorted and turned into records. Nothing is kept between requests, so both result
 * operations run the whole ranking again and cut a different slice from it.
 */
import {
  doctorMatchOperations,
  type MatchedProvider,
  type MatchSearch,
} from '../../../src/services/member/doctorMatch';
import type { Choice } from '../../../src/services/member/findCareChoices';
import type { Language } from '../../../src/services/member/session';
import { answer, type Call } from '../../answering';
import { languageIn } from '../../care/asking';
import { languages } from '../../care/languages';
import { mainSpecialty } from '../../care/provider';
import { entryOf } from '../../care/records';
import { find, inOrder } from '../../care/search/find';
import type { Near } from '../../care/search/places';
import { codesIn, specialtyOf } from '../../care/specialties';
import { careTeamFor } from '../../care/team/careTeams';
import { hoursTexts } from '../../care/wording';
import { type Words, words } from '../../words';
import { testsIn, wantedIn } from './searchWishes';

const ANY: Readonly<Record<string, Words>> = {
  '01': words('Any primary care doctor', 'Cualquier médico de cabecera'),
  '02': words('Any specialist', 'Cualquier especialista'),
  MHP: words('Anyone for mental health', 'Cualquiera para la salud mental'),
};

const choicesOf = (texts: Readonly<Record<string, Words>>, language: Language): Choice[] =>
  Object.entries(texts).map(([value, label]) => ({ value, label: label[language] }));

/**
 * Puts 'ALL' ahead of the category's own codes. If codesIn has none for the category, 'ALL' is the
 * whole list, and its name is undefined unless ANY has an entry.
 */
const fieldsFor = ({ request }: Call<{ language: string; categoryCode: string }>) => {
  const { categoryCode } = request;
  const language = languageIn(request.language);
  return {
    planSubCategoryList: [
      { categoryCode, subCategoryCode: 'ALL', subCategoryName: ANY[categoryCode]?.[language] },
      ...[...(codesIn(categoryCode) ?? [])].map(code => ({
        categoryCode,
        subCategoryCode: code,
        subCategoryName: specialtyOf(code)?.name[language],
      })),
    ],
  };
};

/** The specialty and the place, which all results must fit. */
const MUSTS = 2;

/**
 * Each wish goes to testsIn in an object of its own, so it adds one point at most, however many
 * tests it yields. A wish without tests counts as fulfilled. Ratings run from 2 to 5: with gender
 * and language met but not the hours, 2 + 2 = 4.
 */
function ratingOf(near: Near, { gender, languageType, officeHours }: MatchSearch) {
  const wishes = [{ gender }, { providerLanguage: languageType }, { officeHours }];
  return MUSTS + wishes.filter(wish => testsIn(wish).every(test => test(near))).length;
}

/** Members are adults. If they look for a child, they choose a specialty for children. */
const FOR_ADULTS = testsIn({ ageAcceptance: 'adults' });

const takesNew = ({ provider }: Near) => Number(provider.patients === 'OP');

const DEGREES_IN_RADIAN = 57.2957795;

/** A position instead of an address. */
const POSITION = /^-?[\d.]+,-?[\d.]+$/;

/** The member's position, unless they have entered a place. */
function positionIn({ address, latitude, longitude }: MatchSearch) {
  // An address that is itself a position doesn't count as an entered place. A coordinate of 0 is
  // treated as missing.
  if ((address && !POSITION.test(address)) || !latitude || !longitude) return undefined;
  // The request has radians, and 0.7 becomes about 40.1 degrees.
  return { latitude: latitude * DEGREES_IN_RADIAN, longitude: longitude * DEGREES_IN_RADIAN };
}

/** Doctors who accept new patients come first, sorted by how many wishes they fulfil. */
function matchesFor(call: Call<MatchSearch>): MatchedProvider[] {
  const { request } = call;
  const { address, searchRange, categoryCode, subCategoryCode, isVCO, networklist } = request;
  const networkList = networklist.join();
  const wanted = wantedIn(
    { address, searchRange, categoryCode, subCategoryCode, networkList, isVCO: isVCO ? 'Y' : undefined },
    call,
  );
  const from = positionIn(request) ?? wanted.from;
  // A chosen specialty settles the age group, so the tests for adults are added just when there is
  // none.
  const only = wanted.specialty ? wanted.only : [...(wanted.only ?? []), ...FOR_ADULTS];
  const language = languageIn(request.language);
  const { marksOf } = careTeamFor(call);
  // The sort is stable, so the 'best' order still decides between equals. Openness outweighs
  // rating: a doctor rated 2 who takes new patients comes before one rated 5 who doesn't.
  return inOrder(
    find({ ...wanted, from, only, miles: searchRange }).filter(({ provider }) => provider.person),
    'best',
  )
    .map(near => ({ near, ratingNumber: ratingOf(near, request) }))
    .sort((one, other) => takesNew(other.near) - takesNew(one.near) || other.ratingNumber - one.ratingNumber)
    .map(({ near, ratingNumber }) => ({
      ...entryOf(near, language),
      ...marksOf(near.provider.key),
      categoryCode: mainSpecialty(near.provider).category,
      languageCodes: near.provider.languages.flatMap(code => languages[code]?.[language] ?? []),
      ratingNumber,
    }));
}

const BEST = 3;

answer(doctorMatchOperations, {
  getMatchPcp: fieldsFor,
  getMatchSpecialities: fieldsFor,
  getMatchLanguageHours: ({ request }) => {
    const language = languageIn(request.language);
    return {
      providerLanguage: choicesOf(languages, language),
      gender: choicesOf({ M: words('Male', 'Hombre'), F: words('Female', 'Mujer') }, language),
      officeHours: choicesOf(hoursTexts, language),
    };
  },
  // With 5 matches found, the list and totalCount are both 3, and the flag is true.
  getMatchResults: call => {
    const found = matchesFor(call);
    const providerList = found.slice(0, BEST);
    return { providerList, totalCount: providerList.length, seeAllMatchesFlag: found.length > BEST };
  },
  // The range counts from 1 and includes both ends: 4 to 6 becomes slice(3, 6). Here totalCount is
  // the number found, not the number sent.
  getDoctorMatchSeeAllMatchesResults: call => {
    const found = matchesFor(call);
    const { start, end } = call.request;
    return { provider: { providerList: found.slice(start - 1, end), totalCount: found.length } };
  },
});
