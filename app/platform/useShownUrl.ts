/** The address under which an image view finds a file, be it on the server or waiting on this device. */
export const useShownUrl = (address: string): string | undefined => address;
