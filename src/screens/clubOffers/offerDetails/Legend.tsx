/*
 * Prints the conditions of the current offer line by line; the text serves as React key, so the
 * lines of one offer must differ.
 */
import { Container } from '@/components/Container/Container';
import { useOffer } from '@/components/offers/Offer/OfferProvider';
import { Text } from '@/components/Text/Text';
import { legendOf } from './legendLines';

export const Legend = () => (
  <Container>
    {legendOf(useOffer().item).map((line) => (
      <Text key={line} raw color="gray.500">
        {line}
      </Text>
    ))}
  </Container>
);
