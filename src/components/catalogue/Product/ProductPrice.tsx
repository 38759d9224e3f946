/*
 * Lays out a price with its unit, and the old price struck through before it if there's a
 * discount. The two wrap onto separate lines when the row is too narrow.
 */
import { Container, type ContainerProps } from '@/components/Container/Container';
import { Text, type TextProps } from '@/components/Text/Text';
import { currency } from '@/utils/currency';

interface ProductPriceProps extends ContainerProps {
  price?: number | null;
  /** 0 means that there's no discount. */
  priceWithDiscount?: number | null;
  unitOfMeasurement?: { abbreviation?: string | null; fontSize?: TextProps['fontSize'] };
  /**
   * For the price that the shopper pays, discounted or not.
   */
  priceProps?: TextProps;
  /** For the price that is struck through. */
  withDiscountProps?: TextProps;
}

/**
 * Uses `||` rather than `??`, because a discounted price of 0 must fall back to the normal one.
 * With 10 and 8, it strikes through 10 and stresses 8; with 10 and 0, it shows just 10. Other
 * props come last and can override the row's layout.
 */
export const ProductPrice = ({
  price,
  priceWithDiscount,
  unitOfMeasurement,
  priceProps,
  withDiscountProps,
  ...props
}: ProductPriceProps) => (
  <Container
    flexDirection="row"
    flexWrap="wrap"
    alignItems="baseline"
    justifyContent="center"
    columnGap="t3/2"
    {...props}
  >
    {priceWithDiscount && price ? (
      <Text raw fontSize="md" color="gray.600" textDecoration="line-through" {...withDiscountProps}>
        {currency(price)}
      </Text>
    ) : null}
    <Container flexDirection="row" alignItems="baseline">
      <Text raw fontSize="lg" fontWeight="700" {...priceProps}>
        {currency(priceWithDiscount || price)}
      </Text>
      {unitOfMeasurement?.abbreviation ? (
        <Text raw fontSize={unitOfMeasurement.fontSize} color="gray.600">
          {`/${unitOfMeasurement.abbreviation}`}
        </Text>
      ) : null}
    </Container>
  </Container>
);
