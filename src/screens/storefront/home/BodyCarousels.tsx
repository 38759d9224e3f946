/*
 * Lays out the home's product carousels, each followed by the banners of its position, and ends
 * with the bottom banners. While the parent reports loading, three shimmers take their place and
 * no banners are rendered.
 */
import { Fragment } from 'react';
import type { EcommerceProductCarouselsQuery } from '@/api/types.generated';
import { ProductsCarousel } from '@/components/catalogue/ProductsCarousel/ProductsCarousel';
import { ProductsCarouselShimmer } from '@/components/catalogue/ProductsCarousel/ProductsCarouselShimmer';
import { LazySection } from '@/components/LazySection/LazySection';
import { BannersBody } from './banners/Banners';
import { BannersBottom } from './banners/BannersBottom';

interface BodyCarouselsProps {
  carousels?: NonNullable<EcommerceProductCarouselsQuery['store']>['carousels'];
  loading: boolean;
}

/**
 * Shared by the shimmers and the loaded carousels, so that a section declares the same height
 * before and after the swap.
 */
const CAROUSEL_HEIGHT = 320;

/** The store's carousels with the banners between and below them. */
export function BodyCarousels({ carousels, loading }: BodyCarouselsProps) {
  if (loading) {
    return [0, 1, 2].map((index) => (
      <LazySection key={index} height={CAROUSEL_HEIGHT} startsVisible={index === 0}>
        <ProductsCarouselShimmer />
      </LazySection>
    ));
  }
  // An imageUrl makes a carousel a combo, whose products come from comboItems instead of products.
  // Banner positions start at 1: the carousel with index 0 is followed by position 1. Without
  // carousels, the bottom banners still show.
  return (
    <>
      {carousels?.map(({ name, products, imageUrl, aggregatePrice, comboItems, action }, index) => (
        <Fragment key={`${name}-${index}`}>
          <LazySection height={CAROUSEL_HEIGHT} startsVisible={index === 0}>
            <ProductsCarousel
              title={name ?? ''}
              products={(imageUrl ? comboItems : products) ?? []}
              combo={imageUrl ? { image: imageUrl, name, aggregatePrice, action } : null}
              seeMoreAction={action}
              paddingHorizontal="t4"
              mt={index ? 't4' : 't6'}
            />
          </LazySection>
          <BannersBody position={index + 1} />
        </Fragment>
      ))}
      <BannersBottom />
    </>
  );
}
