/*
 * Shows coupons in a paged list, with matching looks for loading and for having none. The caller
 * runs the query and passes it in whole; `listStates` and `refreshStates` turn it into props of
 * `List`, and each item becomes a `CouponCard`. `specialType` is handed on to the cards and also
 * removes the extra space at the top that the wallet's placeholder and empty state have.
 */
import type { ImageSourcePropType } from 'react-native';
import { useWalletBenefitsPaginatedQuery } from '@/api';
import type { CouponFragment } from '@/api/types.generated';
import { Card } from '@/components/Card/Card';
import { Container, type ContainerProps } from '@/components/Container/Container';
import { List, type ListProps } from '@/components/List/List';
import { listStates, refreshStates } from '@/components/List/queryStates';
import { NegativeScreen } from '@/components/NegativeScreen/NegativeScreen';
import { Separator } from '@/components/Separator/Separator';
import { Shimmer as Bar } from '@/components/Shimmer/Shimmer';
import type { TranslationKey } from '@/translations';
import { CouponCard } from './CouponCard';
import { ECouponsHistoryType } from './wording';

/**
 * `Partial`, because `CouponList` sets many of the list's props itself. Callers add what differs:
 * the wallet passes `sections`, a history passes `items`.
 */
type CouponListProps = Partial<ListProps<CouponFragment>> & {
  query: ReturnType<typeof useWalletBenefitsPaginatedQuery>;
  specialType?: ECouponsHistoryType;
  whenEmpty: { picture: ImageSourcePropType; title: TranslationKey; subtitle: TranslationKey };
};

/** The coupons of the wallet or of a history, page by page. */
export function CouponList({ query, specialType, whenEmpty: { picture, ...texts }, ...props }: CouponListProps) {
  // `props` is spread last, so a caller can replace anything set here. Keep it there: before the
  // defaults, a caller's own `px` or `placeholder` would have no effect.
  return (
    <List
      {...listStates(query)}
      {...refreshStates(query)}
      px="t4"
      gap="t4"
      showsVerticalScrollIndicator={false}
      spinnerColor="client.secondary.backgroundColor"
      initialNumToRender={5}
      keyExtractor={({ id }) => id}
      renderItem={(item) => <CouponCard item={item} specialType={specialType} />}
      placeholder={<Shimmer pt={specialType ? 't0' : 't10'} />}
      empty={
        <Container flexGrow={1} mt={specialType ? 't0' : 't4'} borderRadius={8} overflow="hidden">
          <NegativeScreen internalIconProps={{ source: picture, size: 80 }} {...texts} />
        </Container>
      }
      {...props}
    />
  );
}

/**
 * Four cards stand in for the first page while it loads. The caller's props come after `gap` and
 * can override it.
 */
const Shimmer = (props: ContainerProps) => (
  <Container gap="t4" {...props}>
    {[0, 1, 2, 3].map((card) => (
      <ShimmerItem key={card} />
    ))}
  </Container>
);

/**
 * Follows the layout of `CouponCard`, with a 48-point circle for the icon (its radius of 24 is
 * half of that), two lines beside it and two below the separator. Change both together, or the
 * content jumps when the coupons arrive.
 */
const ShimmerItem = () => (
  <Card borderRadius={8} gap="t3">
    <Container flexDirection="row" alignItems="center" gap="t3">
      <Bar width={48} height={48} style={{ borderRadius: 24 }} />
      <Container flex={1} gap="t2">
        <Bar width={170} height={14} />
        <Bar width={200} height={12} />
      </Container>
    </Container>
    <Separator />
    <Bar width={170} height={12} />
    <Bar width={170} height={12} />
  </Card>
);
