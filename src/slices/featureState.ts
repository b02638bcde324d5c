declare global {
  /** What rooms below the features know of their state. Whose it is declares it beside its slice. */
  interface FeatureStates {}
}

/** Nothing, while the feature's code has not loaded. */
export const readFeature = <Name extends keyof FeatureStates>(
  root: object,
  name: Name,
): FeatureStates[Name] | undefined => (root as Partial<FeatureStates>)[name];
