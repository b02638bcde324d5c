export const showAddress = (address: string) => history.replaceState(history.state, '', address);
