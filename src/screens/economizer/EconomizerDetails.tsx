/*
 * Shows one purchase as a receipt: a header with the store, date and sums, then a table with a
 * line per product. EconomizerDetailsProvider supplies the purchase, its items and the paging
 * callbacks; the screen splits them between Header and List. The lines form a single section, so
 * that the table's heading can stick while the header above it scrolls. While loading, the
 * placeholder repeats that layout with shimmering lines.
 */
import { useWindowDimensions } from 'react-native';
import { AwesomeIcon } from '@/components/AwesomeIcon/AwesomeIcon';
import { Container } from '@/components/Container/Container';
import { FlexFill } from '@/components/FlexFill/FlexFill';
import { Header as TitledBlock } from '@/components/Header/Header';
import { List } from '@/components/List/List';
import { ListScreen } from '@/components/Screen/ListScreen';
import { Separator } from '@/components/Separator/Separator';
import { Shimmer as Bar } from '@/components/Shimmer/Shimmer';
import { Text, type TextProps } from '@/components/Text/Text';
import { useRedirectToLogin } from '@/hooks/useRedirectToLogin';
import type { TranslationKey } from '@/translations';
import { calendarDay } from '@/utils/calendarDay';
import { currency } from '@/utils/currency';
import { dateHelper } from '@/utils/dateHelper';
import { sum } from '@/utils/money';
import { EconomizerDetailsProvider, useEconomizerDetails } from './EconomizerDetailsProvider';
import { lineTexts, type PurchaseLine } from './savings';

/**
 * The width at normal text size. Line multiplies it by the font scale, so at a scale of 1.5 a
 * column is 108 wide.
 */
const COLUMN_WIDTH = 72;
/**
 * The layout shared by the table heading, the lines and their placeholders. The top margin of 1
 * separates the white rows. Components spread it first and then override single values, so an
 * override placed before the spread would be lost. Without as const, values such as 'row' would
 * widen to string and no longer fit the style props.
 */
const row = { flexDirection: 'row', alignItems: 'center', gap: 't2', px: 't4', py: 't3', mt: 1, bg: 'white' } as const;

export const EconomizerDetails = () => (
  <EconomizerDetailsProvider>
    <EconomizerDetailsScreen />
  </EconomizerDetailsProvider>
);

function EconomizerDetailsScreen() {
  useRedirectToLogin();
  // Whatever else the context returns is spread onto List, so a field added to or renamed in the
  // provider becomes a prop there. The props written out after the spread win over it.
  const { details, isLoadingMore, onFetchMore, ...states } = useEconomizerDetails();
  // The details are taken apart before any loading check, so the provider has to supply an object
  // with items even while it loads.
  const { items, ...purchase } = details;
  // Used twice, as the list's header and inside the placeholder, so both states show the same
  // block.
  const header = <Header {...purchase} />;

  // Lines are keyed by position. That suits pages appended at the end; inserting or reordering
  // lines would attach existing rows to other products.
  return (
    <ListScreen>
      <List
        {...states}
        loadingMore={isLoadingMore}
        onGetMore={onFetchMore}
        tabIndex={0}
        testID="purchaseLines"
        header={header}
        sections={[{ key: 'lines', data: items, header: <TableHeader />, sticky: true }]}
        keyExtractor={(_, index) => String(index)}
        renderItem={(line) => <Line line={line} />}
        onEndReachedThreshold={0.3}
        empty={null}
        placeholder={
          <>
            {header}
            <TableHeader />
            {[0, 1, 2, 3].map((line) => (
              <Shimmer key={line} />
            ))}
          </>
        }
      />
    </ListScreen>
  );
}

interface HeaderProps {
  date: string;
  unitName: string;
  /**
   * The amount after the discount, which is why the subtotal is found by adding the two.
   */
  total: number;
  discount: number;
}

/**
 * With a total of 80 and a discount of 20, the rows read 100, then 20 with a minus sign, then 80.
 * Without a discount, the total stands alone, as a subtotal would only repeat it. The comparison
 * with 0 also yields false rather than a bare 0, which React would try to render.
 */
