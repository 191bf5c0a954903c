/** Many phones keep a browser of 2022. The app uses of the language and the browser what that has, and these. */
const methods = {
  toSorted(this: unknown[], compare?: (one: unknown, other: unknown) => number) {
    return [...this].sort(compare);
  },
  toReversed(this: unknown[]) {
    return [...this].reverse();
  },
};

for (const [name, value] of Object.entries(methods)) {
  // Assigned, they would turn up among the entries of every list.
  if (!(name in Array.prototype)) Object.defineProperty(Array.prototype, name, { value });
}

URL.canParse ??= (url, base) => {
  try {
    return Boolean(new URL(url, base));
  } catch {
    return false;
  }
};

HTMLFormElement.prototype.requestSubmit ??= function () {
  this.dispatchEvent(new Event('submit', { bubbles: true, cancelable: true }));
};
