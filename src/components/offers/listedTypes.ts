import { SalesType } from '@/api/enums.generated';

/** The kinds of offer that the club's lists ask for. */
export const listedTypes: SalesType[] = [
  SalesType.cashback_absolute,
  SalesType.points,
  SalesType.general,
  SalesType.takepay,
  SalesType.cashback_percentage,
  SalesType.combo,
  SalesType.percentage,
];
