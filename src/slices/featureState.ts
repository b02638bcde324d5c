declare global {
  /** The state of features that code below them may read. Each feature declares its own beside its slice. */
  interface FeatureStates {}
}

/** Nothing, while the feature's code has not loaded. */
export const readFeature = <Name extends keyof FeatureStates>(
  root: object,
  name: Name,
): FeatureStates[Name] | undefined => (root as Partial<FeatureStates>)[name];
