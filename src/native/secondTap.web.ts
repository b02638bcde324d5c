/** Browsers count the taps at one place themselves. */
export const isSecondTap = ({ nativeEvent }: { nativeEvent: object }) =>
  'detail' in nativeEvent && Number(nativeEvent.detail) > 1;
