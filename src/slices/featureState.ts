declare global {
  /** Feature state that lower layers may read. Each feature declares its own beside its slice. */
  interface FeatureStates {}
}

/** Undefined until the feature's code has loaded. */
export const readFeature = <Name extends keyof FeatureStates>(
  root: object,
  name: Name,
): FeatureStates[Name] | undefined => (root as Partial<FeatureStates>)[name];
