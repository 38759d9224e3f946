import { useNavigation } from '@react-navigation/native';
import { Button } from '@/components/Button/Button';
import { Container } from '@/components/Container/Container';
import { ModalPage } from '@/components/ModalScreen/ModalPage';
import { RowRest } from '@/components/RowRest/RowRest';
import { Text } from '@/components/Text/Text';
import { useNavigator } from '@/hooks/useNavigator';
import { iconPictures } from '@/resources/images/iconPictures';
import { translate, type TranslationKey, type TranslationValues } from '@/translations';
import { couponDescription } from '@/utils/couponDescription';
import { currency } from '@/utils/currency';
import { StateLabel } from '../CouponCard';
import { RoundedIcon } from '../RoundedIcon';
import { inBrasilia, moment } from '../wording';
import type { Coupon } from './useCouponActivation';

interface ConditionsProps {
  coupon: Coupon;
  onActivate: () => void;
  onDeactivate: () => void;
}

/** All that a coupon gives and asks for. */
export function Conditions({ coupon, onActivate, onDeactivate }: ConditionsProps) {
  const navigation = useNavigation();
  const { replace, back } = useNavigator();
  const { units, products } = coupon;

  // Mostly the wallet lies right beneath: with a second one, the way back would seem to do nothing.
  const toWallet = () => {
    const beneath = navigation.getState()?.routes.at(-2);
    if (beneath?.name === 'coupons_wallet') back();
    else replace('coupons_wallet');
  };

  return (
    <ModalPage
      controls={
        <>
          {coupon.active ? (
            // With large letters the button goes below, in the middle.
            <Container flexDirection="row" flexWrap="wrap" justifyContent="center" gap="t3">
              <RowRest least={64}>
                <StateLabel>
                  {translate('screen.coupon_details.activated_at', { dateTime: moment(coupon.activeAt) })}
                </StateLabel>
              </RowRest>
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
          <Text color="gray.700" i18nProps={{ dateTime: moment(inBrasilia(coupon.expiresAt)) }}>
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
          named={units}
        />
      ) : null}
      <Info
        title="screen.coupon_details.info.products.title"
        body={`screen.coupon_details.info.products.body_${products?.length ? 'with' : 'without'}_products`}
        values={{ count: coupon.minimumProducts ?? 1 }}
        named={products}
      />
      <Info title="screen.coupon_details.info.conditions.title" body="screen.coupon_details.info.conditions.body" />
    </ModalPage>
  );
}

interface InfoProps {
  title: TranslationKey;
  body: TranslationKey;
  values?: TranslationValues;
  named?: readonly { name: string | null }[] | null;
}

const Info = ({ title, body, values, named }: InfoProps) => (
  <Container gap="t1">
    <Text role="heading" fontSize="md" fontWeight="600">
      {title}
    </Text>
    <Text color="gray.600" i18nProps={values}>
      {body}
    </Text>
    {named?.map(({ name }, index) => (
      <Text key={index} raw color="gray.600">{`● ${name ?? ''}`}</Text>
    ))}
  </Container>
);
