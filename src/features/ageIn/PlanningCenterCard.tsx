import type { ComponentProps } from 'react';
import { useDispatch } from 'react-redux';
import { EligibiltyProgram } from '@/components/cards/EligibiltyProgram';
import { useGoToPage } from '@/links/useGoToPage';
import { recordTime } from '@/services/recordTime';
import { ageInModule } from './state';

type Card = ComponentProps<typeof EligibiltyProgram>;

interface PlanningCenterCardProps extends Pick<Card, 'imageName' | 'fillsRow'> {
  /** The texts of the card. Without them, the card is hidden, because the member isn't about to join Medicare. */
  data: Card['data'] | null | undefined;
  /** The page with this card, for logging visits. */
  page: { capability: string; subCapability: string };
  /** The same page, as events for links name it. */
  type: string;
}

/** A link to the planning center, for members who will soon have Medicare. */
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
