import { File } from 'expo-file-system';

/** The content of a file on the device. */
export const readBase64 = (address: string): Promise<string> => new File(address).base64();

/** In bytes. */
export const sizeOfFile = async (address: string): Promise<number> => new File(address).size;