function Header({ unitName, total, discount, ...purchase }: HeaderProps) {
  // The raw date stays inside purchase so that this name is free for the converted one. If the
  // conversion gives nothing, the order line is left out.
  const date = dateHelper.convert(calendarDay(purchase.date));
  return (
    <Container bg="white" mb="t2">
      <TitledBlock title="screen.economizer_details.title" py="t5" />
      <Container px="t4" pb="t3" gap="t1">
        <Container flexDirection="row" alignItems="center" gap="t2">
          <AwesomeIcon icon="shopping-bag" color="client.primary.backgroundColor" />
          <Text raw flex={1} fontSize="md" fontWeight="600">
            {unitName}
          </Text>
        </Container>
        {date ? (
          <Text color="gray.600" i18nProps={{ date }}>
            screen.economizer_details.order
          </Text>
        ) : null}
      </Container>
      <Separator />
      {discount > 0 && (
        <>
          <Sum
            label="screen.economizer_details.labels.subtotal"
            value={currency(sum(total, discount))}
            color="gray.500"
          />
          <Sum
            label="screen.economizer_details.labels.saved"
            value={`- ${currency(discount)}`}
            color="success.color"
            bg="success.backgroundColor"
          />
          <Separator />
        </>
      )}
      <Sum label="screen.economizer_details.labels.total" value={currency(total)} fontSize="lg" fontWeight="700" />
    </Container>
  );
}

/**
 * The label is a translation key, while the value is finished text and so is rendered raw.
 */
type SumProps = Pick<TextProps, 'color' | 'bg' | 'fontSize' | 'fontWeight'> & { label: TranslationKey; value: string };

/**
 * The background goes to the whole row and the remaining styles to both texts. The automatic left
 * margin keeps the value at the right edge, even when a long label or large type wraps it onto a
 * second row.
 */
const Sum = ({ label, value, bg, ...textStyle }: SumProps) => (
  <Container flexDirection="row" flexWrap="wrap" columnGap="t2" px="t4" py="t3" bg={bg}>
    <Text {...textStyle}>{label}</Text>
    <Text raw ml="auto" {...textStyle}>
      {value}
    </Text>
  </Container>
);

/**
 * Sets the top margin back to zero and draws a bottom border instead, so no gap opens above the
 * heading when it sticks.
 */
const TableHeader = () => (
  <Container {...row} mt="t0" borderBottomWidth={1} borderColor="gray.200">
    <Text role="heading" fontSize="md" fontWeight="600">
      screen.economizer_details.table_header
    </Text>
  </Container>
);

/**
 * The quantity and price sit in a container of their own, so they wrap below the product name
 * together when space is short. The discount badge and the crossed-out earlier price appear only
 * if lineTexts returns them; quantity and paid price are always rendered.
 */
function Line({ line }: { line: PurchaseLine }) {
  const { quantity, discount, before, paid } = lineTexts(line);
  // The same in all lines, so that the columns align.
  const width = COLUMN_WIDTH * useWindowDimensions().fontScale;
  return (
    <Container {...row} flexWrap="wrap" justifyContent="flex-end">
      <FlexFill baseWidth={80} alignItems="flex-start" gap="t1">
        {discount && (
          <Container bg="success.backgroundColor" px="t2" py="t1/2" borderRadius={99}>
            <Text fontSize="xs" color="success.color" i18nProps={{ discount }}>
              screen.economizer_details.table_item.discount
            </Text>
          </Container>
        )}
        <Text raw>{line.product_name}</Text>
      </FlexFill>
      <Container
        flexDirection="row"
        flexWrap="wrap"
        justifyContent="flex-end"
        alignItems="center"
        columnGap="t2"
        maxWidth="100%"
      >
        <Text raw width={width} textAlign="center" color="gray.600">
          {quantity}
        </Text>
        <Container width={width} alignItems="center">
          {before && (
            <Text raw fontSize="xs" color="gray.400" textDecoration="line-through">
              {before}
            </Text>
          )}
          <Text raw fontWeight="600" textAlign="center">
            {paid}
          </Text>
        </Container>
      </Container>
    </Container>
  );
}

/**
 * Follows a line's layout of a flexible name and two narrow columns, but its widths don't grow
 * with the font scale.
 */
const Shimmer = () => (
  <Container {...row} gap="t6" py="t4">
    <Bar style={{ flex: 1 }} />
    <Bar width={32} />
    <Bar width={COLUMN_WIDTH} />
  </Container>
);
