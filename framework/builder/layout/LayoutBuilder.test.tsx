import { render, screen, userEvent } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { LayoutBuilder } from './LayoutBuilder';
import type { LayoutProps } from './layout-object';
import { responsiveEnhancer } from './responsive-enhancer';

const page = (...parts: Array<[type: string, props?: LayoutProps]>) => (
  <LayoutBuilder
    id="Root"
    type="Fragment"
    enhancer={responsiveEnhancer}
    childObjects={parts.map(([type, props], index) => ({ id: String(index), type, props }))}
  />
);

test('what nobody knows or what fails is missing alone, until editors have mended it', async () => {
  jest.spyOn(console, 'error').mockReturnValue();
  LayoutBuilder.registerComponent('PriceV1', ({ amount }) => <Text>{(amount as number).toFixed(2)}</Text>);
  await render(
    page(
      ['SerializableTextV7', { text: 'first' }],
      ['PriceV1', {}],
      ['PriceV2', { amount: 1 }],
      ['PriceV1', { amount: 2 }],
    ),
  );
  const texts = () => screen.getAllByText(/./).map(({ props }) => props.children);
  expect(texts()).toEqual(['first', '2.00']);
  await screen.rerender(page(['SerializableTextV7', { text: 'first' }], ['PriceV1', { amount: 3 }]));
  expect(texts()).toEqual(['first', '3.00']);
});

test('a component keeps its state when its page is loaded anew', async () => {
  LayoutBuilder.registerComponent('CounterV1', ({ name }) => {
    const [count, setCount] = useState(0);
    return <Text onPress={() => setCount(count + 1)}>{`${name} ${count}`}</Text>;
  });
  await render(page(['CounterV1', { name: 'old' }]));
  await userEvent.press(screen.getByText('old 0'));
  await screen.rerender(page(['CounterV1', { name: 'new' }]));
  expect(screen.getByText('new 1')).toBeOnTheScreen();
});
