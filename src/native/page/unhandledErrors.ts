interface Hermes {
  enablePromiseRejectionTracker?: (options: {
    allRejections: boolean;
    onUnhandled: (id: number, error: unknown) => void;
  }) => void;
}

/** Reports errors that no code has caught. The system still handles them as before. */
export function onUnhandledError(listener: (error: unknown) => void) {
  const handle = ErrorUtils.getGlobalHandler();
  ErrorUtils.setGlobalHandler((error, isFatal) => {
    listener(error);
    handle(error, isFatal);
  });
  // During development, React Native reports unhandled rejections itself.
  if (__DEV__) return;
  const { HermesInternal } = globalThis as { HermesInternal?: Hermes };
  HermesInternal?.enablePromiseRejectionTracker?.({
    allRejections: true,
    onUnhandled: (_id, error) => listener(error),
  });
}
