/*
 * Shows what a coupon gives and what it requires, with controls that depend on whether it's
 * active. It holds no state: the two callbacks hand a press to the parent, which then decides on
 * the next step. Plain children and titles are translation keys, whereas `raw` marks text to show
 * as it is, such as the coupon's own title. Sections whose data is missing are left out or get
 * another wording.
 */
import { useNavigation } from '@react-navigation/native';
import { Button } from '@/components/Button/Button';
import { Container } from '@/components/Container/Container';
import { FlexFill } from '@/components/FlexFill/FlexFill';
import { ModalPage } from '@/components/ModalScreen/ModalPage';
import { Text } from '@/components/Text/Text';
import { useNavigator } from '@/hooks/useNavigator';
import { iconPictures } from '@/resources/images/iconPictures';
import { translate, type TranslationKey, type TranslationValues } from '@/translations';
import { couponDescription } from '@/utils/couponDescription';
import { currency } from '@/utils/currency';
import { StateLabel } from '../CouponCard';
import { RoundedIcon } from '../RoundedIcon';
import { formatDateTime, inBrasilia } from '../wording';
import type { Coupon } from './useCouponActivation';

/**
 * The button for an inactive coupon calls `onActivate`, after which the parent may still ask
 * whether to replace another coupon. `onDeactivate` belongs to the active one and starts the
 * change right away.
 */
interface ConditionsProps {
  coupon: Coupon;
  onActivate: () => void;
  onDeactivate: () => void;
}

/** A coupon's reward and its conditions. */
export function Conditions({ coupon, onActivate, onDeactivate }: ConditionsProps) {
  const navigation = useNavigation();
  const { replace, back } = useNavigator();
  // Both may be null or empty. Without units the stores section is omitted; without products the
  // section stays, but with the key that ends in `without_products`.
  const { units, products } = coupon;

  // Usually the wallet is the screen beneath. If it opened a second time, Back would seem to do nothing.
  const toWallet = () => {
    // The details are the last route, so -2 is the one beneath. With `more, coupons_wallet,
    // coupon_details` this goes back; with `more, coupon_details` it replaces the details by the
    // wallet. If there's no route beneath, it also replaces.
    const beneath = navigation.getState()?.routes.at(-2);
    if (beneath?.name === 'coupons_wallet') back();
    else replace('coupons_wallet');
  };

  // The two dates differ in zone: the activation is shown in the device's time, the expiry in
  // Brasília time, by which the coupon ends. A missing minimum number of products counts as 1.
  return (
    <ModalPage
      controls={
        <>
          {coupon.active ? (
            // With large text, the button wraps to a line of its own, centred.
            <Container flexDirection="row" flexWrap="wrap" justifyContent="center" gap="t3">
              <FlexFill baseWidth={64}>
                <StateLabel>
                  {translate('screen.coupon_details.activated_at', { dateTime: formatDateTime(coupon.activeAt) })}
                </StateLabel>
              </FlexFill>
              <Button bgColor="danger.color" color="white" onPress={onDeactivate}>
                screen.coupon_details.inactivate_btn
              </Button>
            </Container>
          ) : (
            <Button bgColor="success.color" color="white" onPress={onActivate}>
              screen.coupon_details.activate_btn
            </Button>
          )}
          <Button variant="cancel" onPress={toWallet}>
            screen.coupon_details.go_to_wallet_btn
          </Button>
        </>
      }
    >
      <Container flexDirection="row" alignItems="center" gap="t3">
        <RoundedIcon
          source={iconPictures.coupon}
          color="client.secondary.backgroundColor"
          size={48}
          borderWidth={2}
          iconSize="4xl"
        />
        <Container flex={1}>
          <Text raw role="heading" fontSize="xl" fontWeight="700">
            {coupon.appTitle}
          </Text>
          <Text raw color="gray.600">
            {couponDescription(coupon)}
          </Text>
        </Container>
      </Container>
      {coupon.expiresAt ? (
        <Container p="t3" borderRadius={8} border="1px solid gray.300">
          <Text color="gray.700" i18nProps={{ dateTime: formatDateTime(inBrasilia(coupon.expiresAt)) }}>
            screen.coupon_details.expiration
          </Text>
        </Container>
      ) : null}
      <Info
        title="screen.coupon_details.info.reward.title"
        body="screen.coupon_details.info.reward.body"
        values={{ value: currency(coupon.value), minimumValue: currency(coupon.minimumValue) }}
      />
      {units?.length ? (
        <Info
          title="screen.coupon_details.info.stores.title"
          body="screen.coupon_details.info.stores.body"
          items={units}
        />
      ) : null}
      <Info
        title="screen.coupon_details.info.products.title"
        body={`screen.coupon_details.info.products.body_${products?.length ? 'with' : 'without'}_products`}
        values={{ count: coupon.minimumProducts ?? 1 }}
        items={products}
      />
      <Info title="screen.coupon_details.info.conditions.title" body="screen.coupon_details.info.conditions.body" />
    </ModalPage>
  );
}

interface InfoProps {
  title: TranslationKey;
  body: TranslationKey;
  /**
   * Fills the placeholders of `body`, not those of `title`.
   */
  values?: TranslationValues;
  /**
   * Units or products, listed below the body.
   */
  items?: readonly { name: string | null }[] | null;
}

/**
 * Names may repeat or be null, so the index serves as the key. A null name leaves a bullet without
 * text.
 */
const Info = ({ title, body, values, items }: InfoProps) => (
  <Container gap="t1">
    <Text role="heading" fontSize="md" fontWeight="600">
      {title}
    </Text>
    <Text color="gray.600" i18nProps={values}>
      {body}
    </Text>
    {items?.map(({ name }, index) => (
      <Text key={index} raw color="gray.600">{`● ${name ?? ''}`}</Text>
    ))}
  </Container>
);
