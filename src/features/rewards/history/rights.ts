/** Whether the member may see something. The right to edit includes this. */
export const maySee = (right?: string) => right === 'edit' || right === 'view';
