// Phones lead their screen readers and keyboards from screen to screen by themselves.
export {};
