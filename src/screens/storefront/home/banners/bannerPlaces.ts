import { BannerDevice, BannerType } from '@/api/enums.generated';
import type { EcommerceBannersQuery } from '@/api/types.generated';

export type Banner = NonNullable<NonNullable<EcommerceBannersQuery['store']>['banners']>[number];

/** Groups the banners by their place on the home. Only the bottom row includes those made for other devices. */
export function bannerPlaces(banners: readonly Banner[]) {
  const mobile = (kind: BannerType) =>
    banners.filter(({ type, device }) => type === kind && device === BannerDevice.MOBILE);
  return {
    header: mobile(BannerType.HOME_HEADER),
    expanded: mobile(BannerType.HOME),
    body: mobile(BannerType.HOME_BODY),
    bottom: banners.filter(({ type }) => type === BannerType.HOME_MAIN),
  };
}
