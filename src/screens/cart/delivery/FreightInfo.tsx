/*
 * Lists the simulated shipping methods with their prices for the current cart value, followed by a
 * note on freight. The deliveries come from the screen's context and the total from the cart, so a
 * changed quantity can reprice the rows without a new simulation.
 */
import { Fragment } from 'react';
import { Container } from '@/components/Container/Container';
import { Separator } from '@/components/Separator/Separator';
import { Shimmer } from '@/components/Shimmer/Shimmer';
import { Text } from '@/components/Text/Text';
import { useCart } from '@/state/cart/CartContext';
import { currency } from '@/utils/currency';
import { useCartScreen } from '../CartScreenProvider';
import { freightPrice } from '../rules';

/** Shows what each shipping method costs for the current cart. */
export function FreightInfo() {
  const { deliveries, isSimulating } = useCartScreen();
  const total = useCart().cartData?.cartTotalValue;
  // Placeholders stand in just for the first load; during a refresh the known rows stay. The price
  // comes after the spread, so the calculated one replaces any price the delivery carries.
  const rows = isSimulating
    ? [<RowPlaceholder key={0} />, <RowPlaceholder key={1} />]
    : deliveries.map((delivery) => <Row key={delivery.id} {...delivery} price={freightPrice(delivery, total)} />);

  // Without rows the box and its title are left out, but the note below still shows. The fragments
  // reuse the rows' own keys, so a separator stays with its row.
  return (
    <>
      {rows.length > 0 && (
        <Container p="t3" gap="t2" border="1px solid gray.300" borderRadius={8}>
          <Text color="gray.600">screen.cart.freight_info.title</Text>
          {rows.map((row, index) => (
            <Fragment key={row.key}>
              {index > 0 && <Separator color="gray.300" />}
              {row}
            </Fragment>
          ))}
        </Container>
      )}
      <Container p="t3" borderRadius={8} bg="info.backgroundColor">
        <Text fontSize="xs" color="info.color">
          screen.cart.freight_info.select_freight_info
        </Text>
      </Container>
    </>
  );
}

interface RowProps {
  name?: string | null;
  /**
   * The result of freightPrice for the current total; 0 is shown as free.
   */
  price: number;
  minOrderPrice?: number | null;
}

/**
 * A price of 12.5 is formatted and passed raw, whereas 0 passes a translation key, so raw has to
 * switch with the price. A minimum order of 0 or null leaves out the last text.
 */
const Row = ({ name, price, minOrderPrice }: RowProps) => (
  <Container>
    <Text raw fontWeight="600">
      {name}
    </Text>
    <Container flexDirection="row" flexWrap="wrap" alignItems="baseline" columnGap="t1">
      <Text>screen.cart.freight_info.value_label</Text>
      <Text raw={price > 0} fontWeight="600" color={price > 0 ? 'gray.800' : 'success.color'}>
        {price > 0 ? currency(price) : 'screen.cart.freight_info.free_value'}
      </Text>
      {minOrderPrice ? (
        <Text fontSize="xs" color="gray.600" i18nProps={{ value: currency(minOrderPrice) }}>
          screen.cart.freight_info.min_order_value
        </Text>
      ) : null}
    </Container>
  </Container>
);

/**
 * Two bars take the places of the name and the price line while the simulation loads.
 */
const RowPlaceholder = () => (
  <Container gap="t3/2">
    <Shimmer width={100} height={17} style={{ borderRadius: 4 }} />
    <Shimmer width={200} height={17} style={{ borderRadius: 4 }} />
  </Container>
);
