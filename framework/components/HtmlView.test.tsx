/*
 * Renders small pieces of HTML and compares the lines of text that come out, then presses a link.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { Text } from 'react-native';
import { HtmlView } from './HtmlView';

/** The texts that stand below each other. */
const lines = () =>
  screen.container
    .queryAll(({ type, parent }) => type === 'Text' && parent?.type !== 'Text')
    .map((text) => {
      // Joins nested texts into one string, since bold or linked words are Text elements inside
      // their line.
      const read = (node: typeof text | string): string =>
        typeof node === 'string' ? node : node.children.map(read).join('');
      return read(text);
    });

// The cases cover collapsed white space, line breaks, nested lists, table cells, skipped scripts
// and an element named like an object's built-in property.
test.each([
  ['<div>\n  <p>High <b>rise</b>,\n  soft</p>\n</div>', ['High rise, soft']],
  [
    '<ul><li>Soft</li>\n<li>Light</li></ul><br /></br>Made of<br>\n cotton',
    ['Soft', 'Light', 'Made of\ncotton'],
  ],
  ['<li>Fabric<ul><li>Cotton</li></ul></li>', ['Fabric\nCotton']],
  ['<table><tr><th>Size</th><td>S &amp; M</td></tr></table>', ['Size', 'S & M']],
  ['<script>alert(1)</script><style>p { color: red }</style><!-- new --> <constructor>Text', ['Text']],
])('%s reads %j', async (html, expected) => {
  // With a renderer for li, a nested list stays within the text of its outer item:
  // "Fabric\nCotton" is one line here, not two.
  await render(<HtmlView html={html} renderElement={{ li: (text) => <Text>{text}</Text> }} />);
  expect(lines()).toEqual(expected);
});

test('a link tells where it leads, and what it says', async () => {
  const onLinkPress = jest.fn();
  await render(
    <HtmlView html='<p><a href="/faq.html">Any <i>questions</i>?</a></p>' onLinkPress={onLinkPress} />,
  );
  await userEvent.press(screen.getByRole('link'));
  expect(onLinkPress).toHaveBeenCalledWith('/faq.html', 'Any questions?');
});
