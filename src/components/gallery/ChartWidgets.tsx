import { formatMoney } from '@/format/money';
import { Card } from '../cards/Card';
import { Donut } from '../charts/Donut';
import { LineGraph } from '../charts/LineGraph';
import { SegmentBar } from '../charts/SegmentBar';
import { AppText } from '../text/AppText';

const spent = [0, 35, 35, 260, 410, 980, 1125].map((value, month) => ({ at: month / 11, value }));
const months = [
  { at: 0, text: 'Jan' },
  { at: 3 / 11, text: 'Apr' },
  { at: 7 / 11, text: 'Aug' },
  { at: 1, text: 'Dec' },
];
const dollars = (value: number) => formatMoney(value, { cents: 'never' });

export function ChartWidgets() {
  return (
    <>
      <Card style={{ gap: 8 }}>
        <AppText variant="bodyBold">Deductible</AppText>
        {[
          [[1125], 1500],
          [[1125, 200], 1500],
          [[0], 1500],
          [[1800, 100], 1500],
          [[20], 0],
        ].map(([values, limit]) => (
          <SegmentBar key={`${values}`} values={values as number[]} limit={limit as number} />
        ))}
        <AppText variant="bodyBold">Physical therapy</AppText>
        <SegmentBar inPieces values={[7]} limit={30} label="7 of 30 visits" />
        <SegmentBar inPieces values={[0]} limit={0} label="No visits" />
      </Card>
      {[1125, 0, 2000].map(value => (
        <Donut key={value} values={[value]} limit={1500} label={`${dollars(value)} of $1,500 spent`}>
          <AppText variant="amountLarge">{dollars(value)}</AppText>
          <AppText variant="note">spent</AppText>
        </Donut>
      ))}
      <LineGraph
        points={spent}
        axisLabels={months}
        write={dollars}
        label="You have spent $1,125 since January"
      />
      <LineGraph points={[]} axisLabels={months} write={dollars} label="Nothing spent" />
    </>
  );
}
