/** Who may change something also sees it. */
export const maySee = (right?: string) => right === 'edit' || right === 'view';
