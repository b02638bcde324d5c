/**
 * Where an image finds a picture that came as base64 text. An iPhone takes no line breaks in it, which many back ends
 * write.
 */
export const pictureAddress = (base64: string) => `data:image;base64,${base64.replace(/\s+/g, '')}`;
