/*
 * Builds three stories of one component and checks how storiesOf merges shared and own fields,
 * names the stories, and derives their logged callbacks and editors.
 */
import { storiesOf } from './catalogue';

const Card = () => null;
const [basic, tall, still] = storiesOf(
  'Card',
  {
    title: 'Atoms/Card',
    component: Card,
    args: { children: 'a card', label: 'one', isOpen: false, height: 1, titleColor: 'black', endDate: '2030-01-31' },
    argTypes: { bg: { type: 'string' }, onPress: { action: 'pressed the card' } },
    parameters: { controls: { exclude: ['children'] } },
  },
  {
    Basic: {},
    TallOne: { args: { height: 9 }, parameters: { layout: 'fullscreen' } },
    Still: { args: { onPress: undefined } },
  },
);

test("merges a story's fields into those that all of them share", () => {
  expect(basic).toMatchObject({ path: 'Card/Basic', title: 'Atoms/Card', name: 'Basic', layout: undefined });
  expect(tall).toMatchObject({ path: 'Card/TallOne', name: 'Tall One', layout: 'fullscreen' });
  // Args merge key by key: the own height 9 replaces 1, and the shared ones stay.
  expect(tall!.args).toEqual({ ...basic!.args, height: 9 });
  expect(tall!.actions).toEqual({ onPress: 'pressed the card' });
  expect(still!.actions).toEqual({});
});

test('picks an editor by the type of each prop, except for excluded ones', () => {
  const editors = {
    label: 'string',
    isOpen: 'boolean',
    height: 'number',
    titleColor: 'color',
    endDate: 'date',
    bg: 'string',
  };
  // Kinds come from the merged args, such as number for 9. The type in argTypes supplies bg, which
  // has no arg; onPress has neither, so it gets no editor.
  expect(tall!.editors).toEqual(editors);
});
