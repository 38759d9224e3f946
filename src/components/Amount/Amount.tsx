import type { ReactNode } from 'react';
import { Container } from '@/components/Container/Container';
import { Text } from '@/components/Text/Text';
import type { Color } from '@/theme';
import { currency } from '@/utils/currency';

interface AmountProps {
  value: number;
  color: Color;
  /** Rendered after the number. */
  children?: ReactNode;
}

/** Limits the system's font scaling, so that text this large still fits a narrow phone. */
const limitedScaling = { maxFontSizeMultiplier: 1.5 };

/** A screen's main sum of money: a small currency symbol and a large number. */
export function Amount({ value, color, children }: AmountProps) {
  const [symbol, number] = currency(value).split(' ');
  return (
    <Container flexDirection="row" flexWrap="wrap" alignItems="center" justifyContent="center" columnGap="t2">
      <Text raw {...limitedScaling} fontSize="xl" fontWeight="600" color={color}>
        {symbol}
      </Text>
      <Text raw {...limitedScaling} fontSize="5xl" fontWeight="700" color={color}>
        {number}
      </Text>
      {children}
    </Container>
  );
}
