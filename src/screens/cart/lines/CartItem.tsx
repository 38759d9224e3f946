/*
 * Renders one cart line with its picture, menu, variant, value and quantity controls. Quantity
 * changes from the stepper and from the menu's remove option meet in onChangeQuantity, which
 * useProductCartItem supplies for the product. The remark and the choice for a missing item are
 * edited in sheets that belong to a provider around the lines, so the line just asks for one by
 * type and passes its item along.
 */
import { AwesomeIcon } from '@/components/AwesomeIcon/AwesomeIcon';
import { QuantityBar } from '@/components/catalogue/AddToCartButton/QuantityBar';
import { stepsOf } from '@/components/catalogue/AddToCartButton/steps';
import { useStepper } from '@/components/catalogue/AddToCartButton/useStepper';
import { SpecialProductTip } from '@/components/catalogue/Product/SpecialProductTip';
import { VariantSelect } from '@/components/catalogue/VariantSelect/VariantSelect';
import { Container } from '@/components/Container/Container';
import { DropdownButton } from '@/components/DropdownButton/DropdownButton';
import { Image } from '@/components/Image/Image';
import { useFailedPicture } from '@/components/Image/useFailedPicture';
import { ImageNotFound } from '@/components/ImageNotFound/ImageNotFound';
import { useShoppingList } from '@/components/lists/useShoppingList';
import { Text } from '@/components/Text/Text';
import { Tooltip } from '@/components/Tooltip/Tooltip';
import { Touchable } from '@/components/Touchable/Touchable';
import type { CartItem as Line } from '@/state/cart/CartContext';
import { lineValue } from '@/state/cart/lines';
import { clubDiscount } from '@/state/cart/prices';
import { useProductCartItem } from '@/state/cart/useProductCartItem';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { translate } from '@/translations';
import { currency } from '@/utils/currency';
import { useOpenLineSheet } from './LineSheetsProvider';

interface CartItemProps {
  item: Line;
  /**
   * Both flags are true for a single line, which then has four rounded corners and no top border.
   */
  isFirstItem: boolean;
  isLastItem: boolean;
}

/** One line of the cart. Together, the lines look like one card. */
export function CartItem({ item, isFirstItem, isLastItem }: CartItemProps) {
  const { product, quantity } = item;
  // The hook is given the product, not the line, so quantity and variant changes go through the
  // same product-based state.
  const { onChangeQuantity, selectedVariant, onChangeVariant } = useProductCartItem(product);
  // The steps come from the product, while the starting quantity is the one in the cart line.
  const stepper = useStepper({ ...stepsOf(product), initialQuantity: quantity, onChange: onChangeQuantity });
  // In a cart of three, the first line gets 8 and 0, the middle one 0 and 0, and the last one 0
  // and 8, so the corners join up into one card.
  const [top, bottom] = [isFirstItem ? 8 : 0, isLastItem ? 8 : 0];

  return (
    <Container
      testID="cartItem"
      bg="white"
      px="t4"
      pt="t3"
      borderTopWidth={isFirstItem ? 0 : 1}
      borderColor="gray.200"
      borderTopLeftRadius={top}
      borderTopRightRadius={top}
      borderBottomLeftRadius={bottom}
      borderBottomRightRadius={bottom}
    >
      <Container flexDirection="row" gap="t3" mb="t2">
        <Picture product={product} />
        <Container flex={1} gap="t1">
          <Container flexDirection="row" alignItems="center" gap="t1">
            <Text raw flex={1} color="gray.700">
              {product.name}
            </Text>
            <LineMenu item={item} onRemove={() => onChangeQuantity(0)} />
          </Container>
          <Container flexDirection="row" flexWrap="wrap" alignItems="center" gap="t2">
            {item.variant && <VariantSelect {...{ product, selectedVariant, onChangeVariant }} />}
            <Container flexGrow={1} flexDirection="row" justifyContent="flex-end" alignItems="center" gap="t2">
              <ClubSaleTip item={item} />
              <Text raw fontSize="md" fontWeight="700">
                {currency(lineValue(item))}
              </Text>
            </Container>
          </Container>
        </Container>
      </Container>
      <QuantityBar stepper={stepper} />
      <MissingItemLink item={item} />
    </Container>
  );
}

