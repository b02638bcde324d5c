import type { ComponentProps } from 'react';
import { useDispatch } from 'react-redux';
import { EligibiltyProgram } from '@/components/cards/EligibiltyProgram';
import { useGoToPage } from '@/links/useGoToPage';
import { recordTime } from '@/services/recordTime';
import { ageInModule } from './state';

type Card = ComponentProps<typeof EligibiltyProgram>;

interface PlanningCenterCardProps extends Pick<Card, 'imageName' | 'fillsRow'> {
  /** Members who are not about to have Medicare get no words, and no card. */
  data: Card['data'] | null | undefined;
  /** The page that the card stands on, as visits are counted. */
  page: { capability: string; subCapability: string };
  /** The same page, as links count it. */
  type: string;
}

/** The way to the planning center, for members who will soon have Medicare. */
export function PlanningCenterCard({ data, page, type, ...look }: PlanningCenterCardProps) {
  const dispatch = useDispatch();
  const goToPage = useGoToPage();
  const recordVisit = () =>
    dispatch(
      ageInModule.actions.postAgeInRecordEventRequest({
        ...page,
        subSubCapability: 'VISIT_PLANNING_CENTER',
        eventRecordTimestamp: recordTime(),
      }),
    );
  return data ? (
    <EligibiltyProgram
      {...look}
      data={data}
      goToMedicarePage={link => goToPage({ on: 'card', link, type })}
      postAgeInMedc={recordVisit}
    />
  ) : null;
}
