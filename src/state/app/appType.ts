import type { CompanyQuery, ConfigurationQuery } from '@/api/types.generated';
import { metrics } from '@/utils/metrics';

export type Configuration = NonNullable<ConfigurationQuery['configuration']>;
export type Company = NonNullable<CompanyQuery['company']>;

/** Which sides the app has. */
export const IAppType = {
  Phygital: 'phygital',
  ClubOnly: 'club',
  EcommerceOnly: 'ecommerce',
  Loading: 'loading',
  Unavailable: 'unavailable',
} as const;
export type IAppType = (typeof IAppType)[keyof typeof IAppType];

type RetailerData = { configuration: Configuration | null; company: Company | null; isCompanyLoading: boolean };

/** A shop that's enabled but has no company record counts as missing. */
export function appTypeOf({ configuration, company, isCompanyLoading }: RetailerData): IAppType {
  if (!configuration || isCompanyLoading) return IAppType.Loading;
  const hasClub = isClubActive(configuration);
  const hasShop = isShopActive(configuration) && company !== null;
  if (hasClub) return hasShop ? IAppType.Phygital : IAppType.ClubOnly;
  return hasShop ? IAppType.EcommerceOnly : IAppType.Unavailable;
}

export const isClubActive = (configuration: Configuration | null) => configuration?.club?.app?.active === true;

export const isShopActive = (configuration: Configuration | null) => configuration?.ecommerce?.app?.active === true;

/**
 * Apple doesn't allow an app without a shop to require more than an account needs: birth date, gender and phone are
 * optional there.
 */
export const isProfileOptional = (configuration: Configuration | null) =>
  metrics.is_ios && !isShopActive(configuration);
