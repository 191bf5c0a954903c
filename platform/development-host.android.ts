/** Android's emulator has an address of its own for the machine that it runs on. */
export const developmentHost = process.env.EXPO_PUBLIC_SANDBOX_URL ?? 'http://10.0.2.2:8888';
