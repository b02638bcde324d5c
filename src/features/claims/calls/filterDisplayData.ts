/*
 * Turns the answers that carry filter options into one shape, FilterDisplayData, in which the
 * options start unselected. Both exported functions go through sharedChoices for the five common
 * sections, and choices wraps the single values. Claims add an appeals section and the lists with
 * counts, which stay absent for appeals and authorizations. An answer without data gives empty
 * sections instead of an error.
 */
import type { DecidedFilterChoices } from '@/services/member/appeals';
import type { ClaimFilterChoices, FilterChoices } from '@/services/member/claims';
import type { Envelope, ServiceResponse } from '@/services/response';

type Choice<Field extends string> = Record<Field, string> & { selected: boolean };

interface SharedChoices {
  planYear: Choice<'year'>[];
  planType: Choice<'planType'>[];
  providers: Choice<'providerName'>[];
  members: Choice<'members'>[];
  status: Choice<'status'>[];
}

/** The options by which a list can be filtered. */
export interface FilterDisplayData extends SharedChoices, Partial<ClaimChoices> {}

interface ClaimChoices
  extends Required<Pick<ClaimFilterChoices, 'membersWithCount' | 'providersWithCount' | 'typesWithCount'>> {
  appeals: Choice<'appeals'>[];
}

/**
 * A computed key loses its literal type, hence the cast. choices('year', ['2023']) gives [{ year:
 * '2023', selected: false }], and a list left out gives [].
 */
const choices = <Field extends string>(field: Field, values: readonly string[] = []) =>
  values.map(value => ({ [field]: value, selected: false }) as Choice<Field>);

const sharedChoices = (data: FilterChoices, members?: string[]): SharedChoices => ({
  planYear: choices('year', data.planYear),
  planType: choices('planType', data.type),
  providers: choices('providerName', data.providers),
  members: choices('members', members),
  status: choices('status', data.status),
});

export function claimFilterData({ data }: ServiceResponse<Envelope<ClaimFilterChoices>>): FilterDisplayData {
  // Claims name their members in membersWithCount, so the names are taken from there, while the
  // list itself is passed on too.
  const { appeals, membersWithCount = [], providersWithCount = [], typesWithCount = [] } = data?.data ?? {};
  return {
    ...sharedChoices(
      data?.data ?? {},
      membersWithCount.map(({ name }) => name),
    ),
    appeals: choices('appeals', appeals),
    membersWithCount,
    providersWithCount,
    typesWithCount,
  };
}

/** For appeals and authorizations. */
export const decidedFilterData = ({
  data,
}: ServiceResponse<Envelope<DecidedFilterChoices>>): FilterDisplayData =>
  sharedChoices(data?.data ?? {}, data?.data?.members);
