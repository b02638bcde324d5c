/** The specialties whose office visits have a price, by the codes of the plan's own search. */
const SPECIALISTS = `003 A03 006 C02 098 035 C05 060 064 067 063 061 065 007 004 E03 R01 010 002 G04 G06 G03 009 040
  H01 H02 100 I01 I03 071 014 015 016 Z06 Z03 018 069 066 019 020 042 P01 P29 P09 P08 P20 P22 P10 P14 101 P16 P02 P27
  P03 P11 C09 P18 P30 P21 025 024 048 028 026 027 062 029 032 R02 031 S01 033 T01 034 V01 041 044 012 039`;
const PRIMARY_CARE = 'A02 008 001 038 011 P04';

/** The same for the search that includes costs, whose codes are numbers and ranges. One of them is in both lists. */
const EPS_SPECIALISTS = `8 9 14 26 34 43 51 63-68 71 79 84 86 92 94 96 99 100 101 106 107 108 118 121 136 139 152
  156 157 158 160 170 171 172 176 177 180-183 186 190-210 221 225 226 235 236 237 239 240 243 258 265 271 281 293 297
  299`;
const EPS_PRIMARY_CARE = '2 89 93 97 124 210';

const codesOf = (list: string) => new Set(list.split(/\s+/));

const numbersOf = (list: string) =>
  new Set(
    list.split(/\s+/).flatMap(entry => {
      const [first = 0, last = first] = entry.split('-').map(Number);
      return Array.from({ length: last - first + 1 }, (_none, index) => first + index);
    }),
  );

const byCode = { specialists: codesOf(SPECIALISTS), primaryCare: codesOf(PRIMARY_CARE) };
const byNumber = { specialists: numbersOf(EPS_SPECIALISTS), primaryCare: numbersOf(EPS_PRIMARY_CARE) };

/** Whose visits have a price with this specialty code: specialists', primary care doctors', or both. */
export const pricedAs = (code: string | number, useEps: boolean) =>
  useEps
    ? {
        isSpecialist: byNumber.specialists.has(Number(code)),
        isPrimaryCare: byNumber.primaryCare.has(Number(code)),
      }
    : {
        isSpecialist: byCode.specialists.has(String(code)),
        isPrimaryCare: byCode.primaryCare.has(String(code)),
      };
