let lastSent: Promise<unknown> = Promise.resolve();

/**
 * The SDKs have native parts, which a browser hasn't. There each call of one is told to the server that the
 * page came from, one after the other, where a test or a curious developer can read them.
 */
export const sdkCalls =
  (sdk: 'analytics' | 'marketing' | 'social' | 'geolocation' | 'crashes') =>
  (call: string, ...args: unknown[]): void => {
    const send = () =>
      fetch(`/_sdk/${sdk}`, {
        method: 'POST',
        headers: { 'Content-Type': 'application/json' },
        body: JSON.stringify({ call, args }),
        // Lets a call out that is made while the page is being left.
        keepalive: true,
      });
    // Nothing in the app depends on the record, and to report a failure of it would only call it again.
    lastSent = lastSent.then(send).catch(() => {});
  };
