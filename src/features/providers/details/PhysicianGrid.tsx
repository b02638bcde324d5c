/*
 * Draws one hospital's card: its name, a row for each department with a known code, and its
 * position if there are several hospitals. Codes are turned into text keys through `DEPARTMENTS`,
 * and a department whose code isn't there is skipped without a trace. The caller supplies the
 * position and the total, as this component sees only one hospital.
 */
import CircleHelp from 'lucide-react-native/icons/circle-question-mark';
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { StateMark } from '@/components/text/StateMark';
import { useRoomFor } from '@/components/text/useRoomFor';
import { useTexts } from '@/member/texts';
import type { HospitalDepartment } from '@/services/member/providerRecords';
import { fill } from '@/texts/fill';
import { colors } from '@/themes/colors';

/** The texts for the back end's department codes. */
const DEPARTMENTS = {
  PAT: 'pathologyTitle',
  INT: 'intesiveVisitTitle',
  ER: 'emergencyTitle',
  RAD: 'radiologyTitle',
  NE: 'neonatalTitle',
  AN: 'anesthesiologyTitle',
} as const;

/**
 * Narrows the type as well, which lets `DEPARTMENTS[department]` be used as a text key. A missing
 * code arrives as an empty string and is refused.
 */
const isKnown = (code: string): code is keyof typeof DEPARTMENTS => code in DEPARTMENTS;

interface PhysicianGridProps {
  /** The name of the hospital. */
  network: string;
  departments: readonly HospitalDepartment[];
  /**
   * Shown only when `total` is above 1: a place of 2 and a total of 3 fill the line below the
   * rows, while a single hospital gets no such line.
   */
  place: number;
  total: number;
}

/** The departments of one hospital, and whether they are in the same network as the hospital. */
export function PhysicianGrid({ network, departments, place, total }: PhysicianGridProps) {
  const texts = useTexts('providerSearch');
  // Both columns share this style, so the marks line up from row to row.
  const room = useRoomFor(120);
  // A department that isn't marked as in the network is called unknown, not outside: false and a
  // missing value both give the waiting mark with the question icon.
  return (
    <View style={styles.grid}>
      <AppText variant="bodyBold">{network}</AppText>
      {departments.map(({ department = '', isInNetwork }) =>
        isKnown(department) ? (
          <View key={department} accessible style={styles.row}>
            <AppText style={room}>{texts[DEPARTMENTS[department]]}</AppText>
            <View style={room}>
              <StateMark is={isInNetwork ? 'good' : 'waiting'} icon={isInNetwork ? undefined : CircleHelp}>
                {isInNetwork ? texts.departmentCovered : texts.departmentUnknown}
              </StateMark>
            </View>
          </View>
        ) : null,
      )}
      {total > 1 ? (
        <AppText variant="note" centered>
          {fill(texts.hospitalOf, { place, total })}
        </AppText>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { gap: 6 },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: 10,
    paddingVertical: 4,
    borderTopWidth: 1,
    borderTopColor: colors.listSeparatorPrimary,
  },
});
