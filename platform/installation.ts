/** Tells installations of the app apart where secrets outlive them. Android deletes both together. */
export const getInstallation = async (): Promise<string | undefined> => undefined;
