/**
 * The address of a picture that came as base64 text. iPhones don't accept line breaks in it, which many back
 * ends write.
 */
export const pictureAddress = (base64: string) => `data:image;base64,${base64.replace(/\s+/g, '')}`;
