/*
 * Presses the title of a section and reads the outcome from the header's expanded state, the sign
 * beside the title and whether the content is hidden or absent.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Accordion, type AccordionProps } from './Accordion';

const header = () => screen.getByRole('button', { name: 'Care' });
/**
 * The accordion ignores a press whose target has the tag name INPUT; the empty default counts as
 * one on the title.
 */
const press = (target: unknown = {}) => fireEvent.press(header(), { target });

test('a press on the title opens and closes the section, one on a field in it does not', async () => {
  await render(<Accordion title="Care" content={<Text>Wash cold</Text>} disableAnimation />);
  expect(header()).toBeCollapsed();
  expect(screen.getByText('+', { includeHiddenElements: true })).toBeOnTheScreen();
  // Children stay mounted while the section is closed, so the query has to leave hidden elements
  // out.
  expect(screen.queryByText('Wash cold', { includeHiddenElements: false })).toBeNull();
  await press({ tagName: 'INPUT' });
  expect(header()).toBeCollapsed();
  await press();
  expect(header()).toBeExpanded();
  expect(screen.getByText('–', { includeHiddenElements: true })).toBeOnTheScreen();
  expect(screen.getByText('Wash cold', { includeHiddenElements: false })).toBeOnTheScreen();
});

test('a section that starts open stays as its reader left it', async () => {
  const renderContent = jest.fn(() => <Text>Drawn when open</Text>);
  const props: AccordionProps = { title: 'Care', renderContent };
  await render(<Accordion {...props} state="open" />);
  expect(screen.getByText('Drawn when open')).toBeOnTheScreen();
  await press();
  expect(screen.queryByText('Drawn when open')).toBeNull();
  // The `state` prop is read only on mounting, so passing "open" again doesn't reopen the section.
  await screen.rerender(<Accordion {...props} state="open" padding={1} />);
  expect(header()).toBeCollapsed();
});
