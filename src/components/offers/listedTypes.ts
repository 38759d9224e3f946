import { SalesType } from '@/api/enums.generated';

/** The types of offer that the club's lists request. */
export const listedTypes: SalesType[] = [
  SalesType.cashback_absolute,
  SalesType.points,
  SalesType.general,
  SalesType.takepay,
  SalesType.cashback_percentage,
  SalesType.combo,
  SalesType.percentage,
];
