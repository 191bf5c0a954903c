/** Names the installation of the app that is running, where the system keeps secrets of earlier ones. Android doesn't. */
export const getInstallation = async (): Promise<string | undefined> => undefined;
