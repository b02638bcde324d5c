import { type Operation, operationsOf } from '../operation';

const { get } = operationsOf('member');

export interface FeatureInitRequest {
  /** The path of the feature's services. */
  classRoute?:
    | '/claims'
    | '/accountmanagement'
    | '/mycareteam/careTeams'
    | '/pss/providers/lookup'
    | '/careplan'
    | '/dashboard/rewards'
    | '/ubyp';
}

/** What a feature needs to know before it opens, such as the rules for the member's contract. */
export interface FeatureInit {
  rules?: Record<string, unknown>;
  data?: Record<string, unknown>;
}

export const featureInitOperations = {
  getFeatureInit: get<FeatureInitRequest, FeatureInit>('{+classRoute}/init?{tx}'),
  getFeatureInitAlt: get<void, FeatureInit>('/dashboard/init?{tx}'),
} satisfies Record<string, Operation>;
