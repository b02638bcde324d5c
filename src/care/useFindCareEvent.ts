import { useDispatch, useSelector } from 'react-redux';
import { useLanguage } from '@/member/useLanguage';
import { isPellar } from '@/themes/brand';
import { myCareTeam } from './state';

/** How the statistics know the links on the way to care. */
export const CARE_LINK = { link_type: 'medc button', medc_platform: isPellar ? 'pellar' : 'digital' };

/** How the member came to a price: the steps that they chose on the way. */
export interface CostTriage {
  category?: string;
  subCategory?: string;
  code?: string;
}

type Tell = (subCapability: string, subSubCapability?: string, about?: object) => unknown;

/** Tells the back end what a member does on the way to care, and no more about it than is given. */
export function useFindCareEvent(): Tell {
  const dispatch = useDispatch();
  const language = useLanguage();
  return (subCapability, subSubCapability, about) =>
    dispatch(
      myCareTeam.actions.postEventRequest({
        capability: 'FIND_CARE',
        subCapability,
        subSubCapability,
        language,
        ...(about && { additionalAttributes: about }),
      }),
    );
}

/** The same on pages about providers, with what the member looks for there, and near which place. */
export function useWantedEvent({ category, subCategory }: CostTriage = {}): Tell {
  const tell = useFindCareEvent();
  const procedure = useSelector((root: object) => myCareTeam.read(root).ChangeSelectedSpecialistType?.label);
  const providerAddress = useSelector(
    (root: object) => myCareTeam.read(root).ChangeSelectedLocation?.address,
  );
  const wanted = {
    procedureCategory: category,
    procedureSubCategory: subCategory,
    condition: category,
    procedure,
    providerAddress,
  };
  return (subCapability, subSubCapability, about) =>
    tell(subCapability, subSubCapability, { ...wanted, ...about });
}
