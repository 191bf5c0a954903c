import { type Part, startPages } from '@framework/zones/in-tests';
import { screen } from '@testing-library/react-native';

const { sandbox, openPage } = startPages();

test.each(['SerializableImage', 'SerializableBackgroundImage'])(
  'a %s whose address follows the page’s data is asked for over https alone',
  async (type) => {
    const draw = async (source: string) => {
      const picture: Part = [type, { source, accessibilityLabel: 'Map' }];
      await openPage([['RoutingZone', {}, picture]], { query: { of: 'Ada' } });
      return (await screen.findByLabelText('Map')).props.source.uri;
    };
    expect(await draw('https://maps.example/{{ query.of }}')).toBe('https://maps.example/Ada');
    expect(await draw('//maps.example/{{ query.of }}')).toBe('https://maps.example/Ada');
    expect(await draw('/maps/{{ query.of }}')).toBe(`${sandbox.url}/maps/Ada`);
    expect(await draw('http://maps.example/{{ query.of }}')).toBeUndefined();
    expect(await draw('http://maps.example/all')).toBe('http://maps.example/all');
  },
);
