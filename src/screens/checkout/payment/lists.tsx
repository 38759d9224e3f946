/*
 * Draws the shopper's payment choices as three lists: saved cards, online methods and offline
 * methods. Each list gets its data as props and takes its press handlers from `usePaymentMethod`,
 * which also tells the rows what is being saved. The two method lists share one row component and
 * differ in where the title and picture come from.
 */
import type { ImageSourcePropType } from 'react-native';
import { AwesomeIcon } from '@/components/AwesomeIcon/AwesomeIcon';
import { Card } from '@/components/Card/Card';
import { SavedCardItem } from '@/components/cart/SavedCardItem/SavedCardItem';
import { Container } from '@/components/Container/Container';
import { Image } from '@/components/Image/Image';
import { ListItem, type ListItemProps } from '@/components/ListItem/ListItem';
import { Text } from '@/components/Text/Text';
import { Images } from '@/resources/images';
import { keyFromData, translate } from '@/translations';
import { usePaymentMethod, type OfflineMethod, type OnlineMethod, type SavedCard } from './PaymentMethodProvider';

/**
 * An empty list removes the whole card, heading included. A null brand or number reaches the item
 * as an empty string.
 */
export function SavedCardList({ cards }: { cards: SavedCard[] }) {
  const { onOpenSavedCardConfirmSheet, onOpenSavedCardDeleteSheet } = usePaymentMethod();
  // This return has to stay below the hook, because React needs the same hooks to run on each
  // render.
  if (!cards.length) return null;
  return (
    <Card p="t4" gap="t2">
      <Text role="heading" fontWeight="600">
        screen.checkout.payment_method.payment_options
      </Text>
      {cards.map((card) => (
        <SavedCardItem
          key={card.id}
          data={{ ...card, brand: card.brand ?? '', cardNumber: card.cardNumber ?? '' }}
          onPress={onOpenSavedCardConfirmSheet}
          onDeletePress={onOpenSavedCardDeleteSheet}
        />
      ))}
    </Card>
  );
}

/**
 * The title is looked up by the method's name, so a method called `pix` needs the translation key
 * `screen.checkout.payment_method.pix`.
 */
export function OnlinePaymentList({ methods }: { methods: OnlineMethod[] }) {
  const { onOnlinePaymentMethodPress } = usePaymentMethod();
  return (
    <Card px="t4" pt="t4">
      <Text role="heading" fontWeight="600">
        screen.checkout.payment_method.new_payment
      </Text>
      {methods.map((method, index) => (
        <MethodRow
          key={method.id}
          method={method}
          isFirst={index === 0}
          title={translate(keyFromData(`screen.checkout.payment_method.${method.name}`))}
          PrefixComponent={<OnlinePaymentIcon name={method.name} />}
          onPress={() => onOnlinePaymentMethodPress(method)}
        />
      ))}
    </Card>
  );
}

/**
 * Unlike the online methods, these show the name from their own data, untranslated. A method
 * without an image gets the `NotFound` picture.
 */
export function OfflinePaymentList({ methods }: { methods: OfflineMethod[] }) {
  const { onOfflinePaymentMethodPress } = usePaymentMethod();
  return (
    <Card px="t4">
      {methods.map((method, index) => (
        <MethodRow
          key={method.id}
          method={method}
          isFirst={index === 0}
          title={method.name ?? ''}
          PrefixComponent={<Picture source={method.image ? { uri: method.image } : Images.NotFound} />}
          onPress={() => onOfflinePaymentMethodPress(method)}
        />
      ))}
    </Card>
  );
}

type MethodRowProps = ListItemProps & { method: OnlineMethod | OfflineMethod; isFirst: boolean };

/**
 * `savingMethod === method` compares references, so the row only shows its progress if the
 * provider holds the very object that the press handler was given. An equal copy wouldn't match.
 * `props` is spread last, so what a list passes overrides the defaults here.
 */
function MethodRow({ method, isFirst, ...props }: MethodRowProps) {
  const { isSaving, savingMethod } = usePaymentMethod();
  return (
    <ListItem
      raw
      accessibilityLabel={props.title}
      testID={`paymentType${method.id}`}
      minHeight={56}
      borderTopWidth={isFirst ? 0 : 1}
      borderColor="gray.200"
      titleProps={{ fontSize: 'md', fontWeight: '500' }}
      loading={isSaving && savingMethod === method}
      SuffixComponent={<AwesomeIcon icon="caret-right" color="client.secondary.backgroundColor" />}
      {...props}
    />
  );
}

const Picture = ({ source }: { source: ImageSourcePropType }) => (
  <Image source={source} size={24} resizeMode="contain" />
);

/**
 * A name other than `picpay` or `pix` gets the generic card icon. The container is as wide as the
 * pictures, 24, which keeps the titles aligned.
 */
function OnlinePaymentIcon({ name }: { name: string }) {
  if (name === 'picpay') return <Picture source={Images.PicPay} />;
  // `as const` keeps `'brands'` a literal type instead of widening it to `string`.
  const icon = name === 'pix' ? ({ icon: 'pix', type: 'brands' } as const) : { icon: 'credit-card' };
  return (
    <Container width={24} alignItems="center">
      <AwesomeIcon {...icon} size="xl" color="gray.700" />
    </Container>
  );
}
