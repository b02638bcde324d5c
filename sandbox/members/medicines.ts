type Condition = 'diabetes' | 'heart_health';

interface Medicine {
  name: string;
  dosage: string;
  /** Until the next refill. */
  days: number;
  /** The illness that it is for. */
  treats?: Condition;
}

const taken = (name: string, dosage: string, days: number, treats?: Condition): Medicine => ({
  name,
  dosage,
  days,
  treats,
});

/** Of the plan's owner, by contract number. All others don't take any. */
const MEDICINES: Readonly<Record<string, readonly Medicine[]>> = {
  C1001: [
    taken('Metformin', '500 mg', 12, 'diabetes'),
    taken('Lisinopril', '10 mg', 20, 'heart_health'),
    taken('Atorvastatin', '20 mg', 27),
    taken('Vitamin D', '1000 IU', 40),
  ],
  C1002: [taken('Amlodipine', '5 mg', 9, 'heart_health'), taken('Levothyroxine', '50 mcg', 33)],
};

export const medicinesOf = (contract = '') => MEDICINES[contract] ?? [];

/** Advice about an illness is only for people who are treated for it. */
export const isTreatedFor = (contract: string | undefined, condition: string) =>
  medicinesOf(contract).some(({ treats }) => treats === condition);
