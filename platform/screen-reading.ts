// Phones lead their screen readers to a new screen by themselves.
export {};
