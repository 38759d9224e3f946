import { StyleSheet } from 'react-native';
import { CompositionColor } from '@/api';
import { AwesomeIcon } from '@/components/AwesomeIcon/AwesomeIcon';
import { Button } from '@/components/Button/Button';
import { Container } from '@/components/Container/Container';
import { Text } from '@/components/Text/Text';
import { useNavigator } from '@/hooks/useNavigator';
import { useTheme } from '@/theme';
import { translate } from '@/translations';
import { textKey } from './textKey';
import { amountOf, buttonKeyOf, type TriggerItem } from './triggerItem';
import { useTriggers } from './TriggersProvider';
import { useTriggerColors } from './useTriggerColors';

/** A card's balance, or the buttons of its coupon. */
export function Actions({ item }: { item: TriggerItem }) {
  if (item.coupon) return <CouponButtons item={item} benefitId={item.coupon.benefitId} />;
  return item.actived ? <ActiveCashback item={item} /> : <Balance item={item} />;
}

function Balance({ item }: { item: TriggerItem }) {
  const { handleCardPress } = useTriggers();
  const { backgroundColor } = useTriggerColors();
  const { white } = useTheme().colors;
  const amount = amountOf(item);
  const buttonLabel = translate(textKey(item, buttonKeyOf(item)));

  return (
    <Container gap="t2" style={styles.boxNone}>
      {amount && (
        <Text fontSize="xs" style={{ pointerEvents: 'none' }}>
          <CurrencySign>{amount.symbol}</CurrencySign>
          <Text raw fontWeight="600">
            {amount.figures}
          </Text>{' '}
          <Text fontSize="xs">{textKey(item, amount.unit)}</Text>
        </Text>
      )}
      <Button
        size="xs"
        minHeight={36}
        bgColor="white"
        color="gray.800"
        borderWidth={1}
        borderColor={backgroundColor === white ? undefined : backgroundColor}
        testID="accessibility.component.trigger.button"
        accessibilityLabel={`${translate('accessibility.component.trigger.button')}: ${buttonLabel}`}
        onPress={() => handleCardPress(item.link)}
      >
        {textKey(item, buttonKeyOf(item))}
      </Button>
    </Container>
  );
}

const CurrencySign = ({ children, color }: { children: string; color?: 'success.color' }) =>
  children ? (
    <Text raw fontWeight="600" color={color} opacity={0.6}>
      {`${children} `}
    </Text>
  ) : null;

function CouponButtons({ item, benefitId }: { item: TriggerItem; benefitId: string }) {
  const { navigate } = useNavigator();
  const { triggers } = useTheme().components;
  const openDetails = () => navigate('coupon_details', { id: benefitId });
  const conditions = translate(textKey(item, 'actived_call'));

  return (
    <Container flexDirection="row" gap="t2">
      {item.actived ? (
        <Button
          flex={1}
          size="xs"
          minHeight={36}
          bgColor="success.backgroundColor"
          color="success.color"
          borderWidth={1}
          borderColor="success.color"
          testID="accessibility.component.trigger.actived_call"
          onPress={openDetails}
        >
          {textKey(item, 'actived')}
        </Button>
      ) : (
        <Button
          flex={1}
          size="xs"
          minHeight={36}
          variant={triggers.colorScheme === CompositionColor.SECONDARY ? 'secondary' : 'primary'}
          onPress={openDetails}
        >
          {textKey(item, 'single_call')}
        </Button>
      )}
      <Button
        flex={1}
        size="xs"
        minHeight={36}
        variant="cancel"
        testID="accessibility.component.trigger.call"
        accessibilityLabel={conditions}
        onPress={openDetails}
      >
        <Container flexDirection="row" alignItems="center" justifyContent="center">
          <Text raw fontSize="xs" color="gray.600">
            {conditions}
          </Text>
          <AwesomeIcon icon="chevron-right" size="xs" color="gray.600" />
        </Container>
      </Button>
    </Container>
  );
}

function ActiveCashback({ item }: { item: TriggerItem }) {
  const amount = amountOf(item);
  return (
    <Container gap="t1" style={{ pointerEvents: 'none' }}>
      <Text fontSize="xs" color="success.color">
        <CurrencySign color="success.color">{amount?.symbol ?? ''}</CurrencySign>
        <Text raw fontWeight="600" color="success.color">
          {amount?.figures}
        </Text>{' '}
        <Text fontSize="xs" color="success.color">
          {textKey(item, 'actived')}
        </Text>
      </Text>
      <Text fontSize="xs" color="gray.600">
        {textKey(item, 'actived_call')}
      </Text>
    </Container>
  );
}

// React Native for Web only supports `box-none` in a `StyleSheet`.
const styles = StyleSheet.create({ boxNone: { pointerEvents: 'box-none' } });
