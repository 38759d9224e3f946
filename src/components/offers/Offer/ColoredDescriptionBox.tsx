/*
 * Renders a text in a rounded box, in the light mode of the product cards' colours.
 */
import { Container, type ContainerProps } from '@/components/Container/Container';
import { Text } from '@/components/Text/Text';
import { useTheme } from '@/theme';

/**
 * The container props are spread last, so a caller can override defaults such as `px`.
 */
type ColoredDescriptionBoxProps = ContainerProps & { text: string; numberOfLines?: number };

/** A coloured pill that says what an offer gives besides its price. */
export function ColoredDescriptionBox({ text, numberOfLines, ...props }: ColoredDescriptionBoxProps) {
  const scheme = { ...useTheme().components.productCards, schemeMode: 'light' } as const;
  // Without this, an empty text would leave an empty pill, visible through its padding.
  if (!text) return null;
  return (
    <Container {...scheme} borderRadius={24} px="t2" py="t1/2" alignItems="center" {...props}>
      <Text raw {...scheme} fontSize="xs" textAlign="center" numberOfLines={numberOfLines}>
        {text}
      </Text>
    </Container>
  );
}
