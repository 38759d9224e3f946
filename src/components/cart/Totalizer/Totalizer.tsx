/*
 * Draws a card with the cost rows, a total and an optional warning, followed by the caller's
 * button. `blockAdvance` is checked first and puts a message in place of the sums; otherwise
 * placeholders stand in while loading. The button is rendered outside that choice, so it's there
 * in every state, and disabling it is up to the caller. Nothing is added up here: `total` must
 * already agree with the rows.
 */
import type { ReactNode } from 'react';
import { AwesomeIcon } from '@/components/AwesomeIcon/AwesomeIcon';
import { Card } from '@/components/Card/Card';
import { Container } from '@/components/Container/Container';
import { IconButton } from '@/components/IconButton/IconButton';
import { Separator } from '@/components/Separator/Separator';
import { Text } from '@/components/Text/Text';
import { keyFromData, translate } from '@/translations';
import { currency } from '@/utils/currency';
import { BlockedAdvanceMessage } from './BlockedAdvanceMessage';
import { ShimmerTotalizer } from './ShimmerTotalizer';

interface TotalizerRow {
  /** A translation key, or a text that is already translated. */
  label: string;
  /** A number is formatted as money, a text is shown as it is. */
  value: number | string;
  /**
   * Hidden rows are dropped before the rest are numbered, so they leave no gap in the test IDs of
   * the buttons.
   */
  hide?: boolean;
  /**
   * Only puts "- " before the amount, so a deduction is passed as a positive value: 3 is shown as
   * "- R$ 3,00".
   */
  showMinusSign?: boolean;
  /** Opens an explanation of the row. */
  action?: () => void;
}

export interface TotalizerInfo {
  totals?: TotalizerRow[];
  /**
   * The line appears only above 0; a missing total counts as 0.
   */
  total?: number;
  /**
   * Belongs to the sums, so it isn't shown while loading or blocked.
   */
  warningText?: string;
}

interface TotalizerProps {
  totalizerInfo: TotalizerInfo;
  NestedButton?: ReactNode;
  isLoading?: boolean;
  /** Labels the last line as the total, not as a subtotal. */
  showTotal?: boolean;
  /** Replaces the sums with a message that the shopper may not buy here. */
  blockAdvance?: boolean;
}

/** The costs of a purchase, with the button to the next step. */
export function Totalizer({
  totalizerInfo: { totals = [], total = 0, warningText },
  NestedButton,
  isLoading = false,
  showTotal = false,
  blockAdvance = false,
}: TotalizerProps) {
  // The rows are filtered before they are mapped, so `index` counts visible rows only. It also
  // serves as the key, since labels needn't be unique: `cartRows` uses the one for shipping twice.
  return (
    <Card my="t4" p="t4" gap="t2">
      {blockAdvance ? (
        <BlockedAdvanceMessage />
      ) : (
        <ShimmerTotalizer visible={!isLoading}>
          {totals
            .filter(({ hide }) => !hide)
            .map((row, index) => (
              <Row key={index} {...row} index={index} />
            ))}
          {total > 0 && (
            <>
              <Separator />
              <Container flexDirection="row" flexWrap="wrap" justifyContent="space-between" columnGap="t4">
                <Text fontSize="md" fontWeight="600">
                  {showTotal ? 'component.totalizer.total' : 'component.totalizer.subtotal'}
                </Text>
                <Text raw fontSize="md" fontWeight="600">
                  {currency(total)}
                </Text>
              </Container>
            </>
          )}
          {warningText ? <Warning text={warningText} /> : null}
        </ShimmerTotalizer>
      )}
      {NestedButton && <Container mt="t2">{NestedButton}</Container>}
    </Card>
  );
}

/**
 * The label goes through `Text` as a possible translation key, while the amount is `raw` because
 * it's ready to show. The button's accessibility label doesn't pass through `Text`, so it's
 * translated here. If space is short, the label shrinks and the amount doesn't.
 */
function Row({ label, value, showMinusSign, action, index }: TotalizerRow & { index: number }) {
  // Tests the type and not whether there's a value, so 0 is formatted as money too; "Grátis"
  // passes unchanged.
  const amount = typeof value === 'number' ? currency(value) : value;
  return (
    <Container flexDirection="row" alignItems="center" gap="t2">
      <Text color="gray.500" flexShrink={1}>
        {label}
      </Text>
      {action && (
        <IconButton
          iconName="circle-exclamation"
          iconSize="sm"
          iconColor="black"
          testID={`action-${index}`}
          accessibilityLabel={translate(keyFromData(label))}
          onPress={action}
        />
      )}
      <Text raw flexGrow={1} flexShrink={0} textAlign="right" color="gray.800">
        {showMinusSign ? `- ${amount}` : amount}
      </Text>
    </Container>
  );
}

/**
 * The text fills the space beside the icon, so a long one wraps inside the border.
 */
const Warning = ({ text }: { text: string }) => (
  <Container
    flexDirection="row"
    alignItems="center"
    gap="t2"
    p="t3"
    borderRadius={8}
    borderWidth={1}
    borderColor="warning.color"
    bg="warning.backgroundColor"
  >
    <AwesomeIcon icon="circle-exclamation" color="warning.color" />
    <Text flex={1} color="warning.color">
      {text}
    </Text>
  </Container>
);
