import type { ComponentProps } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { Card } from '@/components/Card/Card';
import { Container } from '@/components/Container/Container';
import { Shimmer } from '@/components/Shimmer/Shimmer';
import { Touchable } from '@/components/Touchable/Touchable';
import { translate } from '@/translations';
import { ButtonIcon } from '../ButtonIcon';
import { column } from '../column';
import { Strip } from '../Strip';
import { Actions } from './Actions';
import { Title } from './Title';
import { textKey } from './textKey';
import { titleKeyOf, type TriggerItem } from './triggerItem';
import { TriggersProvider, useTriggers } from './TriggersProvider';
import { useTriggerColors } from './useTriggerColors';

type TriggersProps = Omit<ComponentProps<typeof TriggersProvider>, 'children'>;

/** The shopper's balances in the club's programmes, as a row of cards. */
export const Triggers = (props: TriggersProps) => (
  <TriggersProvider {...props}>
    <Cards />
  </TriggersProvider>
);

const WIDTH = 216;
const HEIGHT = 132;

function Cards() {
  const { triggers, loading } = useTriggers();
  const { width } = useWindowDimensions();
  if (!loading && !triggers.length) return null;

  const cardWidth = triggers.length === 1 ? Math.min(width, column.maxWidth) - 32 : undefined;
  return (
    // Closer to the shortcuts than other sections are to each other.
    <Container mt={-16}>
      <Strip gap={12} justifyContent="center">
        {loading
          ? [0, 1, 2, 3].map((index) => (
              <Shimmer key={index} width={WIDTH} height={HEIGHT} style={{ borderRadius: 8 }} />
            ))
          : triggers.map((item, index) => (
              <TriggerCard key={item.id} item={item} width={cardWidth} testID={`clubTrigger_${index}`} />
            ))}
      </Strip>
    </Container>
  );
}

function TriggerCard({ item, width, testID }: { item: TriggerItem; width?: number; testID: string }) {
  const { handleCardPress } = useTriggers();
  const colors = useTriggerColors();
  const { actived, coupon } = item;

  return (
    <Card
      width={width}
      minWidth={WIDTH}
      minHeight={HEIGHT}
      p="t3"
      gap="t2"
      justifyContent="space-between"
      borderRadius={8}
      borderWidth={2}
      bg={actived ? 'success.backgroundColor' : 'white'}
      borderColor={actived ? 'success.color' : coupon ? colors.backgroundColor : 'transparent'}
    >
      {/* Beneath the card's own buttons, not around them: buttons can't be nested. */}
      <Touchable
        testID={testID}
        accessibilityLabel={coupon?.title || translate(textKey(item, titleKeyOf(item)))}
        onPress={() => handleCardPress(item.link)}
        style={StyleSheet.absoluteFill}
      />
      <Container flexDirection="row" alignItems="center" gap="t2" style={styles.passive}>
        <Container size={32} borderRadius={16} alignItems="center" justifyContent="center" bg={colors.backgroundColor}>
          <ButtonIcon {...item} size="lg" pictureSize={16} color={colors.color} />
        </Container>
        <Title item={item} />
      </Container>
      <Actions item={item} />
    </Card>
  );
}

const styles = StyleSheet.create({ passive: { pointerEvents: 'none' } });
