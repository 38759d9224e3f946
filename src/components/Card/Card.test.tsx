/*
 * Renders `Card` with different shadows and checks the resulting `boxShadow`, in which defaults
 * fill whatever a shadow leaves out.
 */
import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { Card } from './Card';

// In the last row a blur of 8 becomes a radius of 16, and #0b6b3a becomes 11, 107, 58 with the
// default opacity of 0.2.
test.each([
  [undefined, { offsetX: 0, offsetY: 1, blurRadius: 2, color: 'rgba(0, 0, 0, 0.2)' }],
  [{ opacity: 0.16 }, { offsetX: 0, offsetY: 1, blurRadius: 2, color: 'rgba(0, 0, 0, 0.16)' }],
  [
    { color: '#0b6b3a', blur: 8, offsetY: 4 },
    { offsetX: 0, offsetY: 4, blurRadius: 16, color: 'rgba(11, 107, 58, 0.2)' },
  ],
])('the shadow %j is rendered as %j', async (shadowProps, shadow) => {
  await render(<Card testID="card" shadowProps={shadowProps} />);
  expect(StyleSheet.flatten(screen.getByTestId('card').props.style).boxShadow).toEqual([shadow]);
});
