/** Lets a failed query tell where it was made, and what stands on the screen in the words by which queries find it. */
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

const helpers = '@testing-library/react-native/dist/helpers';
type Errors = typeof import('@testing-library/react-native/dist/helpers/errors');

jest.doMock(`${helpers}/format-element`, () => ({
  ...jest.requireActual(`${helpers}/format-element`),
  formatJson: (screen: JsonNode) => outline(screen).join('\n'),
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
