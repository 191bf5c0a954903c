export type Unsubscribe = () => void;

/** A list of listeners that may come and go while an event is being told. */
export class Emitter<Event = void> {
  private readonly listeners = new Set<(event: Event) => void>();

  subscribe = (listener: (event: Event) => void): Unsubscribe => {
    // One function may be subscribed twice, and each subscription ends by itself.
    const entry = (event: Event) => listener(event);
    this.listeners.add(entry);
    return () => this.listeners.delete(entry);
  };

  emit = (event: Event): void => {
    for (const listener of [...this.listeners]) {
      if (this.listeners.has(listener)) listener(event);
    }
  };
}
