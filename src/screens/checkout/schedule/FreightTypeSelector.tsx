/*
 * Lets the shopper switch the shipping method and deal with products that the chosen one can't
 * deliver. Its parts share the state of the schedule provider: a press sends an index into
 * `schedules`, and the option that the provider then derives decides which segment is active and
 * whether the products are listed. Segments must therefore keep the order of `schedules`.
 */
import { Button } from '@/components/Button/Button';
import { Card } from '@/components/Card/Card';
import { Container } from '@/components/Container/Container';
import { Segment, SegmentRow } from '@/components/Segment/Segment';
import { Text } from '@/components/Text/Text';
import { useCart } from '@/state/cart/CartContext';
import { currency } from '@/utils/currency';
import { useScheduleDate } from './ScheduleDateProvider';
import { optionForPickupOnly, type FreightSchedule } from './schedules';

/** The shipping methods if there are several, and the products that the chosen one can't deliver. */
export function FreightTypeSelector() {
  const { schedules, option, pickupOnlyProducts } = useScheduleDate();
  // Pickup has a single schedule that accepts pickup-only products, so this component shows
  // nothing for it.
  const hasChoice = schedules.length > 1;
  // A missing option counts as one that doesn't accept these products.
  const excludesProducts = !option?.pickupOnlyProductsAllowed && pickupOnlyProducts.length > 0;
  if (!hasChoice && !excludesProducts) return null;

  return (
    <Card p="t4" gap="t3">
      {hasChoice && (
        <>
          <SegmentRow accessibilityRole="radiogroup">
            {schedules.map((schedule, index) => (
              <Selector key={schedule.id} schedule={schedule} index={index} />
            ))}
          </SegmentRow>
          {schedules.map(({ id, name, description }) => (
            <Text raw key={id} fontSize="xs" color="gray.600">
              {`${name}: ${description}`}
            </Text>
          ))}
        </>
      )}
      {excludesProducts && <UpdateItemsCard border={hasChoice} />}
    </Card>
  );
}

function Selector({ schedule, index }: { schedule: FreightSchedule; index: number }) {
  const { name, deliveryPrice, hasMinValueOnCart } = schedule;
  // Changing the index also clears the chosen time, as slots belong to one method. The provider
  // ignores the change while a schedule is being saved.
  const { freightIndex, onChangeDeliveryIndex } = useScheduleDate();
  const { cartData } = useCart();
  // The coupon makes each method free, whatever its own price.
  const isFree = !deliveryPrice || cartData?.freeShippingCoupon;
  // `freightIndex` falls back to 0 when nothing has been chosen, even if the first method's
  // minimum isn't met. With a minimum of 50 and a cart of 30, that segment is disabled and must
  // not look selected.
  const isActive = index === freightIndex && hasMinValueOnCart;
  // The selected colour takes precedence over the one that marks a free price.
  const color = isActive ? 'client.secondary.color' : undefined;

  return (
    <Segment
      isActive={isActive}
      disabled={!hasMinValueOnCart}
      opacity={hasMinValueOnCart ? 1 : 0.5}
      onPress={() => onChangeDeliveryIndex(index)}
    >
      <Container flexShrink={1} py="t1">
        <Text raw fontSize="xs" fontWeight="600" textAlign="center" color={color}>
          {name}
        </Text>
        <Text
          fontSize="xs"
          textAlign="center"
          color={color ?? (isFree ? 'success.color' : undefined)}
          i18nProps={{ value: currency(deliveryPrice) }}
        >
          {isFree ? 'screen.cart.freight_info.free_value' : 'screen.checkout.schedule_date.price'}
        </Text>
      </Container>
    </Segment>
  );
}

function UpdateItemsCard({ border }: { border: boolean }) {
  const { schedules, freightIndex, pickupOnlyProducts, onChangeDeliveryIndex, onRemoveCartInvalidItems } =
    useScheduleDate();
  // The lookup is `1 - index`: method 0 leads to 1 and method 1 to 0. From index 2 it gives -1,
  // which matches no method, so the button isn't shown. Since 0 is a valid result, the check below
  // compares with `undefined` instead of testing for truthiness.
  const otherIndex = optionForPickupOnly(schedules, freightIndex);

  // The frame sets this part apart from the segments above it. Without them, the surrounding card
  // is enough, and spreading `false` adds no props.
  return (
    <Container gap="t2" {...(border && { p: 't3', border: '1px solid gray.300', borderRadius: 8 })}>
      <Text fontWeight="600">screen.checkout.schedule_date.title_validate_products</Text>
      {pickupOnlyProducts.map(({ id, name }) => (
        <Text raw key={id} color="danger.color">
          {`• ${name ?? ''}`}
        </Text>
      ))}
      <Text>screen.checkout.schedule_date.description_validate_products</Text>
      {otherIndex !== undefined && (
        <Button size="sm" testID="teste" onPress={() => onChangeDeliveryIndex(otherIndex)}>
          screen.checkout.schedule_date.button_change_delivery_type
        </Button>
      )}
      <Button size="sm" testID="teste" variant="cancel" color="gray.800" onPress={() => onRemoveCartInvalidItems()}>
        screen.checkout.schedule_date.button_remove_invalid_products
      </Button>
    </Container>
  );
}
