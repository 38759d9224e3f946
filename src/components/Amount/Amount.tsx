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

/** The sum that a screen is about: large figures behind a small symbol. */
export function Amount({ value, color, children }: AmountProps) {
  const [symbol, figures] = currency(value).split(' ');
  return (
    <Container flexDirection="row" alignItems="center" justifyContent="center" gap="t2">
      <Text raw fontSize="xl" fontWeight="600" color={color}>
        {symbol}
      </Text>
      <Text raw fontSize="5xl" fontWeight="700" color={color}>
        {figures}
      </Text>
      {children}
    </Container>
  );
}