/**
 * A missing address of the picture leads to the placeholder at once. A failed load reaches it
 * through onError, after which retry is set and is rendered beside the placeholder. The special
 * product tip appears with a real picture only.
 */
function Picture({ product }: Pick<Line, 'product'>) {
  const { retry, onError } = useFailedPicture(product.image);
  return (
    <Container size={65} alignItems="center" justifyContent="center">
      {product.image && !retry ? (
        <>
          <Image source={{ uri: product.image }} size={65} resizeMode="contain" onError={onError} />
          <Container position="absolute" top={0} right={0}>
            <SpecialProductTip product={product} size="sm" />
          </Container>
        </>
      ) : (
        <>
          <ImageNotFound size={42} withLabel={false} />
          {retry}
        </>
      )}
    </Container>
  );
}

/**
 * Removal is passed in because the quantity is handled by the hook in CartItem; here it is one
 * menu option among others.
 */
function LineMenu({ item, onRemove }: { item: Line; onRemove: () => void }) {
  const { favoriteStore } = useConsumer();
  const openSheet = useOpenLineSheet();
  // The hook takes a list, so a single line passes one id, where the menu for the whole cart
  // passes one per line.
  const showShoppingLists = useShoppingList([item.product.modelId ?? '']);
  // The remark option is hidden unless the store has itemsObservation set. Its label depends on
  // the line: an empty or missing remark offers adding, an existing one offers editing.
  return (
    <DropdownButton
      accessibilityLabel={translate('screen.cart.item_options', { name: item.product.name ?? '' })}
      menuOptions={[
        { label: 'screen.cart.add_to_shop_list', onClick: () => showShoppingLists() },
        {
          label: item.remarks ? 'screen.cart.edit_remark' : 'screen.cart.add_remark',
          hideOption: !favoriteStore?.itemsObservation,
          onClick: () => openSheet({ type: 'remark', item }),
        },
        { label: 'screen.cart.remove_item', onClick: onRemove },
      ]}
    />
  );
}

/**
 * Explains the club discount that clubDiscount finds for this quantity and variant. Without a
 * discount there is no icon, so the line's value stands alone.
 */
function ClubSaleTip({ item: { product, quantity, variant } }: { item: Line }) {
  const discount = clubDiscount(product, quantity, variant);
  if (!discount) return null;
  // Built once for two uses: as the icon's accessibility label, which a screen reader can read
  // without opening the tooltip, and as the tooltip's content.
  const text = translate('screen.product_details.club_sale.subtotal_text', {
    discount: currency(discount.saved),
    units: discount.units,
  });
  return (
    <Tooltip.Root>
      <Tooltip.Trigger asChild accessibilityLabel={text}>
        <AwesomeIcon icon="circle-info" size="md" color="info.color" />
      </Tooltip.Trigger>
      <Tooltip.Content>
        <Text raw>{text}</Text>
      </Tooltip.Content>
    </Tooltip.Root>
  );
}

/**
 * Shows what happens if the item is missing at the store and opens the sheet that changes it.
 */
function MissingItemLink({ item }: { item: Line }) {
  const openSheet = useOpenLineSheet();
  // A null or undefined acceptSimilar counts as cancelling the item, the same as false.
  const choice = item.acceptSimilar ? 'screen.cart.similar_item' : 'screen.cart.cancel_item';
  // The label joins question and choice so that a screen reader reads them as one control. It
  // needs translated strings, whereas the Text elements below take the translation keys.
  return (
    <Touchable
      accessibilityLabel={`${translate('screen.cart.item_missing')} ${translate(choice)}`}
      minHeight={44}
      justifyContent="center"
      onPress={() => openSheet({ type: 'missing', item })}
    >
      <Container flexDirection="row" flexWrap="wrap" justifyContent="center" columnGap="t1">
        <Text fontSize="xs" color="gray.600">
          screen.cart.item_missing
        </Text>
        <Text fontSize="xs" fontWeight="500" textDecoration="underline">
          {choice}
        </Text>
      </Container>
    </Touchable>
  );
}
