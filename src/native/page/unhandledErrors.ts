interface Hermes {
  enablePromiseRejectionTracker?: (options: {
    allRejections: boolean;
    onUnhandled: (id: number, error: unknown) => void;
  }) => void;
}

/** Reports errors that no code has caught. What the system does about them stays as it is. */
export function onUnhandledError(listener: (error: unknown) => void) {
  const handle = ErrorUtils.getGlobalHandler();
  ErrorUtils.setGlobalHandler((error, isFatal) => {
    listener(error);
    handle(error, isFatal);
  });
  // During development React Native shows broken promises itself.
  if (__DEV__) return;
  const { HermesInternal } = globalThis as { HermesInternal?: Hermes };
  HermesInternal?.enablePromiseRejectionTracker?.({
    allRejections: true,
    onUnhandled: (_id, error) => listener(error),
  });
}
