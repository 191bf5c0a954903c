/** Where a phone or its simulator finds the sandbox on the developer's machine. */
export const developmentHost = process.env.EXPO_PUBLIC_SANDBOX_URL ?? 'http://localhost:8888';
