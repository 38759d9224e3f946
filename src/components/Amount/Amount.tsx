import type { ReactNode } from 'react';
import { Container } from '@/components/Container/Container';
import { Text } from '@/components/Text/Text';
import type { Color } from '@/theme';
import { currency } from '@/utils/currency';

interface AmountProps {
  value: number;
  color: Color;
  /** Stands behind the figures. */
  children?: ReactNode;
}

/** Figures that are large already grow no further than a narrow phone is wide. */
const large = { maxFontSizeMultiplier: 1.5 };

/** The sum that a screen is about: large figures behind a small symbol. */
export function Amount({ value, color, children }: AmountProps) {
  const [symbol, figures] = currency(value).split(' ');
  return (
    <Container flexDirection="row" flexWrap="wrap" alignItems="center" justifyContent="center" columnGap="t2">
      <Text raw {...large} fontSize="xl" fontWeight="600" color={color}>
        {symbol}
      </Text>
      <Text raw {...large} fontSize="5xl" fontWeight="700" color={color}>
        {figures}
      </Text>
      {children}
    </Container>
  );
}
