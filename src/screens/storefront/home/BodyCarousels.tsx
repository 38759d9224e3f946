import { Fragment } from 'react';
import { useEcommerceProductCarouselsQuery } from '@/api';
import { ProductsCarousel } from '@/components/catalogue/ProductsCarousel/ProductsCarousel';
import { ProductsCarouselShimmer } from '@/components/catalogue/ProductsCarousel/ProductsCarouselShimmer';
import { Nearby } from '@/components/Nearby/Nearby';
import { BannersBody } from './banners/Banners';
import { BannersBottom } from './banners/BannersBottom';

const CAROUSEL_HEIGHT = 320;

/** The store's carousels with the banners between and below them. Never from the cache: prices and stock must be fresh. */
export function BodyCarousels({ storeId }: { storeId: string }) {
  const { data, loading } = useEcommerceProductCarouselsQuery({
    variables: { storeId },
    fetchPolicy: 'no-cache',
    onError: (error) => console.log('No carousels:', error),
  });

  if (loading) {
    return [0, 1, 2].map((index) => <ProductsCarouselShimmer key={index} />);
  }
  return (
    <>
      {data?.store?.carousels?.map(({ name, products, imageUrl, aggregatePrice, comboItems, action }, index) => (
        <Fragment key={`${name}-${index}-${storeId}`}>
          <Nearby height={CAROUSEL_HEIGHT}>
            <ProductsCarousel
              title={name ?? ''}
              products={(imageUrl ? comboItems : products) ?? []}
              combo={imageUrl ? { image: imageUrl, name, aggregatePrice, action } : null}
              seeMoreAction={action}
              paddingHorizontal="t4"
              mt={index ? 't4' : 't6'}
            />
          </Nearby>
          <BannersBody position={index + 1} />
        </Fragment>
      ))}
      <BannersBottom />
    </>
  );
}
