import { createContext, useContext } from 'react';
import { useSelector } from 'react-redux';
import { getFindCareInit } from '@/care/selectors';
import { myCareTeam } from '@/care/state';

export interface Choosing {
  /** The member is looking for a physician to see first. */
  enableAddPCP?: boolean;
  /** Whose physician it will be, when not the member's own: a number in the contract. */
  personNum?: string;
}

/** Goes along to every provider whose page opens from this one. */
export const ChoosingContext = createContext<Choosing>({});

/** Whether the page was opened for somebody else on the plan. */
export function useIsForRelative() {
  const { personNum } = useContext(ChoosingContext);
  const own = useSelector(
    (root: object) =>
      myCareTeam.read(root).PeoplePickerValue?.value ?? getFindCareInit(root)?.demographicInfo?.personNo,
  );
  return personNum !== undefined && personNum !== own;
}
