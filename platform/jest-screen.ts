/**
 * Lets a failed query tell where it was made, what has made a screen fail, and what stands there in the words by which
 * queries find it.
 */
import { relative } from 'node:path';
import type { JsonElement, JsonNode } from 'test-renderer';

/** Holds a tile with all that can be read on it. */
const LONGEST_LINE = 170;

const states = ['disabled', 'selected', 'checked', 'busy', 'expanded'];

/** Of another tab, or of a screen with one over it. */
function isHidden({ props }: JsonElement): boolean {
  const styles = [props.style].flat(Number.POSITIVE_INFINITY);
  return props['aria-hidden'] || styles.findLast((style) => style?.display)?.display === 'none';
}

const textOf = (node: JsonNode): string =>
  typeof node === 'string' ? node : node.children.map(textOf).join('');

/** Lines for a node and for what is in it. Texts that the label around them says as well are left out. */
function outline(node: JsonNode, labelAround = ''): string[] {
  if (typeof node === 'string') return labelAround.includes(node.trim()) ? [] : [`"${node.trim()}"`];
  if (isHidden(node)) return [];
  const { type, props } = node;
  const children = type === 'Text' ? [textOf(node)] : node.children;
  const role = props.role ?? props.accessibilityRole;
  const label = props['aria-label'] ?? props.accessibilityLabel ?? props.placeholder;
  const words = [label && `"${label}"`, props.value && `with "${props.value}"`].filter(Boolean);
  const marks = states.filter((state) => props[`aria-${state}`] ?? props.accessibilityState?.[state]);
  if (!role && words.length + marks.length === 0) {
    return children.flatMap((child) => outline(child, labelAround));
  }
  const name = [...marks, role ?? type, ...words].join(' ');
  const inner = ['image', 'img'].includes(role) ? [] : children.flatMap((child) => outline(child, label));
  if (inner.length < 2) return [[name, ...inner].join(' ')];
  const line = `${name} (${inner.join(', ')})`;
  return line.length > LONGEST_LINE ? [name, ...inner.map((part) => `  ${part}`)] : [line];
}

/** What the boundaries around screens have caught in this test, each with the place in the project that it comes from. */
function caughtErrors(): string[] {
  const { captureException } =
    jest.requireMock<typeof import('@sentry/react-native')>('@sentry/react-native');
  return jest.mocked(captureException).mock.calls.map(([error]) => {
    const places = (error instanceof Error && error.stack?.match(/[^\s(]+\.tsx?:\d+/g)) || [];
    const place = places.find((path) => !path.includes('node_modules'));
    return `A screen or a part of it has failed: ${error}${place ? ` (${relative('', place)})` : ''}\n`;
  });
}

const helpers = '@testing-library/react-native/dist/helpers';
type Errors = typeof import('@testing-library/react-native/dist/helpers/errors');

jest.doMock(`${helpers}/format-element`, () => ({
  ...jest.requireActual(`${helpers}/format-element`),
  formatJson: (screen: JsonNode) => [...caughtErrors(), ...outline(screen)].join('\n'),
}));

jest.doMock(`${helpers}/errors`, () => {
  const errors = jest.requireActual<Errors>(`${helpers}/errors`);
  return {
    ...errors,
    copyStackTraceIfNeeded: (error: Error, source: Error) => {
      errors.copyStackTraceIfNeeded(error, source);
      // The line of the test is of interest, not that of a helper it calls.
      error.stack = error.stack?.replace(/(\n +at .*)+?(?=\n +at .*\.test\.tsx?:)/, '');
    },
  };
});

/** How much of a wait goes by at once at most, in milliseconds. */
const STEP = 50;

// Nothing is drawn while the code of a screen is being loaded. On busy cores that alone can take longer than a wait may.
jest.doMock(`${helpers}/timers`, () => ({
  ...jest.requireActual(`${helpers}/timers`),
  setTimeout: (end: () => void, milliseconds: number) => {
    let left = milliseconds;
    const timer = setInterval(() => {
      left -= STEP;
      if (left > 0) return;
      clearInterval(timer);
      end();
    }, STEP);
    return timer;
  },
}));
