/*
 * Draws a product card and ties it to the cart. The cart binding yields the selected variant and
 * the cart item, and from these come the prices, the special price texts and the quantity that the
 * stepper starts from. Changes go back through the same binding, so the card holds no quantity or
 * variant itself. The variant menu, the tip and the stepper are siblings of the large button, laid
 * over it with absolute positions that depend on the image's height.
 */
import { StyleSheet } from 'react-native';
import { Container } from '@/components/Container/Container';
import { Text } from '@/components/Text/Text';
import { Touchable } from '@/components/Touchable/Touchable';
import { useNavigator } from '@/hooks/useNavigator';
import type { CartProduct } from '@/state/cart/CartContext';
import { useProductPrices } from '@/state/cart/prices';
import { useProductCartItem } from '@/state/cart/useProductCartItem';
import { AddToCartButton } from '../AddToCartButton/AddToCartButton';
import { stepsOf } from '../AddToCartButton/steps';
import { VariantSelect } from '../VariantSelect/VariantSelect';
import { CARD_IMAGE_HEIGHT, ProductImage } from './ProductImage';
import { ProductExpirationTag } from './ProductExpirationTag';
import { ProductPrice } from './ProductPrice';
import { ProductTags } from './ProductTags';
import { SpecialProductTip } from './SpecialProductTip';
import { specialPriceTexts } from './wording';

const INSET = 12;
/**
 * 12 + 120 - 8 = 124: the stepper starts 8 above the image's lower edge, which is at 132. The
 * name's top margin and the expiry tag's position are matched to this, so change them together.
 */
const STEPPER_TOP = INSET + CARD_IMAGE_HEIGHT - 8;

/** A product card. Its controls are in front of the card's button, not inside it, because buttons can't be nested. */
export function Product({ product }: { product: CartProduct }) {
  const { navigate } = useNavigator();
  // The one link to the cart: prices, variant menu and stepper must share this binding, or they
  // could disagree about the selected variant.
  const binding = useProductCartItem(product);
  const { selectedVariant } = binding;
  // 0 when the product isn't in the cart. The stepper then uses its first step, and the expiry tag
  // may show; above 0 the tag gives way to the stepper's bar.
  const quantity = binding.cartItem?.quantity ?? 0;
  const prices = useProductPrices(product, binding);
  // Spread into the stepper before `firstStep`, so that a product's `priorityQuantity` wins over
  // the usual first step. A `priorityQuantity` of 0 or null leaves the usual one.
  const steps = stepsOf(product);
  const hasVariants = Boolean(product.variants?.length);

  return (
    <Container style={styles.card} bg="white" testID={`productCard${product.id}`}>
      <Touchable
        testID={`productItem${product.id}`}
        accessibilityLabel={undefined}
        style={styles.content}
        onPress={() => navigate('product_details', { id: product.id })}
      >
        <ProductImage imageUrl={product.image} />
        <Text raw numberOfLines={2} fontSize="xs" textAlign="center" style={styles.name}>
          {product.name}
        </Text>
        <ProductPrice
          {...prices}
          unitOfMeasurement={{ abbreviation: steps.unitOfMeasurement, fontSize: 'xs' }}
          priceProps={{ fontSize: 'md' }}
          withDiscountProps={{ fontSize: 'sm' }}
        />
        {specialPriceTexts(product, selectedVariant).map((text, index) => (
          <Text key={index} raw fontSize="xs" color="gray.600" textAlign="center">
            {text}
          </Text>
        ))}
        {product.expirationDate ? (
          <Container style={styles.expiry}>
            <ProductExpirationTag date={product.expirationDate} qtInCart={quantity} type="card" />
          </Container>
        ) : null}
      </Touchable>
      {hasVariants || product.discount || product.quantityDescription ? (
        <Container style={styles.badges}>
          {hasVariants && (
            <VariantSelect
              product={product}
              selectedVariant={selectedVariant}
              onChangeVariant={binding.onChangeVariant}
            />
          )}
          <Container style={styles.tags}>
            <ProductTags product={product} size="xs" />
          </Container>
        </Container>
      ) : null}
      {product.wholesale?.length || product.clubSale ? (
        <Container style={styles.tip}>
          <SpecialProductTip product={product} size="sm" />
        </Container>
      ) : null}
      <AddToCartButton
        {...steps}
        style={styles.stepper}
        firstStep={product.priorityQuantity || steps.firstStep}
        initialQuantity={quantity}
        onChange={binding.onChangeQuantity}
      />
    </Container>
  );
}

/**
 * `box-none` lets presses between the badges reach the card's button while the variant menu still
 * gets its own; with `none`, the tags let presses through as well. Without these, the badges' area
 * would block the way to the product's details.
 */
const styles = StyleSheet.create({
  card: { flexGrow: 1, width: '100%', minWidth: 115, maxWidth: 230, alignSelf: 'center', borderRadius: 8 },
  content: { flexGrow: 1, padding: INSET },
  // Below the stepper, with room for two lines.
  name: { minHeight: 34, marginTop: 26, marginBottom: 4 },
  expiry: { position: 'absolute', left: 8, top: STEPPER_TOP - 20 },
  badges: { position: 'absolute', top: INSET, left: 8, right: 44, gap: 4, pointerEvents: 'box-none' },
  tags: { alignItems: 'flex-start', gap: 4, pointerEvents: 'none' },
  tip: { position: 'absolute', top: INSET, right: 8 },
  stepper: { position: 'absolute', top: STEPPER_TOP, left: INSET, right: INSET },
});
