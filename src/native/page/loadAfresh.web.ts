const PLACE = 'leftByPage';

/** Keeps what the app needs after the browser has loaded it afresh. */
export const leaveForPage = (left: object) => sessionStorage.setItem(PLACE, JSON.stringify(left));

export function takeLeft<Left extends object>(): Left | undefined {
  const left = sessionStorage.getItem(PLACE);
  sessionStorage.removeItem(PLACE);
  return left ? JSON.parse(left) : undefined;
}
