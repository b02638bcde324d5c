import { createContext, useContext } from 'react';
import { useSelector } from 'react-redux';
import { getFindCareInit } from '@/care/selectors';
import { myCareTeam } from '@/care/state';

export interface Choosing {
  /** The member is looking for a primary care physician. */
  enableAddPCP?: boolean;
  /** The number on the contract of the relative whose physician this will be. Omitted for the member. */
  personNum?: string;
}

/** Passed on to the pages of other providers that open from this one. */
export const ChoosingContext = createContext<Choosing>({});

/** Whether the page was opened for another person on the plan. */
export function useIsForRelative() {
  const { personNum } = useContext(ChoosingContext);
  const own = useSelector(
    (root: object) =>
      myCareTeam.read(root).PeoplePickerValue?.value ?? getFindCareInit(root)?.demographicInfo?.personNo,
  );
  return personNum !== undefined && personNum !== own;
}
