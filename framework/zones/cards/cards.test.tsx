/*
 * Builds a card from a document as the layout builder gets it, presses its links and compares the
 * addresses that reach the page's linking methods.
 */
import { LayoutBuilder } from '@framework/builder/layout/LayoutBuilder';
import { loadMembers } from '@framework/builder/layout/load-members';
import { PageHostContext } from '@framework/zones/page-host';
import { render, screen, userEvent } from '@testing-library/react-native';

test('a card shows all of its parts, even if they share an id, and each leads on', async () => {
  // Only watched, not silenced: React reports children with equal keys here, which the last check
  // would catch.
  const error = jest.spyOn(console, 'error');
  const opened: string[] = [];
  const linkingMethods = { handleDeepLink: ({ url }: { url: string }) => opened.push(url) };
  // Both slides get the id Image1 on purpose, so their ids can't serve as keys in the carousel.
  const slide = (href: string) => ({
    id: 'Image1',
    type: 'SerializableImage',
    props: { href, accessibilityLabel: href, source: { uri: 'https://images.example/a.jpg', width: 4 } },
  });
  const card = {
    id: 'View1',
    type: 'SerializableView',
    childObjects: [
      { id: 'Carousel1', type: 'Carousel', childObjects: ['/a', '/b'].map(slide) },
      { id: 'Button1', type: 'SerializableButton', props: { title: '/c', href: '/c' } },
      { id: 'Button2', type: 'SerializableButton', props: { title: 'Nowhere' } },
      { id: 'Text1', type: 'SerializableText', props: { childText: 'Words' } },
    ],
  };
  await loadMembers(card);
  await render(
    <PageHostContext value={{ linkingMethods }}>
      <LayoutBuilder {...card} />
    </PageHostContext>,
  );
  // The slides are found by their accessibility label, the button by its title; each equals its
  // address.
  for (const name of ['/a', '/b', '/c']) await userEvent.press(screen.getByRole('link', { name }));
  expect(opened).toEqual(['/a', '/b', '/c']);
  // Without an address there is no press handler, so the button keeps its role as a link but is
  // disabled.
  expect(screen.getByRole('link', { name: 'Nowhere' })).toBeDisabled();
  expect(screen.getByText('Words')).toBeOnTheScreen();
  expect(error).not.toHaveBeenCalled();
});
