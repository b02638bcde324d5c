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

/** Tells the back end what a member does on the way to care, and what they look for there. */
export function useFindCareEvent(costTriageValue?: CostTriage) {
  const dispatch = useDispatch();
  const language = useLanguage();
  const procedure = useSelector((root: object) => myCareTeam.read(root).ChangeSelectedSpecialistType?.label);
  const providerAddress = useSelector(
    (root: object) => myCareTeam.read(root).ChangeSelectedLocation?.address,
  );
  const { category, subCategory: procedureSubCategory } = costTriageValue ?? {};
  const wanted = {
    procedureCategory: category,
    procedureSubCategory,
    condition: category,
    procedure,
    providerAddress,
  };
  return (subCapability: string, subSubCapability?: string, more?: object) =>
    dispatch(
      myCareTeam.actions.postEventRequest({
        capability: 'FIND_CARE',
        subCapability,
        subSubCapability,
        language,
        additionalAttributes: { ...wanted, ...more },
      }),
    );
}
