import { useDispatch, useSelector } from 'react-redux';
import { useLanguage } from '@/member/useLanguage';
import { isPellar } from '@/themes/brand';
import { myCareTeam } from './state';

/** How events describe links in finding care. */
export const CARE_LINK = { link_type: 'medc button', medc_platform: isPellar ? 'pellar' : 'digital' };

/** The choices that led the member to a price. */
export interface CostTriage {
  category?: string;
  subCategory?: string;
  code?: string;
}

type Tell = (subCapability: string, subSubCapability?: string, about?: object) => unknown;

/** Reports the member's actions in finding care to the back end, with no details beyond those given. */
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

/** The same for pages about providers. Adds what the member is looking for, and near which place. */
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
