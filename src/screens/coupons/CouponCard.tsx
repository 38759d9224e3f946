/*
 * Draws one coupon, either as a card of the wallet that leads to the coupon's details or as a
 * grey, passive entry of a history. `specialType` makes that choice: once it is set, the
 * highlight, the pressable area and the buttons are all left out. In the wallet, `item.active`
 * then decides between offering to activate and offering to inactivate. Nothing is changed here;
 * each press only navigates to `coupon_details`, with or without the `inactivation` flag.
 */
import { StyleSheet } from 'react-native';
import type { CouponFragment } from '@/api/types.generated';
import { Button } from '@/components/Button/Button';
import { Card } from '@/components/Card/Card';
import { Container } from '@/components/Container/Container';
import { Separator } from '@/components/Separator/Separator';
import { Text } from '@/components/Text/Text';
import { Touchable } from '@/components/Touchable/Touchable';
import { useNavigator } from '@/hooks/useNavigator';
import { iconPictures } from '@/resources/images/iconPictures';
import { couponDescription } from '@/utils/couponDescription';
import { RoundedIcon } from './RoundedIcon';
import { ECouponsHistoryType, stateText, validity } from './wording';

interface CouponCardProps {
  item: CouponFragment;
  /** Set in a history, where the card can't be pressed. */
  specialType?: ECouponsHistoryType;
}

export function CouponCard({ item, specialType }: CouponCardProps) {
  const { navigate } = useNavigator();
  // Compares with `undefined` rather than testing for truth, so any value of the enum marks a
  // history.
  const isPast = specialType !== undefined;
  // May be empty, in which case the label at the bottom of the card is left out.
  const state = stateText(item, specialType);
  const textColor = isPast ? 'gray.500' : 'gray.800';
  // Shared by the code, the validity and the rule text. `as const` keeps the literal types, since
  // a plain `string` would be too wide for theme keys.
  const detail = { fontSize: 'xs', color: isPast ? 'gray.400' : 'gray.500' } as const;
  // Colours the second button by what it offers, not by the coupon's state: an active coupon gets
  // `danger` because its button inactivates, an inactive one gets `success`.
  const tone = item.active ? 'danger' : 'success';
  // Used by the area behind the buttons, by the conditions button and, for an inactive coupon, by
  // the activate button, so these three lead to the same place.
  const open = () => navigate('coupon_details', { id: item.benefitId });

  // The order of the children matters. The `Touchable` fills the card absolutely and lies above
  // the texts before it, so a press on the title opens the details; the row of buttons comes after
  // it and therefore stays pressable on top. Its label falls back to the description when a coupon
  // has no title. Moving it below the buttons would make it take their presses.
  return (
    <Card
      testID="couponCard"
      borderRadius={8}
      gap="t3"
      {...(item.active && !isPast && { bg: '#F9FBF4', border: '2px solid #009B10' })}
    >
      <Container flexDirection="row" alignItems="center" gap="t3">
        <RoundedIcon
          source={iconPictures.coupon}
          size={48}
          borderWidth={2}
          iconSize="3xl"
          color={isPast ? 'client.secondaryLight.backgroundColor' : 'client.secondary.backgroundColor'}
        />
        <Container flex={1}>
          <Text raw fontSize="md" fontWeight="600" color={textColor}>
            {item.benefitTitle?.toUpperCase()}
          </Text>
          <Text raw color={textColor}>
            {couponDescription(item)}
          </Text>
        </Container>
      </Container>
      <Separator />
      <Container gap="t1/2">
        {item.code ? (
          <Text {...detail} i18nProps={{ code: item.code }}>
            screen.coupons_wallet.card.details.code
          </Text>
        ) : null}
        <Text {...detail} raw>
          {validity(item)}
        </Text>
        <Text {...detail}>screen.coupons_wallet.card.details.role</Text>
      </Container>
      {!isPast && (
        <>
          {/* Behind the buttons, not around them: browsers and screen readers can't reach a button inside another. */}
          <Touchable
            accessibilityLabel={item.benefitTitle ?? couponDescription(item)}
            style={StyleSheet.absoluteFill}
            onPress={open}
          />
          <Container flexDirection="row" gap="t3">
            <Button flex={1} size="sm" px="t1" variant="cancel" onPress={open}>
              screen.coupons_wallet.card.see_conditions_btn
            </Button>
            <Button
              flex={1}
              size="sm"
              px="t1"
              bgColor={`${tone}.backgroundColor`}
              color={`${tone}.color`}
              border={`1px solid ${tone}.color`}
              onPress={
                item.active ? () => navigate('coupon_details', { id: item.benefitId, inactivation: true }) : open
              }
            >
              {item.active ? 'screen.coupons_wallet.card.inactivate_btn' : 'screen.coupons_wallet.card.activate_btn'}
            </Button>
          </Container>
        </>
      )}
      {state && <StateLabel>{state}</StateLabel>}
    </Card>
  );
}

/** Looks like a disabled button. */
export const StateLabel = ({ children }: { children: string }) => (
  <Container flexGrow={1} minHeight={32} px="t2" justifyContent="center" borderRadius={8} bg="gray.200">
    <Text raw fontSize="xs" fontWeight="500" color="gray.600" textAlign="center">
      {children}
    </Text>
  </Container>
);
