/*
 * Fills the product's card: badges, variants, prices, the cart controls, the remark, the shopping
 * lists and the small print. The parts read the product, the chosen variant and the cart line from
 * one context instead of getting them from each other. Choosing a variant therefore changes the
 * price, the subtotal and the discount's texts together. This code must be rendered inside the
 * product's provider.
 */
import { ProductExpirationTag } from '@/components/catalogue/Product/ProductExpirationTag';
import { ProductPrice } from '@/components/catalogue/Product/ProductPrice';
import { ProductTags } from '@/components/catalogue/Product/ProductTags';
import { SpecialProductTip } from '@/components/catalogue/Product/SpecialProductTip';
import { clubBounds, specialPriceTexts } from '@/components/catalogue/Product/wording';
import { Container } from '@/components/Container/Container';
import { Text } from '@/components/Text/Text';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { useBreakpointValue } from '@/theme';
import { translate } from '@/translations';
import { dateHelper } from '@/utils/dateHelper';
import { Description, Observation, PageCard, SmallPrint } from '../PageCard';
import { AddToCartWithSubtotal } from './AddToCartWithSubtotal';
import { AddToShoppingList } from './AddToShoppingList';
import { CartItemRemarks } from './CartItemRemarks';
import { useProductDetails } from './ProductDetailsProvider';
import { VariantTags } from './VariantTags';

/** The white card of a product's screen. */
export function ProductDetails() {
  const { product, selectedVariant, onChangeVariant, hasReachedLimit } = useProductDetails();
  const { isLoggedIn } = useConsumer();
  // The list may contain nulls, which are dropped before the tags read an id or a name. A product
  // with no variants left gets no row of tags.
  const variants = product.variants.filter((variant) => variant !== null);

  // Positioned over the picture. The left column takes at most 60% of the width, so that long tags
  // leave room for the tip on the right.
  const badges = (
    <>
      <Container position="absolute" top={0} left={0} maxWidth="60%" alignItems="flex-start" gap="t1">
        <ProductTags product={product} size="sm" />
        <ProductExpirationTag date={product.expirationDate} type="detail" />
      </Container>
      <Container position="absolute" top={0} right={0}>
        <SpecialProductTip product={product} />
      </Container>
    </>
  );

  // The lists' button is mounted for logged-in shoppers only, so guests don't send its query. The
  // remark hides itself while the product isn't in the cart, and the description while it's empty.
  return (
    <PageCard image={product.image} name={product.name} badges={badges}>
      {variants.length > 0 && (
        <VariantTags variants={variants} selectedVariant={selectedVariant} onSelect={onChangeVariant} />
      )}
      <Prices />
      {hasReachedLimit && (
        <Text textAlign="center" fontWeight="600" color="danger.color">
          screen.product_details.limit_reached
        </Text>
      )}
      <AddToCartWithSubtotal />
      <CartItemRemarks />
      {isLoggedIn && <AddToShoppingList modelId={product.modelId ?? ''} />}
      <Container>
        <DiscountRules />
        <Observation defaultText="screen.product_details.common_product_info" />
      </Container>
      <Description title="screen.product_details.additional_info" testID="moreInfoProduct">
        {product.description}
      </Description>
    </PageCard>
  );
}

/**
 * The prices are worked out in the provider, from the product and its cart binding, so here they
 * are just spread into the component. The font sizes depend on the window's width, and the
 * struck-out price has its own.
 */
function Prices() {
  const { product, productPrices } = useProductDetails();
  const priceSize = useBreakpointValue({ base: '4xl', lg: '5xl' });
  const struckSize = useBreakpointValue({ base: '3xl', sm: '4xl' });

  return (
    <Container testID="productPrices">
      <ProductPrice
        {...productPrices}
        unitOfMeasurement={{ abbreviation: product.unitOfMeasurement?.abbreviation, fontSize: 'lg' }}
        priceProps={{ fontSize: priceSize }}
        withDiscountProps={{ fontSize: struckSize }}
      />
      <DiscountDescription />
    </Container>
  );
}

/**
 * Returns one line per text, and nothing for an empty list. The index serves as the key, since the
 * texts are plain strings without an id.
 */
function DiscountDescription() {
  const { product, selectedVariant } = useProductDetails();
  return specialPriceTexts(product, selectedVariant).map((text, index) => (
    <Text key={index} raw color="gray.600" textAlign="center">
      {text}
    </Text>
  ));
}

/** The end date and the quantity limits of the club price. */
function DiscountRules() {
  // May be missing. Both helpers below take it that way, and each line of small print is left out
  // if its value is.
  const { clubSale } = useProductDetails().product;
  const expirationDate = dateHelper.formatFromString(clubSale?.endDate);
  // The kind of bounds is part of the translation key, so each kind needs a text that ends in
  // `_description`. For a sale with both limits the text reads, for example, "mínimo de 3 e máximo
  // de 5 unidades".
  const bounds = clubBounds(clubSale);
  return (
    <>
      {expirationDate ? (
        <SmallPrint>{translate('screen.product_details.club_sale.expiration_date', { expirationDate })}</SmallPrint>
      ) : null}
      {bounds && (
        <SmallPrint>
          {translate(`screen.product_details.club_sale.${bounds.kind}_description`, bounds.units)}
        </SmallPrint>
      )}
    </>
  );
}
