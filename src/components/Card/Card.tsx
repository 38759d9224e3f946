import { processColor, type ColorValue } from 'react-native';
import { Container, type ContainerProps } from '@/components/Container/Container';

export interface CardShadow {
  blur?: number;
  color?: ColorValue;
  offsetX?: number;
  offsetY?: number;
  opacity?: number;
}

export type CardProps = ContainerProps & { shadowProps?: CardShadow };

/** A white card with a soft shadow. */
export function Card({ shadowProps = {}, style, ...props }: CardProps) {
  return (
    <Container borderRadius={5} p="t4" bg="white" {...props} style={[{ boxShadow: [shadowOf(shadowProps)] }, style]} />
  );
}

function shadowOf({ blur = 1, color = '#000', offsetX = 0, offsetY = 1, opacity = 0.2 }: CardShadow) {
  const rgb = Number(processColor(color)) & 0xffffff;
  const channels = [rgb >> 16, (rgb >> 8) & 255, rgb & 255];
  // A shadow's radius is half of what `boxShadow` calls its blur.
  return { offsetX, offsetY, blurRadius: 2 * blur, color: `rgba(${channels.join(', ')}, ${opacity})` };
}
