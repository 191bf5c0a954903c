import { render, screen } from '@testing-library/react-native';
import { Image, Pressable, Text, TextInput, View } from 'react-native';
import { reportError } from './crash-reporter';

test('a failed query says what it looked for, and what stands on the screen instead', async () => {
  await render(
    <View>
      <View style={[{ display: 'flex' }, { display: 'none' }]}>
        <Text>Another tab</Text>
      </View>
      <View aria-hidden>
        <Text>A covered screen</Text>
      </View>
      <Text role="heading">Your bag</Text>
      <View role="group" aria-label="Halo Tank">
        <Text>Halo Tank</Text>
        <Text>
          {'$'}
          {39}
        </Text>
        <Image aria-label="A tank" source={{}} />
      </View>
      <TextInput placeholder="Code" value="GIFT" />
      <Pressable role="button" disabled>
        <Text>Apply</Text>
      </Pressable>
    </View>,
  );
  expect(() => screen.getByText('Add')).toThrow(
    new Error(`Unable to find an element with text: Add

heading "Your bag"
group "Halo Tank" ("$39", Image "A tank")
TextInput "Code" with "GIFT"
disabled button "Apply"`),
  );
});

test('a failed query names what has made a screen fail, and where', async () => {
  await render(<Text>Something went wrong</Text>);
  reportError(new TypeError('No stores'));
  expect(() => screen.getByText('Bondi')).toThrow(
    /^.*Bondi\n\nA screen .*: TypeError: No stores \(platform.jest-screen\.test\.tsx:\d+\)\n\n"Something went wrong"$/,
  );
});
