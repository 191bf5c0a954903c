/*
 * Renders each trigger under a page host whose handlers write to one shared array, presses it, and
 * compares what arrived there. Every row states the trigger, its props, the host and the calls
 * expected, with an empty list where a press must do nothing. The last test reads the data that a
 * LocalDynamicDataZone gives its children.
 */
import { useData } from '@framework/data-binding';
import { type PageHost, PageHostContext } from '@framework/zones/page-host';
import { render, screen, userEvent } from '@testing-library/react-native';
import type { ComponentType, PropsWithChildren } from 'react';
import { Text } from 'react-native';
import { BackTrigger, LinkTrigger, LocalDynamicDataZone } from './members';

const calls: unknown[] = [];
/**
 * Puts the host's name before what a handler was given, so a row can tell the page's links from
 * those set on the trigger.
 */
const linksOf = (host: string) => ({
  handleDeepLink: ({ url }: { url: string }) => calls.push([host, url]),
  handleBackPress: (...given: unknown[]) => calls.push([host, ...given]),
});

/**
 * Asks for an indexed value where no repeater surrounds the link, so resolving it fails.
 */
const unknown = {
  _tag: 'MergeField',
  pipes: [],
  value: { _tag: 'Root', dataContext: { _tag: 'IndexedContext', value: 9 }, paths: [] },
};
/**
 * The literal part survives and the failed one becomes "!error", hence "/size/!error".
 */
const bound = [{ _tag: 'StringLiteral', value: '/size/', pipes: [] }, unknown];
const page: PageHost = { linkingMethods: linksOf('page') };

test.each<[string, ComponentType<PropsWithChildren<object>>, object, PageHost, unknown[]]>([
  ['a link', LinkTrigger, { href: '/bag' }, page, [['page', '/bag']]],
  ['a link with a part that fails', LinkTrigger, { href: bound }, page, [['page', '/size/!error']]],
  [
    'a link with links of its own',
    LinkTrigger,
    { href: '/bag', linkingMethods: linksOf('feed') },
    page,
    [['feed', '/bag']],
  ],
  ['a link for a new tab', LinkTrigger, { href: '/bag', openInNewTab: true }, page, []],
  ['a link to nowhere', LinkTrigger, {}, page, []],
  ['a link on its own', LinkTrigger, { href: '/bag' }, {}, []],
  ['a way back', BackTrigger, {}, page, [['page']]],
  ['a way back on its own', BackTrigger, {}, {}, []],
])('%s is pressed', async (_, Trigger, props, host, expected) => {
  // Emptied in place, since the handlers hold on to this same array across rows.
  calls.length = 0;
  await render(
    <PageHostContext value={host}>
      <Trigger {...props}>
        <Text>Go</Text>
      </Trigger>
    </PageHostContext>,
  );
  await userEvent.press(screen.getByText('Go'));
  expect(calls).toEqual(expected);
});

test('a page is told what it asks for, and a name where nothing is known', async () => {
  const told = jest.fn();
  const Reader = () => told(useData());
  const data = { firstName: 'Ada', city: null, email: 'ada@solvane.example' };
  await render(
    <LocalDynamicDataZone localDynamicData={data} localDynamicDataKeys={['firstName', 'city', 'constructor']}>
      <Reader />
    </LocalDynamicDataZone>,
  );
  // The email is held but not asked for, null counts as known, and "constructor", though inherited
  // by every object, gets its name.
  expect(told).toHaveBeenLastCalledWith({ firstName: 'Ada', city: null, constructor: 'constructor' });
});
