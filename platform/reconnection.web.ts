const waiting = new Set<() => void>();

// A browser may tell of a connection a moment before requests get through. What fails in that moment waits as well.
window.addEventListener('online', () =>
  setTimeout(() => {
    for (const callback of waiting) callback();
    waiting.clear();
  }, 1000),
);

export function afterReconnection(callback: () => void) {
  waiting.add(callback);
}
